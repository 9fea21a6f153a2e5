import { createObservable } from '@libs/platform/observable';
import { fireEvent, screen } from '@testing-library/react';
import { vi } from 'vitest';

/** Of the local backend. The sample user is admin of the club, and made its spring float. */
export const samples = {
  club: '00000021-0000-4000-a000-000000000001',
  strangersGroup: '00000021-0000-4000-a000-000000000003',
  springFloat: '00000023-0000-4000-a000-000000000001',
  fullEvent: '00000023-0000-4000-a000-000000000003',
};

/** The last of that label: screens and sheets beneath the top one are drawn too. */
export const press = async (label: string | RegExp) =>
  fireEvent.click((await screen.findAllByLabelText(label)).at(-1)!);

export const type = async (label: string, value: string) =>
  fireEvent.change(await screen.findByLabelText(label), { target: { value } });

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

/** Keeps such requests waiting until the returned function is called. */
export const holdBack = (text: string) => {
  const released = createObservable(false);
  answerWith(text, (_, passOn) => released.until(true).then(passOn));
  return () => released.set(true);
};
