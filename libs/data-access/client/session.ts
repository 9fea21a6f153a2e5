import { createObservable } from '@libs/platform/observable';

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
