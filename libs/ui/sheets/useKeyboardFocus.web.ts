import { pressedByKey } from '@libs/ui/listenToPressKeys';
import { useEffect, useRef } from 'react';

import type * as phone from './useKeyboardFocus';

const preventScroll = true;

const isLost = () => document.activeElement === document.body;

export const useKeyboardFocus: typeof phone.useKeyboardFocus = (content) => {
  const opener = useRef<HTMLElement>(undefined);
  useEffect(() => {
    const node = (content.current as unknown as Element | null)?.parentElement;
    const pressed = pressedByKey();
    // A sheet may go on to show something else, and the focus is lost with what was pressed.
    if (!pressed || !node || (opener.current && !isLost())) return;
    opener.current ??= pressed;
    if (!node.contains(document.activeElement))
      node.querySelector<HTMLElement>('[tabindex="0"], button, input')?.focus({ preventScroll });
  });
  useEffect(
    () => () => {
      // Its controls are gone by now, and the focus with them, unless something else has taken it. What lay behind a
      // backdrop can be reached in a moment.
      setTimeout(() => isLost() && opener.current?.focus({ preventScroll }));
    },
    [],
  );
};
