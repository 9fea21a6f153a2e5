import { useEffect, useEffectEvent } from 'react';

import type * as phone from './useStayInPlace';

export const useStayInPlace: typeof phone.useStayInPlace = (content, raise) => {
  const putBack = useEffectEvent(({ target }: Event) => {
    const node = content.current as unknown as Element | null;
    // What lies around a drawer has no scrolling of its own.
    if (!node || !(target instanceof Element) || !target.contains(node) || target.scrollTop === 0) return;
    target.scrollTop = 0;
    raise();
  });
  useEffect(() => {
    const listener = (event: Event) => putBack(event);
    document.addEventListener('scroll', listener, true);
    return () => document.removeEventListener('scroll', listener, true);
  }, []);
};
