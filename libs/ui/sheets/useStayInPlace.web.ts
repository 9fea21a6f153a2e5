import { useEffect, useEffectEvent } from 'react';

import type * as phone from './useStayInPlace';

/** By a footer, or since it lies below the edge of the screen. */
const isHidden = (control: Element) => {
  const { x, y, width, height } = control.getBoundingClientRect();
  return !control.contains(document.elementFromPoint(x + width / 2, y + height / 2));
};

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
  const raiseByTab = useEffectEvent(({ target, key }: KeyboardEvent) => {
    const drawer = (content.current as unknown as Element | null)?.parentElement;
    if (key !== 'Tab' || !(target instanceof Element) || !drawer?.contains(target)) return;
    target.scrollIntoView({ block: 'nearest', inline: 'nearest' }); // browsers are content with a part of it
    if (isHidden(target)) raise();
  });
  useEffect(() => {
    const onScroll = (event: Event) => putBack(event);
    const onWheel = (event: WheelEvent) => raiseByWheel(event);
    const onKeyUp = (event: KeyboardEvent) => raiseByTab(event);
    document.addEventListener('scroll', onScroll, true);
    document.addEventListener('wheel', onWheel, { passive: true });
    document.addEventListener('keyup', onKeyUp);
    return () => {
      document.removeEventListener('scroll', onScroll, true);
      document.removeEventListener('wheel', onWheel);
      document.removeEventListener('keyup', onKeyUp);
    };
  }, []);
};
