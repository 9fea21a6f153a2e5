import { ampli } from '@libs/data-access/ampli';
import { clearRecordedCalls, recordedCalls } from '@libs/platform/services/recorder';
import { renderHook } from '@testing-library/react';
import { featureCollection, lineString, multiLineString, point } from '@turf/helpers';
import type { FeatureCollection } from 'geojson';

import { useMeasureDistance } from './useMeasureDistance';

type Measure = ReturnType<typeof useMeasureDistance>['measureDistance'];

const corners = [
  [0, 0],
  [0, 0.05],
  [0.05, 0.05],
];
const river = lineString(corners);
const far = lineString([
  [9, 9],
  [9, 8],
]);
const query = vi.fn<() => Promise<FeatureCollection | undefined>>();
const map = { getPointInView: async () => [100, 200], queryRenderedFeaturesInRect: query };

const measure = (leg: Partial<Parameters<Measure>[0]> = {}, current: typeof map | null = map) => {
  const options = { mapRef: { current }, is3D: false, zoomLevel: 12, snapToRiver: true };
  const { measureDistance } = renderHook(() => useMeasureDistance(options)).result.current;
  return measureDistance({ startPoint: point([0, 0]), endPoint: point([0.05, 0.05]), ...leg });
};
const reported = () =>
  recordedCalls('analytics').map(({ args }) => (args[0] as { event_properties: object }).event_properties);

ampli.load({ environment: 'production' });

beforeEach(() => {
  clearRecordedCalls();
  query.mockReset().mockResolvedValue(featureCollection([river]));
});

test('follows the rivers on the map and reports it', async () => {
  expect(await measure()).toEqual({ distance: 6.91, line: lineString(corners) });
  expect(reported()).toEqual([
    {
      map_is_3d: false,
      map_zoom_level: 12,
      measure_origin: 'map_tool',
      measured_distance: 6.91,
      poi_name: 'Selected Point',
    },
  ]);
});

test.each([
  ['no river on the map', featureCollection([far]), 'The start or end point is too far from a river'],
  ['no answer from the map', undefined, 'No path found'],
])('goes straight with %s, and says why', async (_, answer, errorMessage) => {
  query.mockResolvedValue(answer);
  expect(await measure()).toMatchObject({ distance: 4.89, errorMessage });
  expect(reported()).toHaveLength(1);
});

test('asks the map only when the river of the end is unknown', async () => {
  const beside = (meters: number) => point([0.03, 0.05 + meters / 111_195]);
  expect(await measure({ closestWater: river, endPoint: beside(100) })).toMatchObject({ distance: 5.59 });
  expect(query).not.toHaveBeenCalled();
  await measure({ closestWater: river, endPoint: beside(200) });
  await measure({ closestWater: multiLineString([corners]) });
  expect(query).toHaveBeenCalledTimes(2);
});

test('a leg over the threshold is straight, and that is no error', async () => {
  const leg = await measure({ distanceThreshold: 4 });
  expect(leg).toEqual({ distance: 4.89, line: lineString([[0, 0], corners[2]!]) });
  expect(reported()).toEqual([]);
});

test('has no answer without a map, without a place, or when the map fails', async () => {
  vi.spyOn(console, 'error').mockReturnValueOnce();
  expect(await measure({}, null)).toBeNull();
  expect(await measure({ endPoint: point([0, 0]), startPoint: { ...point([0, 0]), geometry: { type: 'Point', coordinates: [0, Number.NaN] } } })).toBeNull(); // prettier-ignore
  query.mockRejectedValue(new Error('The map is gone'));
  expect(await measure()).toBeNull();
});
