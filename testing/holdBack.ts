import { createObservable } from '@libs/platform/observable';
import { vi } from 'vitest';

/** Steps between the app and its backend, for requests that hold a text, until the returned function is called. */
export const answerWith = (
  text: string,
  answer: (body: string, passOn: () => Promise<Response>) => Response | Promise<Response>,
) => {
  const backend = fetch;
  vi.stubGlobal('fetch', async (url: string, request?: RequestInit) => {
    const body = typeof request?.body === 'string' ? request.body : '';
    return body.includes(text) ? answer(body, () => backend(url, request)) : backend(url, request);
  });
  return () => void vi.stubGlobal('fetch', backend);
};

const releases: (() => void)[] = [];
// After half a minute the app would give them up, and send them again in the middle of another test.
afterEach(() => releases.splice(0).forEach((release) => release()));

/** Keeps such requests waiting until the returned function is called, or the test ends. */
export const holdBack = (text: string) => {
  const released = createObservable(false);
  answerWith(text, (_, passOn) => released.until(true).then(passOn));
  const release = () => released.set(true);
  releases.push(release);
  return release;
};
