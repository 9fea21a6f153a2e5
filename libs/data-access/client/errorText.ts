import { CombinedGraphQLErrors } from '@apollo/client/errors';

import { reasonOf } from './links/findRefusal';

/** The words of whatever was thrown; of a refusal, the server's first reason. `fallback` where it has none. */
export const errorText = (error: unknown, fallback = 'Something went wrong. Please try again.'): string => {
  if (CombinedGraphQLErrors.is(error)) return reasonOf(error.errors) || fallback;
  const words = typeof error === 'string' ? error : (error as { message?: unknown } | null)?.message;
  return typeof words === 'string' && words ? words : fallback;
};
