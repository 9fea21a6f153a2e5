import type * as phone from './spokenValue';

/** In browsers only sliders and the like have a value. */
export const spokenValue: typeof phone.spokenValue = (text) => ({
  ref: (view) => {
    const element = view as unknown as HTMLElement | null;
    if (text) element?.setAttribute('aria-description', text);
    else element?.removeAttribute('aria-description');
  },
});
