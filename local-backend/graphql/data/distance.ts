import type { Geometry, Position } from 'geojson';

const MILES_PER_DEGREE = 69.1;

const positions = (geometry: Geometry): Position[] => {
  if (geometry.type === 'Point') return [geometry.coordinates];
  if (geometry.type === 'LineString') return geometry.coordinates;
  return geometry.type === 'Polygon' ? geometry.coordinates.flat() : [];
};

/** In miles, to the nearest corner of the geometry: close enough inside one region. */
export const milesTo = (geometry: Geometry, [longitude, latitude]: Position) => {
  const narrow = Math.cos((latitude! * Math.PI) / 180);
  let least = Infinity;
  for (const [x, y] of positions(geometry))
    least = Math.min(least, Math.hypot((x! - longitude!) * narrow, y! - latitude!));
  return least * MILES_PER_DEGREE;
};

/** Nearest first. */
export const byDistance = <T>(items: T[], geometryOf: (item: T) => Geometry, from: Position) =>
  items
    .map((item) => ({ item, miles: milesTo(geometryOf(item), from) }))
    .toSorted((a, b) => a.miles - b.miles);

/** Some look-ups send their position as texts. */
export const position = (longitude: string | number, latitude: string | number): Position => {
  const place = [Number(longitude), Number(latitude)];
  if (!place.every(Number.isFinite)) throw new Error('Latitude and longitude must be numbers');
  return place;
};
