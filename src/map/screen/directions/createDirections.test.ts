import type { ApolloClient } from '@apollo/client';
import { openInMaps } from '@libs/platform/links/openInMaps';
import { lineString } from '@turf/helpers';

import { createMapStore } from '@/map/state/createMapStore';

import { createDirections } from './createDirections';

vi.mock('@libs/platform/links/openInMaps', () => ({ openInMaps: vi.fn() }));

const way = {
  geometry: lineString([
    [-111, 45],
    [-111.1, 45.1],
  ]).geometry,
  distance: 14_000,
  duration: 900,
};

afterEach(() => {
  vi.clearAllMocks();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test.each([
  ['is drawn for the drawer that asked', false, true, way],
  ['is dropped when that drawer has closed meanwhile', true, true, null],
  ["isn't asked for from a position that its user no longer shares", false, false, null],
])('the way by car %s', async (_, closes, hasLocationPermission, drawn) => {
  vi.stubGlobal('fetch', async () => ({ json: async () => ({ routes: [way] }) }));
  const showToast = vi.fn();
  const map = createMapStore({ client: {} as ApolloClient, showToast });
  map.setState({ hasLocationPermission, userLocationCoords: [-111, 45] });
  map.getState().setActiveDrawer({ type: 'location', coordinates: [-111.1, 45.1] });

  createDirections({ map, showToast, snapToIndex: vi.fn() }).previewDirections(
    { long: -111.1, lat: 45.1 },
    {},
  );
  if (closes) map.getState().closeDrawer();
  expect(map.getState().mapTargetPending).toBe(!closes);
  await new Promise((resolve) => setTimeout(resolve));
  expect(map.getState().directionsPreviewLine).toEqual(drawn);
});

test('a silent map service leaves the way to the maps app, within seconds, and once for two presses', async () => {
  vi.useFakeTimers();
  vi.stubGlobal(
    'fetch',
    (_: string, { signal }: { signal: AbortSignal }) =>
      new Promise((_resolve, reject) => signal.addEventListener('abort', () => reject(signal.reason))),
  );
  const showToast = vi.fn();
  const map = createMapStore({ client: {} as ApolloClient, showToast });
  map.setState({ hasLocationPermission: true, userLocationCoords: [-111, 45] });
  const { previewDirections } = createDirections({ map, showToast, snapToIndex: vi.fn() });
  previewDirections({ long: -111.1, lat: 45.1 }, {});
  previewDirections({ long: -111.1, lat: 45.1 }, {});
  await vi.advanceTimersByTimeAsync(4000);
  expect(map.getState().mapTargetPending).toBe(true);
  expect(showToast).toHaveBeenCalledTimes(1);
  await vi.advanceTimersByTimeAsync(1000);
  expect(map.getState().mapTargetPending).toBe(false);
  expect(vi.mocked(openInMaps).mock.calls).toEqual([[{ longitude: -111.1, latitude: 45.1 }]]);
});
