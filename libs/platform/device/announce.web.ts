import type * as phone from './announce';

/** Screen readers tell only what comes into a region that they know already. */
const UNTIL_KNOWN_MS = 100;
const UNTIL_SAID_MS = 5000;

export const announce: typeof phone.announce = (text) => {
  const place = document.createElement('div');
  place.style.cssText =
    'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  // Out of reach for whoever looks for the text on the screen.
  const region = document.createElement('div');
  region.setAttribute('aria-live', 'polite');
  place.attachShadow({ mode: 'closed' }).append(region);
  // What lies behind a modal window isn't read.
  ([...document.querySelectorAll('[aria-modal=true]')].at(-1) ?? document.body).append(place);
  setTimeout(() => region.append(text), UNTIL_KNOWN_MS);
  setTimeout(() => place.remove(), UNTIL_SAID_MS);
};
