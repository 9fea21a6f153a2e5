import type { ApolloClient } from '@apollo/client';

import type { ChatRequestStatus } from '@/assistant/model/messages';

import { pollOnce } from './chatService';
import { ChatServiceError, failedError, timeoutError } from './ChatServiceError';

const INITIAL_DELAY_MS = 2000;
const MAX_BACKOFF_MS = 32_000;
const DEFAULT_MAX_ATTEMPTS = 30;

interface Request {
  client: ApolloClient;
  requestId: string;
  onStatusUpdate?: (status: ChatRequestStatus) => void;
  maxAttempts?: number;
  signal?: AbortSignal;
}

const wait = (milliseconds: number, signal?: AbortSignal) =>
  new Promise<void>((resolve, reject) => {
    const cancel = () => {
      clearTimeout(timer);
      reject(new Error('Delay cancelled'));
    };
    const timer = setTimeout(() => {
      signal?.removeEventListener('abort', cancel);
      resolve();
    }, milliseconds);
    signal?.addEventListener('abort', cancel, { once: true });
  });

/** Waits for an answer, ever more patiently. No screen uses it: they have `useChatPolling`. */
export const pollingService = {
  async pollForResult({
    client,
    requestId,
    onStatusUpdate,
    maxAttempts = DEFAULT_MAX_ATTEMPTS,
    signal,
  }: Request) {
    let delay = INITIAL_DELAY_MS;
    for (let attempt = 0; attempt < maxAttempts; attempt += 1) {
      if (signal?.aborted) throw new Error('Polling cancelled');
      const result = await pollOnce(client, requestId);
      if (!result && attempt > 5) throw new ChatServiceError(404, 'Request not found', 'Request not found');
      if (result?.status === 'COMPLETED') return result;
      if (result?.status === 'FAILED') throw failedError(result.message);
      if (result) onStatusUpdate?.(result.status ?? '');
      if (result?.status === 'NOT_FOUND' && attempt < 3) delay = 2 * INITIAL_DELAY_MS;
      await wait(delay, signal);
      delay = Math.min(delay * 2, MAX_BACKOFF_MS);
    }
    throw timeoutError();
  },
};
