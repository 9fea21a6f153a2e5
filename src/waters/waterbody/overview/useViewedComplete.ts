import { ampli } from '@libs/data-access/ampli';
import { useMemo } from 'react';

import type { Water } from '@/waters/model/Water';

/** As close to the end as this counts as having read it all. */
const NEAR = 40;

/** Tells analytics, once for each water, that the reader has come to the end of its overview. */
export const useViewedComplete = ({ id, uuid, name }: Water) => {
  const key = uuid ?? id;
  return useMemo(() => {
    const seen = { offset: 0, viewport: 0, content: 0 };
    let isSent = false;
    return (change: Partial<typeof seen>) => {
      const { offset, viewport, content } = Object.assign(seen, change);
      if (isSent || !key || !viewport || !content || content - (offset + viewport) > NEAR) return;
      isSent = true;
      ampli.waterbodyDetailViewedComplete({ waterbody_id: String(id ?? ''), waterbody_name: name ?? '' });
    };
  }, [key, id, name]);
};
