import type { ApolloClient } from '@apollo/client';
import { Storage } from '@libs/data-access/storage/storage';
import { restartApp } from '@libs/platform/device/restart';
import { simulation } from '@libs/platform/simulator';

import { createMapStore } from '@/map/state/createMapStore';
import { TRACKING_STORAGE_KEY } from '@/routes/model/trackingStorageKey';

import { followTimeZone } from './followTimeZone';

vi.mock('@libs/platform/device/restart', () => ({ restartApp: vi.fn<typeof restartApp>() }));

test('after a flight the app begins anew, unless the user is in the middle of something', () => {
  const map = createMapStore({ client: {} as ApolloClient, showToast: () => {} });
  onTestFinished(followTimeZone(map));
  const comeBack = () => {
    simulation.setState({ appState: 'background' });
    simulation.setState({ appState: 'active' });
    return vi.mocked(restartApp).mock.calls.length;
  };
  expect(comeBack()).toBe(0);
  simulation.setState({ hasLeftTimeZone: true });
  Storage.setItem(TRACKING_STORAGE_KEY, '{}');
  expect(comeBack()).toBe(0);
  Storage.removeItem(TRACKING_STORAGE_KEY);
  map.setState({ measuring: true });
  expect(comeBack()).toBe(0);
  map.setState({ measuring: false });
  expect(comeBack()).toBe(1);
});
