import { isOnline } from './connectivity';

export const OFFLINE_TEXT = "You're offline. Try again when you have a connection.";

/** Without a signal a request would wait for one, and the user with it, or believe it done. */
export const failIfOffline = () => {
  if (!isOnline()) throw new Error(OFFLINE_TEXT);
};
