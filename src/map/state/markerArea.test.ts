import type { Position } from 'geojson';

import { isInMarkerArea, nextMarkerArea } from './markerArea';

const view = (west: number, east: number) => ({ sw: [west, 44], ne: [east, 46] });
const shows = (area: ReturnType<typeof nextMarkerArea>, ...places: Position[]) =>
  places.map((place) => isInMarkerArea(area, place));

test('at rest only what is in view has markers; a moving map has those around it ready', () => {
  const places = [
    [-111, 45],
    [-109.5, 45],
    [-105, 45],
    [-111, 50],
  ];
  const resting = nextMarkerArea(null, view(-112, -110), false);
  expect(shows(resting, ...places)).toEqual([true, false, false, false]);
  expect(nextMarkerArea(resting, view(-112, -110), false)).toBe(resting);

  const moving = nextMarkerArea(resting, view(-111.5, -109.5), true);
  expect(shows(moving, ...places)).toEqual([true, true, false, false]);
  expect(nextMarkerArea(moving, view(-111, -109), true)).toBe(moving);
  expect(nextMarkerArea(moving, view(-109, -107), true)).not.toBe(moving);
});

test.each([
  ['a phone', view(179, -179)],
  ['a browser', view(179, 181)],
])('over the date line, as %s tells it', (_, bounds) => {
  expect(shows(nextMarkerArea(null, bounds, false), [179.5, 45], [-179.5, 45], [0, 45])).toEqual([
    true,
    true,
    false,
  ]);
});

test('the whole world shows them all', () => {
  const area = nextMarkerArea(null, { sw: [-200, -85], ne: [200, 85] }, false);
  expect(shows(area, [0, 0], [-180, 45], [180, 45])).not.toContain(false);
});
