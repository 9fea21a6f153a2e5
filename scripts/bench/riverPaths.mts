// What a leg along the rivers costs: npx tsx scripts/bench/riverPaths.mts
// With --jitless it comes closer to a phone, whose engine doesn't compile what it runs often.
// After `npm install --no-save geojson-path-finder` it measures that general path finder as well.
import type { Feature, Position } from 'geojson';

import { LinestringPathFinder } from '../../libs/common/geo/LinestringPathFinder';
import { columnAt, latitudeAt, longitudeAt, rowAt } from '../../local-backend/raster/mercator';
import { rivers } from '../../local-backend/region';
import { waterLayers } from '../../local-backend/tiles/waters';

type Search = (
  features: Feature[],
  start: Position,
  end: Position,
  metersPerPixel?: number,
) => number | undefined;

const ours: Search = (features, start, end, metersPerPixel) => {
  const finder = new LinestringPathFinder(features, start, end, metersPerPixel);
  const { success, distance } = finder.findShortestPath(start, end);
  return success ? distance : undefined;
};

const linesOf = ({ geometry }: Feature): Position[][] => {
  if (geometry.type === 'MultiLineString') return geometry.coordinates;
  return geometry.type === 'LineString' ? [geometry.coordinates] : [];
};

const point = (coordinates: Position) => ({ type: 'Feature', geometry: { type: 'Point', coordinates } });
const packageName: string = 'geojson-path-finder';
const general: Search | undefined = await import(packageName).then(
  ({ default: module }) =>
    (features, start, end) => {
      const lines = features
        .flatMap(linesOf)
        .map((coordinates) => ({ type: 'Feature', geometry: { type: 'LineString', coordinates } }));
      const PathFinder = module.default ?? module;
      const finder = new PathFinder({ type: 'FeatureCollection', features: lines }, { tolerance: 1e-6 });
      return finder.findPath(point(start), point(end))?.weight / 1.609344 || undefined;
    },
  () => undefined,
);

/** The quickest of some runs: other work on the machine only ever adds. */
const measure = (search: Search | undefined, ...input: Parameters<Search>) => {
  if (!search) return 'not installed';
  let [least, miles]: [number, number | undefined] = [Infinity, 0];
  for (let run = 0; run < 20; run += 1) {
    const begin = performance.now();
    miles = search(...input);
    least = Math.min(least, performance.now() - begin);
  }
  return `${least.toFixed(1)} ms, ${miles === undefined ? 'no path' : `${miles.toFixed(2)} miles`}`;
};

const table: Record<string, object> = {};
const compare = (name: string, ...input: Parameters<Search>) => {
  const lines = input[0].flatMap(linesOf);
  table[name] = {
    lines: lines.length,
    vertices: lines.flat().length,
    ours: measure(ours, ...input),
    general: measure(general, ...input),
  };
};

/** The rivers as a phone's map answers them: tile by tile, with what overlaps. */
const onScreen = (zoom: number, [longitude = 0, latitude = 0]: Position) => {
  const [x, y] = [columnAt(zoom, longitude), rowAt(zoom, latitude)];
  const [halfWidth, halfHeight] = [390 / 512 / 2, 844 / 512 / 2];
  const features: Feature[] = [];
  for (let column = Math.floor(x - halfWidth); column <= x + halfWidth; column += 1)
    for (let row = Math.floor(y - halfHeight); row <= y + halfHeight; row += 1)
      for (const { geometry } of waterLayers.rivers.tile(zoom, column, row)) {
        const coordinates = (geometry as [number, number][][]).map((line) =>
          line.map(([right, down]) => [
            longitudeAt(zoom, column + right / 4096),
            latitudeAt(zoom, row + down / 4096),
          ]),
        );
        features.push({
          type: 'Feature',
          properties: {},
          geometry: { type: 'MultiLineString', coordinates },
        });
      }
  return features;
};

const longest = rivers.features
  .map(({ geometry }) => geometry.coordinates)
  .toSorted((a, b) => b.length - a.length)[0]!;

for (const zoom of [7, 8, 9, 10, 12]) {
  const middle = Math.floor(longest.length / 2);
  const reach = Math.round(200 / 2 ** (zoom - 7));
  const [start, end] = [longest[middle - reach]!, longest[middle + reach]!];
  compare(`phone's screen at zoom ${zoom}`, onScreen(zoom, longest[middle]!), start, end, 55_000 / 2 ** zoom);
}

/** Short pieces end to end, and further east the same again for as many as it takes. */
const pieces = [0, 10].flatMap((east) =>
  rivers.features.flatMap(({ geometry: { coordinates } }) =>
    Array.from({ length: Math.ceil((coordinates.length - 1) / 20) }, (_, index): Feature => {
      const piece = coordinates.slice(index * 20, index * 20 + 21).map(([x = 0, y = 0]) => [x + east, y]);
      return { type: 'Feature', properties: {}, geometry: { type: 'LineString', coordinates: piece } };
    }),
  ),
);
const [start, end] = [
  rivers.features[0]!.geometry.coordinates[0]!,
  rivers.features[0]!.geometry.coordinates.at(-1)!,
];
for (const count of [500, 1000, 2000, 4000])
  compare(`${count} short lines`, pieces.slice(0, count), start, end);
compare('the whole region', rivers.features, start, end);

console.table(table);
