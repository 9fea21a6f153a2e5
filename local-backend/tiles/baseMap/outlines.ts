import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

import { area } from '@turf/area';
import { centerOfMass } from '@turf/center-of-mass';
import { feature, featureCollection } from '@turf/helpers';
import type { FeatureCollection, MultiPolygon, Polygon, Position } from 'geojson';
import { feature as featuresOf, mesh } from 'topojson-client';

import { layer, type TileFeatures, type TileLayer } from '../layer';

type Atlas = Parameters<typeof mesh>[0];

const { resolve } = createRequire(import.meta.url);
const read = (file: string): Atlas => JSON.parse(readFileSync(resolve(file), 'utf8'));

const states = read('us-atlas/states-10m.json');
const countries = read('world-atlas/countries-50m.json');

const areasOf = (atlas: Atlas, map: string) =>
  featuresOf(atlas, atlas.objects[map]!) as FeatureCollection<Polygon | MultiPolygon, { name: string }>;

/** Lines between two areas; coasts are none. */
const bordersOf = (atlas: Atlas, map: string) =>
  mesh(atlas, atlas.objects[map] as Parameters<typeof mesh>[1], (one, other) => one !== other);

export const borders = layer('admin', () =>
  featureCollection([
    feature(bordersOf(countries, 'countries'), { admin_level: 0 }),
    feature(bordersOf(states, 'states'), { admin_level: 1 }),
  ]),
);

/** The atlas is made for a globe: shores that cross the date line, or go around the pole, must lie flat here. */
const flattened = (shore: Position[]): Position[] => {
  let turn = 0;
  const flat = shore.map(([x = 0, y = 0], i) => {
    const step = x - (shore[i - 1]?.[0] ?? x);
    if (Math.abs(step) > 180) turn -= Math.sign(step) * 360;
    return [x + turn, y];
  });
  if (turn === 0) return flat;
  return [...flat, [flat.at(-1)![0]!, -90], [flat[0]![0]!, -90], flat[0]!];
};

const land = layer(
  'water',
  () =>
    featureCollection(
      areasOf(countries, 'land').features.map((each) => {
        const { coordinates } = each.geometry as MultiPolygon;
        const shores = coordinates.map((rings) => rings.map(flattened));
        return { ...each, geometry: { type: 'MultiPolygon', coordinates: shores } };
      }),
    ),
  { buffer: 64 },
);

const ringArea = (ring: Position[]) =>
  ring.reduce((sum, [x = 0, y = 0], i) => {
    const [nextX = 0, nextY = 0] = ring[(i + 1) % ring.length]!;
    return sum + x * nextY - nextX * y;
  }, 0) / 2;

/** Reaches further out than the land in it, whose cut edges would else lie on the sea's own. */
const sea: Position[] = [
  [-256, -256],
  [4352, -256],
  [4352, 4352],
  [-256, 4352],
  [-256, -256],
];

/** A tile full of water with the land cut out. Rings that run as the sea's do are water, the others holes. */
export const ocean: TileLayer = {
  name: land.name,
  features: () => [],
  tile(z, x, y) {
    const rings = land.tile(z, x, y).flatMap(({ geometry }) => geometry as Position[][]);
    const turned = rings.map((ring) => ring.toReversed());
    const isHole = (ring: Position[]) => ringArea(ring) < 0;
    const isAllLand = turned.length === 1 && ringArea(turned[0]!) <= -((4096 + 2 * 64) ** 2);
    if (isAllLand) return [];
    const geometry = [sea, ...turned.filter(isHole), ...turned.filter((ring) => !isHole(ring))];
    return [{ type: 3, geometry, tags: {} }] as TileFeatures;
  },
};

const largestPart = (shape: Polygon | MultiPolygon): Polygon => {
  if (shape.type === 'Polygon') return shape;
  const parts = shape.coordinates.map((coordinates): Polygon => ({ type: 'Polygon', coordinates }));
  return parts.toSorted((a, b) => area(b) - area(a))[0]!;
};

const middles = (atlas: Atlas, map: string) =>
  areasOf(atlas, map).features.map(({ properties: { name }, geometry }) => ({
    name,
    middle: centerOfMass(largestPart(geometry)).geometry.coordinates,
  }));

export const stateMiddles = () => middles(states, 'states');
export const countryMiddles = () => middles(countries, 'countries');
