import { useLayoutEffect } from 'react';

import type * as phone from './useFloatAbove';

const scrolls = (element: HTMLElement) => /auto|scroll/.test(getComputedStyle(element).overflowY);

/**
 * Here every view is a layer of its own, so what hangs out of one lies below the views that follow it. Raises
 * those around it, up to the scrolling area: what lies over the whole form must stay on top.
 */
export const useFloatAbove: typeof phone.useFloatAbove = (view, isFloating) => {
  useLayoutEffect(() => {
    if (!isFloating) return undefined;
    const raised: HTMLElement[] = [];
    let element = view.current as unknown as HTMLElement | null;
    while (element && !scrolls(element)) {
      raised.push(element);
      element = element.parentElement;
    }
    raised.forEach(({ style }) => (style.zIndex = '1'));
    return () => raised.forEach(({ style }) => (style.zIndex = ''));
  }, [isFloating, view]);
};
