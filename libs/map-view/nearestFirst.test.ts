import type { Feature, Geometry } from 'geojson';

import { nearestFirst } from './nearestFirst';

const feature = (id: string, geometry: Geometry): Feature => ({
  type: 'Feature',
  id,
  geometry,
  properties: {},
});

test('of what lies under the finger, the nearest comes first: points, then lines, then areas', () => {
  const ring = [
    [0, 0],
    [2, 0],
    [2, 2],
    [0, 0],
  ];
  const features = [
    feature('lake', { type: 'Polygon', coordinates: [ring] }),
    feature('far river', {
      type: 'LineString',
      coordinates: [
        [0, 1.2],
        [2, 1.2],
      ],
    }),
    feature('river', {
      type: 'MultiLineString',
      coordinates: [
        [
          [5, 5],
          [6, 6],
        ],
        [
          [0, 1],
          [2, 1],
        ],
      ],
    }),
    feature('far ramp', { type: 'Point', coordinates: [1, 1.3] }),
    feature('ramp', { type: 'Point', coordinates: [1, 1.1] }),
  ];
  const onPress = vi.fn<(event: { features: Feature[] }) => void>();
  nearestFirst(onPress)?.({ features, coordinates: { longitude: 1, latitude: 1 }, point: { x: 0, y: 0 } });
  const order = onPress.mock.lastCall?.[0].features.map(({ id }) => id);
  expect(order).toEqual(['ramp', 'far ramp', 'river', 'far river', 'lake']);
});
