import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

import { area } from '@turf/area';
import { centerOfMass } from '@turf/center-of-mass';
import type { Feature, MultiPolygon, Polygon, Position } from 'geojson';
import { feature, mesh } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';

import { collect, layer, type TileLayer } from '../layer';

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

/** All the world with the land cut out. */
const seas = layer('water', () => {
  const land = feature(countries, countries.objects.land);
  const shores = land.features.flatMap(({ geometry }) => {
    const { coordinates } = geometry as MultiPolygon;
    return coordinates.map(([shore]) => shore!);
  });
  const world = [
    [-180, -85],
    [180, -85],
    [180, 85],
    [-180, 85],
    [-180, -85],
  ];
  return collect([
    { type: 'Feature', properties: {}, geometry: { type: 'Polygon', coordinates: [world, ...shores] } },
  ]);
});

const ringArea = (ring: Position[]) =>
  ring.reduce((sum, [x = 0, y = 0], i) => {
    const [nextX = 0, nextY = 0] = ring[(i + 1) % ring.length]!;
    return sum + x * nextY - nextX * y;
  }, 0) / 2;

/** In a tile on land the sea and the hole in it are the same square: nothing is left of it. */
export const ocean: TileLayer = {
  ...seas,
  tile: (z, x, y) =>
    seas.tile(z, x, y).filter((part) => {
      const rings = part.geometry as Position[][];
      return Math.abs(rings.reduce((sum, ring) => sum + ringArea(ring), 0)) > 1;
    }),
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
