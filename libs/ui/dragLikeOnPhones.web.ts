import type * as phone from './dragLikeOnPhones';

/** In pixels; a press moves less. */
const DRAG = 10;

export const dragLikeOnPhones: typeof phone.dragLikeOnPhones = (view) => {
  const node = view as unknown as HTMLElement | null;
  let start = { clientX: 0, clientY: 0 };
  node?.addEventListener('dragstart', (event) => event.preventDefault());
  node?.addEventListener('pointerdown', (event) => (start = event), true);
  node?.addEventListener(
    'click',
    (event) => {
      // A click by the keyboard has no place.
      const isPointer = event.detail > 0;
      if (isPointer && Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY) > DRAG)
        event.stopPropagation();
    },
    true,
  );
};
