import { throwError, timeout } from 'rxjs';

import type { Step } from './context';
import { isRepeatable } from './retry';

const LIMIT = 30_000;
/** What is never sent again gets more: ending it early loses it. */
const LIMIT_OF_ONLY_TRY = 120_000;
/** A day's track must get through one bar of signal too. */
const BYTES_PER_MILLISECOND = 4;

/** Aborts a request that gets no answer. A connection can die without either end being told. */
export const limitTime: Step = (operation, forward) => {
  operation.setContext({ sentAt: Date.now() });
  const { timeLimit = isRepeatable(operation) ? LIMIT : LIMIT_OF_ONLY_TRY } = operation.getContext();
  return forward(operation).pipe(
    timeout({
      first: timeLimit + JSON.stringify(operation.variables).length / BYTES_PER_MILLISECOND,
      with: () => throwError(() => new Error('Network request timed out')),
    }),
  );
};
