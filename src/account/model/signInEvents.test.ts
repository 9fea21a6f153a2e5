import { ampli } from '@libs/data-access/ampli';
import { recordedCalls } from '@libs/platform/services/recorder';

import { createSignInEvents } from './signInEvents';

const token = `e30.${Buffer.from('{"uuid":"ada"}').toString('base64url')}.`;
const signups = () => recordedCalls('attribution').map(({ args }) => args);

test('a sign-up that the provider reports twice counts once', async () => {
  vi.useFakeTimers();
  ampli.load({ environment: 'production' });
  const events = createSignInEvents();
  events.track('google', true, token);
  expect(signups()).toEqual([]);
  await vi.advanceTimersByTimeAsync(30_000);
  events.track('google', true, token);
  await vi.advanceTimersByTimeAsync(29_000);
  const signup = ['Registration Complete', { user_id: 'ada', referral_from: 'ios' }];
  expect(signups()).toEqual([signup]);
  await vi.advanceTimersByTimeAsync(2000);
  events.track('google', true, token);
  await vi.advanceTimersByTimeAsync(3000);
  expect(signups()).toEqual([signup, signup]);
});
