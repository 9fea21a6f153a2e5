import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

import { area } from '@turf/area';
import { centerOfMass } from '@turf/center-of-mass';
import type { Feature, MultiPolygon, Polygon, Position } from 'geojson';
import { feature, mesh } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';

import { collect, layer, type TileFeatures, type TileLayer } from '../layer';

type Named = GeometryCollection<{ name: string }>;
type Atlas<Name extends string> = Topology<Record<Name, Named>>;

const { resolve } = createRequire(import.meta.url);
const read = <T>(file: string): T => JSON.parse(readFileSync(resolve(file), 'utf8'));

const states = read<Atlas<'states'>>('us-atlas/states-10m.json');
const countries = read<Atlas<'countries' | 'land'>>('world-atlas/countries-50m.json');

/** Borders between two areas; coasts are none. */
export const borders = layer('admin', () =>
  collect([
    {
      type: 'Feature',
      properties: { admin_level: 0 },
      geometry: mesh(countries, countries.objects.countries, (a, b) => a !== b),
    },
    {
      type: 'Feature',
      properties: { admin_level: 1 },
      geometry: mesh(states, states.objects.states, (a, b) => a !== b),
    },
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
    collect(
      feature(countries, countries.objects.land).features.map((each) => {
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

const largestPart = (shape: Feature<Polygon | MultiPolygon>): Polygon => {
  if (shape.geometry.type === 'Polygon') return shape.geometry;
  const parts = shape.geometry.coordinates.map((coordinates): Polygon => ({ type: 'Polygon', coordinates }));
  return parts.toSorted((a, b) => area(b) - area(a))[0]!;
};

const middles = (atlas: Topology, objects: Named) =>
  feature(atlas, objects).features.map((each) => ({
    name: each.properties.name,
    middle: centerOfMass(largestPart(each as Feature<Polygon | MultiPolygon>)).geometry.coordinates,
  }));

export const stateMiddles = () => middles(states, states.objects.states);
export const countryMiddles = () => middles(countries, countries.objects.countries);
