import { useGeofences } from '@libs/common/location/useGeofences';
import { ampli } from '@libs/data-access/ampli';
import type { PermissionStatus } from '@libs/platform/device/permissions';
import { backgroundLocation, TooManyGeofences } from '@libs/platform/location/backgroundLocation';
import { recordedCalls } from '@libs/platform/services/recorder';
import { simulation } from '@libs/platform/simulator';
import { ToastContext } from '@libs/ui/toasts';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';

import { useAlertAction } from './useAlertAction';

const geometry = { type: 'Point', coordinates: [-111.7, 45.4] };

const toasts = {
  showToast: (toast: ReactNode) => void render(toast),
  hideToast: vi.fn(),
  showNotice: vi.fn(),
  toastRef: { current: null },
};

const watch = (poi: object, answer: PermissionStatus = 'granted') => {
  simulation.setState({ permissions: {}, answers: { locationAlways: answer, notifications: answer } });
  const lowerDrawer = vi.fn();
  const { result } = renderHook(
    () => ({ action: useAlertAction({ poi: { id: 42, ...poi } }, lowerDrawer), circles: useGeofences() }),
    { wrapper: ({ children }) => <ToastContext value={toasts}>{children}</ToastContext> },
  );
  return { result, lowerDrawer, press: () => act(async () => result.current.action.onPress()) };
};

ampli.load({ environment: 'production' });
beforeEach(() => backgroundLocation.removeGeofences());

test('an alert is cleared from wherever the place is opened, whatever is known of it there', async () => {
  const fromMap = watch({ geometry, pointOfInterestType: { name: 'Boat Ramp' } });
  await fromMap.press();
  await screen.findByText('Successfully set geofence!');
  expect(fromMap.lowerDrawer).toHaveBeenCalledOnce();

  const fromList = watch({ geometry });
  await waitFor(() => expect(fromList.result.current.action.title).toBe('Clear Alert'));
  await fromList.press();
  await screen.findByText('Geofence has been cleared.');
  expect(fromList.lowerDrawer).not.toHaveBeenCalled();
  expect(fromMap.result.current).toMatchObject({ action: { title: 'Set Alert' }, circles: [] });
});

test('a place is known by its number or its uuid, and without a signal by the uuid alone', async () => {
  const offline = watch({ id: Number.NaN, uuid: 'ramp', geometry });
  const other = watch({ id: Number.NaN, uuid: 'dam', geometry });
  await offline.press();
  const online = watch({ uuid: 'ramp', geometry });
  await waitFor(() => expect(online.result.current.action.title).toBe('Clear Alert'));
  expect(other.result.current.action.title).toBe('Set Alert');
  await online.press();
  await online.press();
  await waitFor(() => expect(offline.result.current.action.title).toBe('Clear Alert'));
});

test('a phone that watches all it can says what to do', async () => {
  vi.spyOn(backgroundLocation, 'addGeofences').mockRejectedValueOnce(new TooManyGeofences());
  await watch({ geometry }).press();
  expect(await screen.findByText(/Clear another alert first/)).toBeDefined();
});

test.each([
  ['a refusal, which an alert has explained', geometry, 'denied', 0, /permission required/],
  ['any other failure', undefined, 'granted', 1, /Missing coordinates/],
] as const)('%s: toasts and analytics', async (_, where, answer, count, reason) => {
  const { press, result } = watch({ geometry: where }, answer);
  await press();
  const errors = () =>
    recordedCalls('analytics').filter(({ args }) => JSON.stringify(args).includes('geofence_alert_error'));
  await waitFor(() => expect(JSON.stringify(errors().at(-1))).toMatch(reason));
  expect(screen.queryAllByText('Failed to create geofence, please try again.')).toHaveLength(count);
  expect(result.current.action.title).toBe('Set Alert');
});
