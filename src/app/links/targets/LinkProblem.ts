import { CombinedGraphQLErrors } from '@apollo/client';

/** Why a link can't be opened, in words for the user. */
export class LinkProblem extends Error {}

export const OFFLINE = "You're offline. Open the link again when you have a connection.";

/** Only the server's own word makes a link invalid: without an answer it may be as good as any. */
export const problemText = (error: unknown, missing: string) => {
  if (error instanceof LinkProblem) return error.message;
  return CombinedGraphQLErrors.is(error) ? missing : "This link couldn't be opened. Please try again.";
};
