import { SHARE_TOOLTIP_SEEN_KEY } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { useState } from 'react';

/** Whether the tip on "Share" shows. Nothing shows it yet; once closed, it is noted as seen. */
export const useShareTooltip = () => {
  const [showShareTooltip, setShown] = useState(false);
  const handleTooltipClose = () => {
    setShown(false);
    Storage.setItem(SHARE_TOOLTIP_SEEN_KEY, 'true');
  };
  return { showShareTooltip, handleTooltipClose };
};
