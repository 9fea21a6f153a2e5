import type { AnalyticsResult } from '@libs/platform/services/analytics';

import { getVoidPromiseResult } from './src/Ampli';

const isPromiseResultLike = (value: unknown): value is AnalyticsResult =>
  typeof (value as Partial<AnalyticsResult> | undefined)?.promise?.catch === 'function';

/** What goes wrong, at once or later, is logged and never reaches the caller. */
export const safely = <Result>(call: () => Result, failed: string, rejected = failed) => {
  try {
    const result = call();
    if (isPromiseResultLike(result)) result.promise.catch((reason) => console.error(rejected, reason));
    return result;
  } catch (error) {
    console.error(failed, error);
    return getVoidPromiseResult();
  }
};
