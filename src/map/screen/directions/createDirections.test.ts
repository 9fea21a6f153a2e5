import type { ApolloClient } from '@apollo/client';
import { lineString } from '@turf/helpers';

import { createMapStore } from '@/map/state/createMapStore';

import { createDirections } from './createDirections';

const way = {
  geometry: lineString([
    [-111, 45],
    [-111.1, 45.1],
  ]).geometry,
  distance: 14_000,
  duration: 900,
};

afterEach(() => vi.unstubAllGlobals());

test.each([
  ['is drawn for the drawer that asked', false, way],
  ['is dropped when that drawer has closed meanwhile', true, null],
])('the way by car %s', async (_, closes, drawn) => {
  vi.stubGlobal('fetch', async () => ({ json: async () => ({ routes: [way] }) }));
  const showToast = vi.fn();
  const map = createMapStore({ client: {} as ApolloClient, showToast });
  map.setState({ userLocationCoords: [-111, 45] });
  map.getState().setActiveDrawer({ type: 'location', coordinates: [-111.1, 45.1] });

  createDirections({ map, showToast, snapToIndex: vi.fn() }).previewDirections(
    { long: -111.1, lat: 45.1 },
    {},
  );
  if (closes) map.getState().closeDrawer();
  await new Promise((resolve) => setTimeout(resolve));
  expect(map.getState().directionsPreviewLine).toEqual(drawn);
});
