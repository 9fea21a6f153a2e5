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
  const raiseByWheel = useEffectEvent(({ target, deltaX, deltaY }: WheelEvent) => {
    const drawer = (content.current as unknown as Element | null)?.parentElement;
    if (deltaY > Math.abs(deltaX) && target instanceof Node && drawer?.contains(target)) raise();
  });
  useEffect(() => {
    const onScroll = (event: Event) => putBack(event);
    const onWheel = (event: WheelEvent) => raiseByWheel(event);
    document.addEventListener('scroll', onScroll, true);
    document.addEventListener('wheel', onWheel, { passive: true });
    return () => {
      document.removeEventListener('scroll', onScroll, true);
      document.removeEventListener('wheel', onWheel);
    };
  }, []);
};
