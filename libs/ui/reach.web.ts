import type * as phone from './reach';

export const reach: typeof phone.reach = (isReachable) => ({
  'aria-hidden': !isReachable,
  ref: (view) => void (view as unknown as HTMLElement | null)?.toggleAttribute('inert', !isReachable),
});
