import { distance } from '@turf/distance';
import type { Position } from 'geojson';

import { failure, json } from '../http/replies';
import type { Route } from '../http/router';
import { noise } from '../raster/noise';

/** Farther apart than this there is no way by car, as across a sea. */
const farthest = 2_000_000;
const metresPerSecond = 19;

const metres = (line: Position[]) =>
  line.slice(1).reduce((sum, place, i) => sum + distance(line[i]!, place, { units: 'meters' }), 0);

/** A road that winds from one place to another: there are no real roads to follow. */
const road = ([fromX = 0, fromY = 0]: Position, [toX = 0, toY = 0]: Position): Position[] => {
  const bends = 40;
  const [east, north] = [toX - fromX, toY - fromY];
  return Array.from({ length: bends + 1 }, (_, i) => {
    const share = i / bends;
    const sway = (noise(share * 5 + fromX, toY) - 0.5) * 0.5 * Math.sin(share * Math.PI);
    return [fromX + east * share - north * sway, fromY + north * share + east * sway];
  });
};

export const directionRoutes: Route[] = [
  [
    'GET',
    '/directions/v5/mapbox/driving/{places}',
    ({ params }) => {
      const [from = [], to = []] = params.places!.split(';').map((place) => place.split(',').map(Number));
      if (![...from, ...to].every(Number.isFinite) || from.length + to.length !== 4)
        return failure(422, 'Name two places: longitude,latitude;longitude,latitude.');
      if (metres([from, to]) > farthest) return json({ code: 'NoRoute', routes: [] });
      const coordinates = road(from, to);
      const length = metres(coordinates);
      return json({
        code: 'Ok',
        routes: [
          {
            geometry: { type: 'LineString', coordinates },
            distance: length,
            duration: length / metresPerSecond,
          },
        ],
      });
    },
  ],
];
