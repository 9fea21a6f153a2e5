import type { ChatCompletion, ChatRequestStatus } from '@/assistant/model/messages';
import { completionOf, type PollResult } from '@/assistant/model/readAnswers';
import { failedError, timeoutError } from '@/assistant/services/ChatServiceError';

const POLL_INTERVAL_MS = 2000;
const MOST_RESULTS = 90;

export type PollStep =
  | { kind: 'complete'; completion: ChatCompletion }
  | { kind: 'fail'; error: Error }
  | { kind: 'wait'; milliseconds: number; progress?: ChatRequestStatus };

/** What follows from a poll's result. `count` includes this one. */
export const nextPollStep = (result: PollResult | null, count: number): PollStep => {
  const status = result?.status ?? undefined;
  if (result && status === 'COMPLETED') return { kind: 'complete', completion: completionOf(result) };
  if (result && status === 'FAILED') return { kind: 'fail', error: failedError(result.message) };
  if (count >= MOST_RESULTS) return { kind: 'fail', error: timeoutError() };
  if (status !== 'NOT_FOUND') return { kind: 'wait', milliseconds: POLL_INTERVAL_MS, progress: status };
  // A request takes the server a moment to know of: it gets a pause on top.
  return { kind: 'wait', milliseconds: count <= 2 ? 2 * POLL_INTERVAL_MS : POLL_INTERVAL_MS };
};
