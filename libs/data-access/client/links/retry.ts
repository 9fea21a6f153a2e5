import { ApolloLink, ServerError } from '@apollo/client';
import { whenOnline } from '@libs/platform/network/connectivity';
import { defer, mergeMap, retry as retryStream, throwError, timer } from 'rxjs';

import type { Step } from './context';

/** With waits that double from 0.3 s to 1 min: about 4 seconds, 4 minutes, and an hour and a half. */
const TRIES = 5;
/** Outlasts a restart of the server. A write that it can't stand holds up the later ones for no longer. */
const TRIES_OF_TRACKED_WHEN_SERVER_FAILS = 12;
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

/** Whether the server has understood the request, and would answer the next one likewise. */
export const isRefused = (error: unknown) =>
  ServerError.is(error) && error.statusCode < 500 && ![408, 429].includes(error.statusCode);

const triesOf = (operation: ApolloLink.Operation, error: unknown) => {
  if (isRefused(error) || !isRepeatable(operation)) return 1;
  if (!operation.getContext().tracked) return TRIES;
  return ServerError.is(error) ? TRIES_OF_TRACKED_WHEN_SERVER_FAILS : TRIES_OF_TRACKED;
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
