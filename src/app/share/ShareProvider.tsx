import { requestReview } from '@libs/common/app/requestReview';
import { shareItem, USER_CANCELLED } from '@libs/common/app/shareItem';
import { type ShareEntity, ShareEntityContext, ShareTipContext } from '@libs/ui/sheets/ShareEntityContext';
import { ErrorToast, ToastContext } from '@libs/ui/toasts';
import { type PropsWithChildren, type ReactNode, useCallback, useContext } from 'react';

import { shareEventsOf } from './shareEvents';
import { ShareTooltip } from './ShareTooltip';
import { useShareTooltip } from './useShareTooltip';

const ShareTip = ({ children }: PropsWithChildren) => {
  const { showShareTooltip, handleTooltipClose } = useShareTooltip();
  return (
    <ShareTooltip isVisible={showShareTooltip} onClose={handleTooltipClose}>
      {children}
    </ShareTooltip>
  );
};
const withTip = (button: ReactNode) => <ShareTip>{button}</ShareTip>;

/** Gives drawers their share button. */
export const ShareProvider = ({ children }: PropsWithChildren) => {
  const { showToast } = useContext(ToastContext);
  const share = useCallback(
    async (entity: ShareEntity) => {
      const { tapped, failure, success } = shareEventsOf(entity);
      tapped?.();
      const result = await shareItem(entity);
      if (result.success) {
        success?.();
        if (entity.deeplinkPath.startsWith('waypoint/')) requestReview('sharedWaypoint');
        return;
      }
      failure?.(result.error || 'Share failed');
      if (result.error !== USER_CANCELLED)
        showToast(<ErrorToast>This could not be shared.</ErrorToast>, 3000);
    },
    [showToast],
  );
  return (
    <ShareEntityContext value={share}>
      <ShareTipContext value={withTip}>{children}</ShareTipContext>
    </ShareEntityContext>
  );
};
