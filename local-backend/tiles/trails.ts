import type { Feature, FeatureCollection, LineString, Point, Position } from 'geojson';

import { noise } from '../raster/noise';
import { collect, layer } from './layer';

interface Trail {
  id: number;
  name: string;
  days: number;
  description: string;
  /** Where it starts, and where its shorter and its longer way end. */
  course: Position[];
  shorter: number;
}

/** Long ways from lake to lake, with the canoe on the shoulders in between. */
const trails: Trail[] = [
  {
    id: 1,
    name: 'Lake One Loop',
    days: 3,
    description: 'Four lakes and short portages: a first trip for families.',
    course: [
      [-91.49, 47.94],
      [-91.44, 47.955],
      [-91.38, 47.95],
      [-91.31, 47.965],
      [-91.24, 47.99],
    ],
    shorter: 2,
  },
  {
    id: 2,
    name: 'Knife Lake Traverse',
    days: 6,
    description: 'Along the border, with big water and long views.',
    course: [
      [-91.49, 48.03],
      [-91.41, 48.06],
      [-91.32, 48.08],
      [-91.2, 48.1],
      [-91.08, 48.1],
    ],
    shorter: 3,
  },
];

/** The way between two points, with the bends of a shore. */
const paddle = (from: Position, to: Position): Position[] =>
  Array.from({ length: 13 }, (_, i) => {
    const share = i / 12;
    const sway = (noise(share * 4 + from[0]! * 30, to[1]! * 30) - 0.5) * 0.02 * Math.sin(share * Math.PI);
    return [from[0]! + (to[0]! - from[0]!) * share, from[1]! + (to[1]! - from[1]!) * share + sway];
  });

const legs = trails.flatMap((trail) =>
  trail.course.slice(1).map((to, i) => ({ trail, i, line: paddle(trail.course[i]!, to) })),
);
const subId = (trail: Trail, end: 'short' | 'long') => `route_${trail.id}_${end}`;

/** Each leg is marked with the ways that it belongs to. */
export const trailLayer = layer('smoothedRoutes-912tv6', () =>
  collect(
    legs.map(({ trail, i, line }, number) => ({
      type: 'Feature',
      id: number + 1,
      properties: {
        route_id: trail.id,
        name: trail.name,
        descriptio: trail.description,
        dayLength: trail.days,
        portagesNu: trail.course.length - 2,
        permitRequ: true,
        [subId(trail, 'long')]: true,
        ...(i < trail.shorter && { [subId(trail, 'short')]: true }),
      },
      geometry: { type: 'LineString', coordinates: line },
    })),
  ),
);

const point = (coordinates: Position, properties: object): Feature<Point> => ({
  type: 'Feature',
  properties: { ...properties },
  geometry: { type: 'Point', coordinates },
});

/** Where the trails start and end. */
export const trailPoints: FeatureCollection<Point> = collect(
  trails.flatMap((trail) => {
    const { id, course, shorter } = trail;
    const end = (number: number, place: Position, way: 'short' | 'long') =>
      point(place, { OBJECTID_1: id * 10 + number, Name: 'End', route_id: id, sub_id: subId(trail, way) });
    return [
      point(course[0]!, { OBJECTID_1: id * 10, Name: 'Start', route_id: id, sub_id: subId(trail, 'long') }),
      end(1, course[shorter]!, 'short'),
      end(2, course.at(-1)!, 'long'),
    ];
  }),
);

const carries = legs.filter(({ i }) => i > 0);

/** The paths between two lakes. */
export const portagePaths: FeatureCollection<LineString> = collect(
  carries.map(({ line }) => ({
    type: 'Feature',
    properties: {},
    geometry: { type: 'LineString', coordinates: line.slice(0, 2) },
  })),
);

/** Their middles, with the length in miles. */
export const portages: FeatureCollection<Point> = collect(
  carries.map(({ line: [from, to] }, i) =>
    point([(from![0]! + to![0]!) / 2, (from![1]! + to![1]!) / 2], { length: [0.4, 0.15, 1.25, 0.7][i % 4] }),
  ),
);
