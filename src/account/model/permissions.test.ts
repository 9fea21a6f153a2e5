import { ampli } from '@libs/data-access/ampli';
import { Storage } from '@libs/data-access/storage/storage';
import { useDialogs } from '@libs/platform/dialogs/dialogQueue';
import { recordedCalls } from '@libs/platform/services/recorder';
import { simulation } from '@libs/platform/simulator';

import { LocationUtil } from './LocationUtil';
import { PermissionUtil } from './PermissionUtil';

vi.mock('@libs/platform/device/platformName', () => ({ platformName: 'android', isBrowser: true }));

const press = async (button: number) => {
  await vi.waitFor(() => expect(useDialogs.getState().queue).toHaveLength(1));
  useDialogs.getState().queue[0]!.close(button);
};
const events = () =>
  recordedCalls('messaging').map(({ args: [name, properties] }) => [
    name,
    ...Object.values(properties ?? {}),
  ]);

ampli.load({ environment: 'production' });
beforeEach(() => localStorage.clear());

test.each([
  ['denied', 'granted', 'granted', 'allow_while_using'],
  ['denied', 'denied', 'denied', "don't_allow"],
  ['limited', undefined, 'limited', 'allow_while_using'],
  ['granted', undefined, 'granted', undefined],
  ['blocked', undefined, 'blocked', undefined],
] as const)('location %s, answered %s, becomes %s', async (before, answer, after, reported) => {
  const earlier = events().length;
  simulation.setState({ permissions: { location: before }, answers: { location: answer } });
  expect(await LocationUtil.requestUserLocationOrPromptSettings()).toBe(after);
  expect(events().slice(earlier)).toEqual(reported ? [['location_prompt_interaction', reported]] : []);
  // Who has refused for good is shown the way to the settings.
  if (before === 'blocked') await press(0);
  expect(useDialogs.getState().queue).toEqual([]);
});

test('who keeps the places of their photos to themselves is asked once', async () => {
  simulation.setState({ permissions: { photoLocations: 'denied' }, answers: { photoLocations: 'granted' } });
  const first = LocationUtil.requestAccessMediaLocationIfNeeded();
  await press(0);
  expect(await first).toBe(false);
  expect(await LocationUtil.requestAccessMediaLocationIfNeeded()).toBe(false);

  Storage.removeItem('declinedPhotoGpsPermission');
  const second = LocationUtil.requestAccessMediaLocationIfNeeded();
  await press(1);
  expect(await second).toBe(true);
});

test('notifications are explained once, and a refusal is reported once', async () => {
  const explain = vi.fn();
  const earlier = events().length;
  simulation.setState({ permissions: { notifications: 'denied' } });
  await PermissionUtil.promptBrazeRequestDeniedEvent();
  for (let start = 0; start < 2; start += 1) {
    await PermissionUtil.usePromptNotificationRequest(explain);
    await PermissionUtil.promptBrazeRequestDeniedEvent();
  }
  expect(explain).toHaveBeenCalledTimes(1);
  expect(events().slice(earlier)).toEqual([['permissions_request_push_denied']]);
});

test.each([
  ['', null],
  ['no dots', null],
  [`e30.${Buffer.from('{"userName":"Zoë ÿ?>"}').toString('base64url')}.x`, 'Zoë ÿ?>'],
])('the token %j names %j', (token, userName) => {
  expect(PermissionUtil.getUserFromToken(token)?.userName ?? null).toBe(userName);
});
