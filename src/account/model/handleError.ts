import { CombinedGraphQLErrors } from '@apollo/client';
import { StoreFullError } from '@libs/platform/storage/keyValueStore';

export const ERRORTYPES = { GRAPHQL: 'graphql', NETWORK: 'network' } as const;
type ErrorType = (typeof ERRORTYPES)[keyof typeof ERRORTYPES];

/** What went wrong with an account, in the words that users and analytics get. */
export const errorTypes = {
  UNKNOWN_USER: 'There is no account with this email',
  INVALID_COMBINATION: 'Invalid email/password combination',
  EMAIL_EXISTS: 'An account with this email already exists',
  UNKNOWN_ERROR: 'Something went wrong. Check your connection and try again.',
};

/** Why somebody isn't signed in after all, though the server has said yes. */
export const signInFailure = (error: unknown, otherwise: string = errorTypes.UNKNOWN_ERROR) =>
  error instanceof StoreFullError ? 'Your phone is full. Free up some space, then log in again.' : otherwise;

/** From a plain post these are the reply's errors, from the GraphQL client its own error. */
type Failure = { graphQLErrors?: readonly { message: string }[] } | Error;

const serverErrors = (error: Failure) => {
  if (CombinedGraphQLErrors.is(error)) return error.errors;
  return 'graphQLErrors' in error ? error.graphQLErrors : undefined;
};

/** Tells the server's refusals, with their messages, apart from requests that had no answer. */
export const handleError = (
  error: Failure,
  callback?: (type: ErrorType, messages: string[]) => void,
): void => {
  const errors = serverErrors(error);
  console.debug('A request failed:', errors ?? error);
  callback?.(errors ? ERRORTYPES.GRAPHQL : ERRORTYPES.NETWORK, errors?.map(({ message }) => message) ?? []);
};
