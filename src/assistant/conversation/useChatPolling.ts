import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useRef } from 'react';

import type { ChatCompletion, ChatRequestStatus } from '@/assistant/model/messages';
import { pollOnce } from '@/assistant/services/chatService';

import { nextPollStep, type PollStep } from './nextPollStep';

interface Callbacks {
  onStatusUpdate?: (status: ChatRequestStatus) => void;
  onComplete?: (completion: ChatCompletion) => void;
  onError?: (error: Error) => void;
}

/** Follows one request at a time, until it has ended or the screen is gone. */
export const useChatPolling = () => {
  const client = useApolloClient();
  const followed = useRef<{ timer?: ReturnType<typeof setTimeout> }>(undefined);

  const stopPolling = useCallback(() => {
    clearTimeout(followed.current?.timer);
    followed.current = undefined;
  }, []);
  useEffect(() => stopPolling, [stopPolling]);

  const startPolling = (clientRequestId: string, { onStatusUpdate, onComplete, onError }: Callbacks) => {
    stopPolling();
    const request: typeof followed.current = {};
    followed.current = request;
    // Asked one by one: a watched query is silent about a result like the last, so it would never time out.
    const poll = async (count: number) => {
      const step = await pollOnce(client, clientRequestId)
        .then((result) => nextPollStep(result, count))
        .catch((error): PollStep => ({ kind: 'fail', error }));
      if (followed.current !== request) return;
      if (step.kind === 'complete') onComplete?.(step.completion);
      else if (step.kind === 'fail') onError?.(step.error);
      else {
        if (step.progress) onStatusUpdate?.(step.progress);
        request.timer = setTimeout(() => void poll(count + 1), step.milliseconds);
      }
    };
    void poll(1);
  };

  return { startPolling, stopPolling };
};
