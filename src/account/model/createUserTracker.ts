import type { ApolloClient } from '@apollo/client';
import { trackUser } from '@libs/data-access/experiments/trackUser';

import type { AppUser } from './UserContext';

/**
 * Introduces each user to the outside services, one after the other: the last to sign in is the last they hear
 * of. `onTracked` is called when the services know a new user.
 */
export const createUserTracker = (client: ApolloClient, onTracked: () => void) => {
  let tracked: string | undefined;
  let last = Promise.resolve();

  const track = async (user?: AppUser) => {
    if (user?.uuid === tracked) return;
    tracked = undefined;
    if (!user) return;
    await trackUser(user, client);
    tracked = user.uuid;
    onTracked();
  };

  /** To be called with each new record of the user, and with none after the sign-out. */
  return (user?: AppUser) => {
    last = last
      .then(() => track(user))
      .catch((error) => console.warn('The services do not know the user yet:', error));
  };
};
