import { DOUBLE_TAP_MS } from '@libs/platform/dialogs/DoubleTapCover';

import type * as phone from './coverSecondTaps';

/** How far the taps of a double tap lie apart, in pixels. */
const REACH = 30;

/** What a press there reaches: a text or an icon stands for its button. */
const controlOf = (place: Element | null) =>
  place?.closest('[tabindex], a, button, input, textarea') ?? place;

interface Tap {
  x: number;
  y: number;
  time: number;
  control: Element | null;
}

/**
 * The second of two quick taps was meant for what the first one has pressed. If something else lies there by then, such
 * as what was beneath a closed window, the place is covered for a moment. Whoever presses the same button again and
 * again, or one after the other, isn't stopped.
 */
export const coverSecondTaps: typeof phone.coverSecondTaps = () => {
  const cover = document.createElement('div');
  cover.ariaHidden = 'true';
  Object.assign(cover.style, {
    position: 'fixed',
    zIndex: '2147483647',
    width: `${2 * REACH}px`,
    height: `${2 * REACH}px`,
  });
  // The field that has the focus keeps it.
  cover.addEventListener('mousedown', (event) => event.preventDefault());

  let uncovering: ReturnType<typeof setTimeout>;
  let last: Tap | undefined;
  const isChanged = ({ x, y, control }: Tap) => controlOf(document.elementFromPoint(x, y)) !== control;
  const coverPlace = ({ x, y }: Tap) => {
    Object.assign(cover.style, { left: `${x - REACH}px`, top: `${y - REACH}px` });
    document.body.append(cover);
    clearTimeout(uncovering);
    uncovering = setTimeout(() => cover.remove(), DOUBLE_TAP_MS);
  };
  const watch = (tap: Tap) =>
    requestAnimationFrame(() => {
      if (tap !== last) return;
      if (isChanged(tap)) coverPlace(tap);
      else if (performance.now() - tap.time < DOUBLE_TAP_MS) watch(tap);
    });

  let pressed: Tap | undefined;
  const press = (event: PointerEvent) => {
    const { clientX: x, clientY: y, timeStamp: time, target } = event;
    pressed = undefined;
    if (target === cover) return;
    // On a slow phone it is heard late: before the next frame, or when the cover has gone again. Its click comes later.
    if (last && time - last.time < DOUBLE_TAP_MS && isChanged(last)) coverPlace(last);
    else pressed = { x, y, time, control: controlOf(target as Element) };
  };
  const release = ({ clientX, clientY, timeStamp: time }: PointerEvent) => {
    if (!pressed || Math.hypot(clientX - pressed.x, clientY - pressed.y) > REACH) return;
    last = { ...pressed, time };
    watch(last);
  };
  /** A touch of the map would end its flight. */
  const stopLate = (event: Event) => {
    if (!pressed) event.stopPropagation();
  };
  document.addEventListener('pointerdown', press, { capture: true });
  document.addEventListener('pointerup', release, { capture: true });
  document.addEventListener('touchstart', stopLate, { capture: true });
};
