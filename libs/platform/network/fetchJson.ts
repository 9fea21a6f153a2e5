import { abortAfter } from '../pause';

interface Options extends RequestInit {
  /** In milliseconds. The usual one is for what a button waits for. */
  limit?: number;
  /** Begins the error for any status but a good one. Without it, only what the service sent counts. */
  failure?: string;
  signal?: AbortSignal;
}

/** What another service answers. Fails when that doesn't come in time: some never answer, and never refuse. */
export const fetchJson = <Answer>(
  address: string,
  { limit = 5000, failure, signal, ...request }: Options = {},
) =>
  abortAfter(
    limit,
    async (limited) => {
      const answer = await fetch(address, { ...request, signal: limited });
      if (failure && !answer.ok) throw new Error(failure + answer.status);
      return (await answer.json()) as Answer;
    },
    signal,
  );
