import { pressedByKey } from '@libs/ui/listenToPressKeys';
import { useEffect, useRef } from 'react';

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
  return isLost(active) || active === placed || (active === pressedByKey() && !active?.matches('[role=tab]'));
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

const enter = (around: HTMLElement, controls: HTMLElement[]) => {
  if (!controls.some(focus)) {
    // It still loads, or there is only something to read. The next Tab leads on from here.
    around.tabIndex = -1;
    around.style.outline = 'none';
    focus(around);
  }
  placed = document.activeElement;
};

export const useOpenedFocus: typeof phone.useOpenedFocus = (place, shown) => {
  const opener = useRef<HTMLElement>(undefined);
  useEffect(() => {
    const around = (place.current as unknown as HTMLElement | null)?.parentElement;
    const name = shown && left.get(shown);
    if (shown) left.delete(shown);
    opener.current ??= pressedByKey();
    let timer: ReturnType<typeof setTimeout>;
    const lead = (tries: number) => {
      const active = document.activeElement;
      if (!around) return;
      const controls = [...around.querySelectorAll<HTMLElement>('[tabindex="0"], button, input, textarea')];
      const named = controls.find((control) => nameOf(control) === name);
      if (active !== named && (around.contains(active) || (!isFree() && !name))) return;
      if (named && isFree()) focus(named);
      // What closes may still have the focus, a row be drawn after the rest, and the sheet be too low to show it.
      if (name && tries > 0 && !(named && named === document.activeElement && isInView(named)))
        timer = setTimeout(() => lead(tries - 1), RETRY_MS);
      else if (!named && isFree()) enter(around, controls);
    };
    if (name || pressedByKey()) lead(TRIES);
    return () => {
      clearTimeout(timer);
      const pressed = pressedByKey();
      if (shown && pressed) left.set(shown, nameOf(pressed));
    };
  }, [place, shown]);

  useEffect(
    () => () => {
      // Its controls are gone by now, and the focus with them, unless something else has taken it. What lay behind a
      // backdrop can be reached in a moment.
      setTimeout(() => {
        if (!isLost()) return;
        opener.current?.focus({ preventScroll });
        placed = document.activeElement;
      });
    },
    [],
  );
};
