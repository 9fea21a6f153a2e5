import type { ApolloClient } from '@apollo/client';
import { ampli } from '@libs/data-access/ampli';
import type { MapState } from '@libs/map-view';
import { clearRecordedCalls, recordedCalls } from '@libs/platform/services/recorder';

import { createMapStore } from '@/map/state/createMapStore';

import { createCameraEvents } from './createCameraEvents';

const bounds = { ne: [-110, 46], sw: [-112, 44] };

const draw = () => {
  const map = createMapStore({ client: {} as ApolloClient, showToast: vi.fn() });
  const { onCameraChanged, onMapIdle } = createCameraEvents(map);
  const at = (properties: Partial<MapState['properties']>, isGestureActive = false) =>
    ({
      properties: { center: [-111, 45], zoom: 9, heading: 0, pitch: 0, bounds, ...properties },
      gestures: { isGestureActive },
    }) as MapState;
  return {
    map,
    move: (...state: Parameters<typeof at>) => onCameraChanged(at(...state)),
    rest: (heading: number) => onMapIdle(at({ heading })),
  };
};

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

test('a moving camera reaches layers and searches once it is still', () => {
  const { map, move } = draw();
  move({ zoom: 10 });
  vi.advanceTimersByTime(200);
  move({ zoom: 11, center: [-112, 46] });
  vi.advanceTimersByTime(299);
  expect(map.getState().zoomLevel).toBe(0);
  vi.advanceTimersByTime(1);
  expect(map.getState()).toMatchObject({
    zoomLevel: 11,
    centerCoordinates: { longitude: -112, latitude: 46 },
  });
});

test('the map counts as drawn from its rest to its next move, also if the last one is told late', () => {
  const { map, move, rest } = draw();
  const { isDrawn } = map.getState();
  move({ heading: 10 });
  move({ heading: 20 });
  expect(isDrawn.get()).toBe(false);
  rest(20);
  move({ heading: 20 });
  expect(isDrawn.get()).toBe(true);
  move({ heading: 30 });
  expect(isDrawn.get()).toBe(false);
});

test('a turning map redraws only when the compass comes or goes', () => {
  const { map, move } = draw();
  move({});
  const redrawn = vi.fn();
  map.subscribe(redrawn);
  for (const heading of [1, 4, 358, 40, 90, 200]) move({ heading });
  expect(redrawn).toHaveBeenCalledOnce();
  expect(map.getState().mapHeadingShared.get()).toBe(-160);
  move({ heading: 357 });
  expect(redrawn).toHaveBeenCalledTimes(2);
});

test.each([
  ['Montana', [-111, 45], ['US']],
  ['the border with Canada', [-114, 49], ['US', 'CA']],
  ['Banff', [-115.5, 51.2], ['CA']],
  ['the Rio Grande', [-103, 29], ['US', 'INTL']],
  ['Florida', [-81.5, 28], ['US']],
  ['Alaska', [-150, 61], ['US']],
  ['the Alps', [10, 47], ['INTL']],
  ['the date line', [180, 52], ['US', 'CA', 'INTL']],
] as const)('over %s only some regions are asked for tiles', (_, [x, y], expected) => {
  const { map, move } = draw();
  move({ bounds: { ne: [x + 0.3, y + 0.3], sw: [x - 0.3, y - 0.3] } });
  const asked = Object.entries(map.getState().regionsInView).filter(([, isInView]) => isInView);
  expect(asked.map(([region]) => region)).toEqual(expected);
});

test('turning back to north counts once', () => {
  ampli.load({ environment: 'production' });
  clearRecordedCalls();
  const { rest } = draw();
  for (const heading of [0, 20, 0, 0]) rest(heading);
  expect(recordedCalls('analytics')).toHaveLength(1);
});

test('only a finger takes the map away from the user', () => {
  const { map, move } = draw();
  map.getState().setLocationButtonMode('heading');
  move({});
  expect(map.getState().locationButtonMode).toBe('heading');
  move({}, true);
  expect(map.getState().locationButtonMode).toBe('default');
});
