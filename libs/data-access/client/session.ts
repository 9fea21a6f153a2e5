import { createEvent, createObservable } from '@libs/platform/observable';

/**
 * The uuid of the signed-in user; null when nobody is signed in; undefined until the app knows.
 * What waits to be sent (the journal, the upload queue) belongs to a user and goes out only under them.
 */
const user = createObservable<string | null | undefined>(undefined);

export const signedInUser = user.get;
/** For the account feature alone: at each sign-in, sign-out, and when the start-up check is done. */
export const setSignedInUser = user.set;
/** Called with the new value at each change. */
export const onSignedInUserChange = user.listen;

/** What nobody has made can't be saved: it would go out under the next user. */
export class NobodyError extends Error {
  override name = 'NobodyError';
  override message = 'Nobody is signed in.';
}

/**
 * The user presses "Logout", and is still signed in at that moment. When a session ends by itself, since the server
 * refuses its token, only `onSignedInUserChange` tells: what runs for its user may go on.
 */
export const userSignsOut = createEvent();

/**
 * An account is gone for good, named by its user's uuid. What a sign-out leaves on the phone for them, since it waits
 * to be sent or nobody else has it, goes too.
 */
export const deletedAccounts = createEvent<string>();
