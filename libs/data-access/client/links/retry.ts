import { ApolloLink, ServerError } from '@apollo/client';
import { whenOnline } from '@libs/platform/network/connectivity';
import { defer, mergeMap, retry as retryStream, tap, throwError, timer } from 'rxjs';

import { currentJournal, noteLeaving } from '../journal';
import { isCreation, isEnding, ownUuid } from '../namedRecords';
import { signedInUser } from '../session';
import type { Step } from './context';

/** With waits that double from 0.3 s: about 4 seconds, and half a minute. After that a tracked write rests. */
const TRIES = 5;
const TRIES_OF_TRACKED = 8;
const waitBefore = (retries: number) => 300 * 2 ** (retries - 1) * (0.5 + Math.random() / 2);

/**
 * Whether a request may reach the server twice: the reply to the first one may just have been lost. A record
 * whose uuid the phone made stays one record; without that, the server would create a second one.
 */
export const isRepeatable = ({
  operationType,
  operationName = '',
  variables,
  getContext,
}: ApolloLink.Operation) => {
  if (operationType !== 'mutation') return true;
  if (isCreation(operationName)) return !!ownUuid(variables);
  return !!getContext().tracked;
};

/** Whether the server has understood the request, and would answer the next one likewise. */
export const isRefused = (error: unknown) =>
  ServerError.is(error) &&
  error.statusCode >= 400 &&
  error.statusCode < 500 &&
  ![408, 429].includes(error.statusCode);

const triesOf = (operation: ApolloLink.Operation, error: unknown) => {
  if (isRefused(error) || !isRepeatable(operation)) return 1;
  return operation.getContext().tracked ? TRIES_OF_TRACKED : TRIES;
};

/** What was to end something and got no answer: perhaps the server has done it. */
const unanswered = new Set<string>();

/**
 * Sends a request again when no answer came. What ends something is known as a repeat, also when its user or another
 * run of the app repeats it.
 */
export const retry: Step = (operation, forward) => {
  const { operationName = '', variables } = operation;
  const { trackerId = '' } = operation.getContext();
  const ending = isEnding(operationName) && JSON.stringify([signedInUser(), operationName, variables]);
  return defer(() => {
    if (ending) {
      const isRepeat = unanswered.has(ending) || !!currentJournal()[trackerId]?.hasLeft;
      operation.setContext({ isRepeat });
      noteLeaving(trackerId);
    }
    return forward(operation);
  }).pipe(
    tap({
      next: () => ending && unanswered.delete(ending),
      error: (error) => {
        if (isRefused(error)) return;
        operation.setContext({ isRepeat: true });
        if (ending) unanswered.add(ending);
      },
    }),
    retryStream({
      delay: (error, failures) =>
        failures < triesOf(operation, error)
          ? timer(waitBefore(failures)).pipe(mergeMap(whenOnline))
          : throwError(() => error),
    }),
  );
};
