import { ampli } from '@libs/data-access/ampli';
import { clearRecordedCalls, recordedCalls } from '@libs/platform/services/recorder';
import { StoreFullError } from '@libs/platform/storage/keyValueStore';
import { act, renderHook } from '@testing-library/react';

import { errorTypes } from '@/account/model/handleError';
import { UserContext } from '@/account/model/UserContext';

import { useLoginForm } from './useLoginForm';
import { useSignupForm } from './useSignupForm';

const credentials = { email: 'ada@tandrel.example', password: 'river-time' };
const refused = (message: string) => Response.json({ errors: [{ message }] });
const login = vi.fn(async () => undefined);

const useLogin = () => {
  const { formError, handleLoginSubmit } = useLoginForm();
  return { formError, submit: handleLoginSubmit };
};
const useSignup = () => {
  const { formError, handleSignupSubmit } = useSignupForm();
  return { formError, submit: handleSignupSubmit };
};

ampli.load({ environment: 'production' });

const silence = (_: string, { signal }: RequestInit) =>
  new Promise((__, reject) => {
    signal?.addEventListener('abort', reject);
  });

/** Submits a form to a server that gives these answers, one after the other, and then none. */
const submit = async (useForm: typeof useLogin, answers: (Response | Error)[]) => {
  vi.stubGlobal('fetch', async (url: string, request: RequestInit) => {
    const answer = answers.shift() ?? (await silence(url, request));
    if (answer instanceof Response) return answer;
    throw answer;
  });
  clearRecordedCalls();
  const { result } = renderHook(useForm, {
    wrapper: ({ children }) => <UserContext value={{ login } as never}>{children}</UserContext>,
  });
  const isSignedIn = await act(() => result.current.submit(credentials));
  if (isSignedIn) expect(login).toHaveBeenLastCalledWith('token');
  return { isSignedIn, error: result.current.formError, calls: JSON.stringify(recordedCalls('analytics')) };
};

test.each([
  ["Email address doesn't exist", errorTypes.UNKNOWN_USER],
  ['Incorrect email/password', errorTypes.INVALID_COMBINATION],
])('a log-in refused with "%s" looks like any other, but is counted apart', async (message, counted) => {
  const { isSignedIn, error, calls } = await submit(useLogin, [refused(message)]);
  expect([isSignedIn, error]).toEqual([false, 'Invalid email/password combination']);
  expect(calls).toContain(counted);
});

test.each([
  [new TypeError('Network request failed'), 'Could not connect to internet.'],
  [new Response('<h1>Bad gateway</h1>', { status: 502 }), 'Could not log in at this time'],
])('a log-in without an answer says why', async (answer, text) => {
  expect((await submit(useLogin, [answer])).error).toBe(text);
});

test.each([
  [useLogin, { login: 'token' }],
  [useSignup, { createNewUser: 'token' }],
])('a phone without room for the session says so, and counts no success', async (useForm, data) => {
  login.mockImplementationOnce(() => Promise.reject(new StoreFullError()));
  const { isSignedIn, error, calls } = await submit(useForm, [Response.json({ data })]);
  expect([isSignedIn, error]).toEqual([false, expect.stringContaining('Your phone is full')]);
  expect(calls).not.toContain('success');
});

test.each([
  [useLogin, [], 'Could not connect to internet.'],
  [useSignup, [refused('email already exists')], 'An account with this email already exists.'],
])('a dead line ends the wait for an answer', async (useForm, answers, text) => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const submitted = submit(useForm, answers);
  await vi.advanceTimersByTimeAsync(1000);
  await vi.advanceTimersByTimeAsync(20_000);
  expect((await submitted).error).toContain(text);
});

test('signing up once more with the right password logs in', async () => {
  const answers = [refused('email already exists'), Response.json({ data: { login: 'token' } })];
  const { isSignedIn, error, calls } = await submit(useSignup, answers);
  expect([isSignedIn, error]).toEqual([true, '']);
  expect(calls).toContain('login_success');
});

test.each([
  [refused('the database is down'), 'Error while signing up.'],
  [new TypeError('Network request failed'), errorTypes.UNKNOWN_ERROR],
])('a sign-up that fails says so', async (answer, text) => {
  expect((await submit(useSignup, [answer])).error).toBe(text);
});
