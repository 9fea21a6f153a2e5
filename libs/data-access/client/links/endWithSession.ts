import { Observable, takeUntil } from 'rxjs';

import { onSignedInUserChange, signedInUser } from '../session';
import type { Step } from './context';

class SignedOutError extends Error {
  override name = 'SignedOutError';
  override message = 'The user who made this change has signed out.';
}

/** Fails when the user leaves who is signed in now, or who turns out to be once that is known. */
const signOut = new Observable<never>((observer) => {
  let owner = signedInUser();
  return onSignedInUserChange((user) => {
    if (owner) observer.error(new SignedOutError());
    owner = user;
  });
});

/**
 * A write ends with the session it was made in: held back while offline, it would go out under the next user,
 * and an answer that is late would show in their lists. What is journalled waits for its own user.
 */
export const endWithSession: Step = (operation, forward) => {
  const answer = forward(operation);
  return operation.operationType === 'mutation' ? answer.pipe(takeUntil(signOut)) : answer;
};
