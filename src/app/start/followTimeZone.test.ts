import type { ApolloClient } from '@apollo/client';
import { useKeptForm } from '@libs/common/app/useKeptForm';
import { Storage } from '@libs/data-access/storage/storage';
import { restartApp } from '@libs/platform/device/restart';
import { simulation } from '@libs/platform/simulator';
import { renderHook } from '@testing-library/react';

import { createMapStore } from '@/map/state/createMapStore';
import { TRACKING_STORAGE_KEY } from '@/routes/model/trackingStorageKey';

import { followTimeZone } from './followTimeZone';

vi.mock('@libs/platform/device/restart', () => ({ restartApp: vi.fn<typeof restartApp>() }));

test('after a flight the app begins anew, unless the user is in the middle of something', () => {
  const map = createMapStore({ client: {} as ApolloClient, showToast: () => {} });
  onTestFinished(followTimeZone(map));
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  const comeBack = (minutes = 1) => {
    simulation.setState({ appState: 'background' });
    vi.setSystemTime(Date.now() + minutes * 60_000);
    simulation.setState({ appState: 'active' });
    return vi.mocked(restartApp).mock.calls.length;
  };
  // A drawer's form, which its user has closed.
  const opening = {};
  renderHook(() =>
    useKeptForm(
      'waypoint',
      () => ({}),
      () => true,
      opening,
    ),
  ).unmount();
  expect(comeBack()).toBe(0);
  simulation.setState({ hasLeftTimeZone: true });
  Storage.setItem(TRACKING_STORAGE_KEY, '{}');
  expect(comeBack()).toBe(0);
  Storage.removeItem(TRACKING_STORAGE_KEY);
  map.setState({ measuring: true });
  expect(comeBack()).toBe(0);
  map.setState({ measuring: false });
  // From the camera, or a question of the phone's.
  expect(comeBack(0.5)).toBe(0);
  expect(comeBack()).toBe(1);
});
