import { ampli } from '@libs/data-access/ampli';
import { trackSignupSuccess } from '@libs/data-access/ampli/trackSignupSuccess';
import { timeSince } from '@libs/platform/pause';

import { getUserFromToken } from './getUserFromToken';

export type SignInProvider = 'google' | 'apple';

/** The provider may report one sign-in several times. */
const ONCE_IN = 60_000;
const SIGNUP_DELAY = 3000;

/** Counts sign-ups and log-ins through a provider, each once. */
export const createSignInEvents = () => {
  const times = new Map<string, number>();
  return {
    track(type: SignInProvider, isNewUser: boolean, token: string) {
      const kind = `${isNewUser ? 'signup' : 'login'} ${type}`;
      if (timeSince(times.get(kind) ?? -Infinity) < ONCE_IN) return;
      times.set(kind, Date.now());
      if (isNewUser) setTimeout(() => trackSignupSuccess({ type }, getUserFromToken(token)), SIGNUP_DELAY);
      else ampli.loginSuccess({ type });
    },
    clear: () => times.clear(),
  };
};
