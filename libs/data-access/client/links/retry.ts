import { ApolloLink, ServerError } from '@apollo/client';
import { whenOnline } from '@libs/platform/connectivity';
import { defer, mergeMap, retry as retryStream, throwError, timer } from 'rxjs';

import type { Step } from './context';

/** With waits that double from 0.3 s to 1 min: about 8 seconds, and about an hour and a half. */
const TRIES = 5;
const TRIES_OF_TRACKED = 100;
const waitBefore = (retries: number) =>
  Math.min(300 * 2 ** (retries - 1), 60_000) * (0.5 + Math.random() / 2);

/**
 * Whether a request may reach the server twice: the reply to the first one may just have been lost. A record
 * whose uuid the phone made stays one record; without that, the server would create a second one.
 */
const isRepeatable = ({ operationType, operationName = '', variables, getContext }: ApolloLink.Operation) => {
  if (operationType !== 'mutation') return true;
  if (operationName.startsWith('Create')) return !!(variables.uuid ?? variables.input?.uuid);
  return !!getContext().tracked;
};

const triesOf = (operation: ApolloLink.Operation, error: unknown) => {
  const status = ServerError.is(error) ? error.statusCode : undefined;
  // The server has understood the request, and would answer the next one likewise.
  if (status && status < 500 && status !== 408 && status !== 429) return 1;
  if (!isRepeatable(operation)) return 1;
  return !status && operation.getContext().tracked ? TRIES_OF_TRACKED : TRIES;
};

/** Sends a request again when no answer came. What must survive stays on the road for as long as the app runs. */
export const retry: Step = (operation, forward) =>
  defer(() => forward(operation)).pipe(
    retryStream({
      delay: (error, failures) =>
        failures < triesOf(operation, error)
          ? timer(waitBefore(failures)).pipe(mergeMap(whenOnline))
          : throwError(() => error),
    }),
  );
