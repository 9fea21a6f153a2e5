import type { ApolloClient } from '@apollo/client';
import { point } from '@turf/helpers';

import { createMapStore } from '@/map/state/createMapStore';

import { createMeasuring } from './createMeasuring';

/** Without a map view no leg can follow a river. */
const measureThrough = (...latitudes: number[]) => {
  const showToast = vi.fn();
  const map = createMapStore({ client: { query: async () => ({}) } as unknown as ApolloClient, showToast });
  const { handleAddRoutePoint } = createMeasuring({ map, showToast, snapToIndex: vi.fn() });
  const tap = (latitude: number) => handleAddRoutePoint(point([-111, latitude]));
  latitudes.forEach(tap);
  const legs = async () => {
    await vi.waitFor(() => expect(map.getState().routeMeasuring).toBe(false));
    return map
      .getState()
      .routePoints.map(({ line, distanceFromPrev }) => [
        line?.geometry.coordinates[0]?.[1],
        distanceFromPrev,
      ]);
  };
  return { map, tap, legs };
};

test('quick taps are measured one from the other, straight where no river is found', async () => {
  expect(await measureThrough(45, 45.01, 45.03).legs()).toEqual([
    [undefined, undefined],
    [45, 0.69],
    [45.01, 1.38],
  ]);
});

test('the same place, tapped again, is no leg', async () => {
  expect(await measureThrough(45, 45).legs()).toHaveLength(1);
});

test('a leg of a route that was closed meanwhile does not join the next one', async () => {
  const { map, tap, legs } = measureThrough(45, 45.01);
  map.getState().resetDrawers(false);
  tap(46);
  await new Promise(requestAnimationFrame);
  expect(await legs()).toHaveLength(1);
});

test('a leg that is still being measured when something else opens is there when the route is back', async () => {
  const { map, legs } = measureThrough(45, 45.01);
  map.getState().resetDrawers(false);
  map.getState().setActiveDrawer({ type: 'layers' });
  await new Promise(requestAnimationFrame);
  map.getState().resetDrawers();
  expect(await legs()).toHaveLength(2);
});
