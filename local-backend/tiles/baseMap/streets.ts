import { featureCollection } from '@turf/helpers';
import type { Feature, Polygon, Position } from 'geojson';

import { hash } from '../../raster/noise';
import { roads, towns } from '../../region';
import { layer } from '../layer';

const isHighway = (kind: string) => ['motorway', 'primary', 'secondary'].includes(kind);

const highways = layer('road', () =>
  featureCollection(roads.features.filter(({ properties }) => isHighway(properties.class))),
);
const backRoads = layer(
  'road',
  () => featureCollection(roads.features.filter(({ properties }) => !isHighway(properties.class))),
  { from: 9 },
);

/** Degrees from one street to the next. */
const block: Position = [0.0022, 0.0016];

/** An even number, so that two streets cross in the middle. */
const blocksOf = (symbolrank: number) => 2 * Math.ceil((16 - symbolrank) / 2);

const ordinals = ['1st', '2nd', '3rd'];

/** Counted from the two streets that cross in the middle of the town. */
const streetName = (away: number, isAvenue: boolean) => {
  const number = Math.round(away);
  if (number === 0) return isAvenue ? 'Main Street' : 'River Street';
  const side = isAvenue ? (number > 0 ? 'North' : 'South') : number > 0 ? 'East' : 'West';
  const count = Math.abs(number);
  return `${side} ${ordinals[count - 1] ?? `${count}th`} ${isAvenue ? 'Avenue' : 'Street'}`;
};

const townStreets = layer(
  'road',
  () =>
    featureCollection(
      towns.features.flatMap(({ geometry: { coordinates }, properties: { symbolrank } }) => {
        const [lon, lat] = coordinates as [number, number];
        const half = blocksOf(symbolrank) / 2;
        const [width, height] = block as [number, number];
        return Array.from({ length: blocksOf(symbolrank) + 1 }, (_, i) => i - half).flatMap(
          (away): Feature[] =>
            [true, false].map((isAvenue) => ({
              type: 'Feature',
              properties: { class: 'street', name: streetName(away, isAvenue) },
              geometry: {
                type: 'LineString',
                coordinates: [-half, half].map((end) =>
                  isAvenue
                    ? [lon + end * width, lat + away * height]
                    : [lon + away * width, lat + end * height],
                ),
              },
            })),
        );
      }),
    ),
  { from: 12 },
);

export const roadLayers = [highways, backRoads, townStreets];

const house = ([west, south]: Position, [width, height]: Position): Polygon => {
  const [left, bottom] = [west!, south!];
  const [right, top] = [left + width!, bottom + height!];
  return {
    type: 'Polygon',
    coordinates: [
      [
        [left, bottom],
        [right, bottom],
        [right, top],
        [left, top],
        [left, bottom],
      ],
    ],
  };
};

/** Six houses to a block, some of them not built yet. */
export const buildings = layer(
  'building',
  () =>
    featureCollection(
      towns.features.flatMap(({ geometry: { coordinates }, properties: { symbolrank } }, town) => {
        const blocks = blocksOf(symbolrank);
        const [width, height] = block as [number, number];
        const [west, south] = [
          coordinates[0]! - (blocks / 2) * width,
          coordinates[1]! - (blocks / 2) * height,
        ];
        return Array.from({ length: blocks * blocks * 6 }, (_, i) => {
          const [lot, at] = [i % 6, Math.floor(i / 6)];
          const x = (at % blocks) + 0.12 + (lot % 3) * 0.27;
          const y = Math.floor(at / blocks) + (lot < 3 ? 0.14 : 0.58);
          const size = 0.13 + hash(i, town) * 0.09;
          return { x, y, size, isBuilt: hash(town, i) < 0.8 };
        })
          .filter(({ isBuilt }) => isBuilt)
          .map(({ x, y, size }): Feature => ({
            type: 'Feature',
            properties: { class: 'building', type: 'house' },
            geometry: house([west + x * width, south + y * height], [size * width, size * 1.5 * height]),
          }));
      }),
    ),
  { from: 13 },
);

const runways: Position[][] = [
  [
    [-111.172, 45.769],
    [-111.136, 45.786],
  ],
  [
    [-111.128, 44.68],
    [-111.108, 44.7],
  ],
];

export const airfields = layer('aeroway', () =>
  featureCollection(
    runways.flatMap((coordinates): Feature[] => {
      const [[lon, lat], [endLon, endLat]] = coordinates as [[number, number], [number, number]];
      return [
        {
          type: 'Feature',
          properties: { class: 'aeroway', type: 'runway' },
          geometry: { type: 'LineString', coordinates },
        },
        {
          type: 'Feature',
          properties: { class: 'aeroway', type: 'apron' },
          geometry: house([(lon + endLon) / 2 + 0.004, (lat + endLat) / 2 - 0.004], [0.008, 0.003]),
        },
      ];
    }),
  ),
);
