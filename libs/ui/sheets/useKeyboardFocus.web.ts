import { useEffect } from 'react';

import type * as phone from './useKeyboardFocus';

const preventScroll = true;

export const useKeyboardFocus: typeof phone.useKeyboardFocus = (content) => {
  useEffect(() => {
    const opener = document.activeElement;
    // A text field shows its focus after a tap too.
    if (!(opener instanceof HTMLElement) || !opener.matches(':focus-visible:not(input, textarea, body)'))
      return;
    const node = (content.current as unknown as Element | null)?.parentElement;
    node?.querySelector<HTMLElement>('[tabindex="0"], button, input')?.focus({ preventScroll });
    return () => {
      // Its controls are gone by now, and the focus with them, unless something else has taken it.
      if (document.activeElement === document.body) opener.focus({ preventScroll });
    };
  }, [content]);
};
