import { useEffectEvent, useLayoutEffect } from 'react';

import type * as phone from './useCloseKey';

/** What was opened last comes first. */
let opened: (() => boolean)[] = [];

const onKeyUp = (event: KeyboardEvent) => {
  // Modals hear the key by themselves.
  if (event.key !== 'Escape' || document.querySelector('[aria-modal=true]')) return;
  // Or a question that the key has just opened would hear it too, and close.
  if (opened.some((close) => close())) event.stopPropagation();
};

export const useCloseKey: typeof phone.useCloseKey = (close) => {
  const onPress = useEffectEvent(close);
  // Not a moment after it shows: a slow browser would give the key to what lies beneath.
  useLayoutEffect(() => {
    const entry = () => onPress();
    opened = [entry, ...opened];
    // Before a modal does, which would be gone by the time that this looks for it.
    document.addEventListener('keyup', onKeyUp, { capture: true });
    return () => {
      opened = opened.filter((other) => other !== entry);
      if (opened.length === 0) document.removeEventListener('keyup', onKeyUp, { capture: true });
    };
  }, []);
};
