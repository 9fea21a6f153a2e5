import { featureCollection, lineString, point } from '@turf/helpers';
import { length } from '@turf/length';
import type { Point } from 'geojson';

import { rivers } from '../region';

/** Which part of a trail belongs to which of its routes: `{ '1a': true, '1b': true }`. */
type SubRoutes = Record<`${number}${'a' | 'b'}`, true>;
type TrailLine = { route_id: number; name: string } & SubRoutes;
interface TrailPoint {
  OBJECTID_1: number;
  Name: 'Start' | 'End';
  route_id: number;
  /** The route that ends here. */
  sub_id?: string;
}

/** Long enough for a trip, short enough for a weekend. */
const courses = rivers.features
  .filter(({ geometry }) => geometry.coordinates.length > 120)
  .slice(0, 4)
  .map(({ geometry, properties }, i) => ({
    id: i + 1,
    name: `${properties.name} Trail`,
    places: geometry.coordinates.slice(20, 110),
  }));
const halfway = 50;

/** Each trail has a short route, which ends halfway, and a long one. */
export const trailLines = featureCollection(
  courses.flatMap(({ id, name, places }) => [
    lineString(places.slice(0, halfway + 1), {
      route_id: id,
      name,
      [`${id}a`]: true,
      [`${id}b`]: true,
    } as TrailLine),
    lineString(places.slice(halfway), { route_id: id, name, [`${id}b`]: true } as TrailLine),
  ]),
);

export const trailPoints = featureCollection<Point, TrailPoint>(
  courses.flatMap(({ id, places }) => [
    point(places[0]!, { OBJECTID_1: id * 10, Name: 'Start' as const, route_id: id }),
    point(places[halfway]!, {
      OBJECTID_1: id * 10 + 1,
      Name: 'End' as const,
      route_id: id,
      sub_id: `${id}a`,
    }),
    point(places.at(-1)!, { OBJECTID_1: id * 10 + 2, Name: 'End' as const, route_id: id, sub_id: `${id}b` }),
  ]),
);

/** Where boats are carried past a rapid: a path a little beside the river. */
export const portagePaths = featureCollection(
  courses.flatMap(({ places }) =>
    [25, 62].map((from) =>
      lineString(
        places
          .slice(from, from + 5)
          .map(([x = 0, y = 0], i) => [x + 0.0012 * Math.sin((i * Math.PI) / 4), y]),
        {},
      ),
    ),
  ),
);

export const portagePoints = featureCollection(
  portagePaths.features.map((path) =>
    point(path.geometry.coordinates[2]!, { length: Number(length(path, { units: 'miles' }).toFixed(2)) }),
  ),
);
