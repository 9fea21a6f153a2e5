import { pressedByKey } from '@libs/ui/listenToPressKeys';
import { useEffect, useEffectEvent, useRef } from 'react';

import type * as phone from './useOpenedFocus';

const preventScroll = true;
const RETRY_MS = 100;
const TRIES = 30;

/** Where this has put the focus. From there it may go on, unless the user has pressed another key. */
let placed: Element | null = null;

/** What was pressed last in each thing that was shown, which is drawn anew when the user comes back. */
const left = new WeakMap<object, string | null>();

const isLost = (active = document.activeElement) =>
  !active || active === document.body || active.closest('[aria-hidden=true]') !== null;

/** A field that takes the focus by itself keeps it, and so does a tab that was pressed. */
const isFree = () => {
  const active = document.activeElement;
  return (
    isLost(active) || active === placed || (active === pressedByKey()[0] && !active?.matches('[role=tab]'))
  );
};

const nameOf = (control: Element) => control.getAttribute('aria-label') ?? control.textContent;

const focus = (element: HTMLElement) => {
  element.focus({ preventScroll });
  return element === document.activeElement;
};

const isInView = (control: HTMLElement) => {
  control.scrollIntoView?.({ block: 'nearest' });
  return control.getBoundingClientRect().bottom <= window.innerHeight;
};

const controlsIn = (place: HTMLElement) => [
  ...place.querySelectorAll<HTMLElement>('[tabindex="0"], button, input, textarea'),
];

const enter = (around: HTMLElement) => {
  if (!controlsIn(around).some(focus)) {
    // It still loads, or there is only something to read. The next Tab leads on from here.
    around.tabIndex = -1;
    around.style.outline = 'none';
    focus(around);
  }
  placed = document.activeElement;
};

export const useOpenedFocus: typeof phone.useOpenedFocus = (place, shown, isBeside) => {
  const opener = useRef(pressedByKey());
  const staysOutside = useEffectEvent(() => isBeside && !isLost());
  useEffect(() => {
    const around = (place.current as unknown as HTMLElement | null)?.parentElement;
    const name = shown && left.get(shown);
    if (shown) left.delete(shown);
    let timer: ReturnType<typeof setTimeout>;
    const lead = (tries: number) => {
      if (!around) return;
      const active = document.activeElement;
      const row = controlsIn(around).find((control) => nameOf(control) === name);
      if (active !== row && (around.contains(active) || staysOutside())) return;
      if (row && isFree()) focus(row);
      // What closes may still have the focus, the row be drawn after the rest, and the sheet be too low to show it.
      if (name && tries > 0 && !(row && row === document.activeElement && isInView(row)))
        timer = setTimeout(() => lead(tries - 1), RETRY_MS);
      else if (!row && isFree()) enter(around);
    };
    if (name || pressedByKey().length > 0) lead(TRIES);
    return () => {
      clearTimeout(timer);
      const [pressed] = pressedByKey();
      if (shown && pressed) left.set(shown, nameOf(pressed));
    };
  }, [place, shown]);

  useEffect(
    () => () => {
      // Its controls are gone by now, and the focus with them, unless something else has taken it. What lay behind a
      // backdrop can be reached in a moment.
      setTimeout(() => {
        if (!isLost()) return;
        // What was pressed may have gone, such as an item of a menu.
        const back = opener.current.find((element) => element.isConnected && !isLost(element));
        if (back && !focus(back)) enter(back);
        placed = document.activeElement;
      });
    },
    [],
  );
};
