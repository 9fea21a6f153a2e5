import { Track, type TrackLocation } from './Track';
import { formatDistance, formatElapsedTime, formatSpeed } from './trackingFormats';

const at = (
  second: number,
  latitude: number,
  coords: Partial<TrackLocation['coords']> = {},
): TrackLocation => ({
  timestamp: new Date(second * 1000).toISOString(),
  coords: { longitude: -111, latitude, ...coords },
});

const read = (...locations: TrackLocation[]) => new Track(locations).read();

test('late, repeated and inaccurate positions leave the same line and length as a clean track', () => {
  const { routeLine, stats } = read(
    at(3, 45.01, { speed: 0, accuracy: 100 }),
    at(1, 45, { speed: 2 }),
    at(1, 46),
    at(2, 47, { accuracy: 100.5 }),
    at(2, 45.004, { speed: -1 }),
  );
  expect(routeLine?.geometry.coordinates.map(([, latitude]) => latitude)).toEqual([45, 45.004, 45.01]);
  expect(routeLine?.properties).toMatchObject({ startTime: at(1, 0).timestamp, endTime: at(3, 0).timestamp });
  expect(stats.distanceMiles).toBeCloseTo(0.6909, 4);
  expect(stats.averageSpeedMph).toBeCloseTo(4.47388);
  expect(stats.currentSpeedMph).toBe(0);
});

test('one usable position is no line yet', () => {
  expect(read(at(1, 45), at(2, 46, { accuracy: 500 }))).toMatchObject({
    routeLine: null,
    stats: { distanceMiles: 0 },
  });
});

test.each([
  [formatElapsedTime(59_999), '00:59'],
  [formatElapsedTime(3_599_000), '59:59'],
  [formatElapsedTime(360_000_000), '100:00:00'],
  [formatDistance(0.09), '0.0 mi'],
  [formatDistance(0.25), '0.3 mi'],
  [formatDistance(0.0621, 'metric'), '0.0 km'],
  [formatSpeed(2, 'metric'), '3.2 km/h'],
])('%s', (shown, wanted) => expect(shown).toBe(wanted));
