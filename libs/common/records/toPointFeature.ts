import { type Coordinates, isValidPointGeometry } from '@libs/common/geo/coordinates';
import { parseGeometry } from '@libs/common/geo/readGeometry';
import type { Feature, Point } from 'geojson';

interface Faults {
  /** What the console says of a geometry that can't be read. */
  unreadable: string;
  /** The same for one without a position. */
  invalid: string;
}

/** The map's feature for a record with a point; null, with a line on the console, when it has none. */
export const toPointFeature = <Properties extends object>(
  geometry: unknown,
  properties: Properties & { id?: unknown },
  { unreadable, invalid }: Faults,
): Feature<Point & { coordinates: Coordinates }, Properties> | null => {
  const point = parseGeometry(geometry);
  if (isValidPointGeometry(point)) return { type: 'Feature', geometry: point, properties };
  console.error(point === undefined ? unreadable : invalid, properties.id);
  return null;
};
