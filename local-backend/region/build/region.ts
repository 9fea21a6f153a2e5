/*
 * Runs the whole build in one pass: terrain, drainage, rivers, lakes, and then all that depends on
 * them. Two things are shared and changed on the way. The heights are levelled in place where
 * lakes lie, and the counters on river and lake features go up while places are put along them.
 * The order of the steps therefore matters more than the calls let on.
 */
import type { Cover, Depths, Grid, Peaks, Roads, Shades, Towns, Waters } from '../types';
import { drawAbroad } from './abroad';
import { drain } from './drainage';
import { cellAt, grid, nx, type Spot, toLonLat } from './frame';
import { placeGauges } from './gauges';
import { findCover, findPeaks, findShades } from './ground';
import { floodLakes } from './lakes';
import { placePlaces, type Shore } from './places';
import { alongRivers, aroundLakes } from './placeTypes';
import { gaugeFeature, lakeFeature, placeFeature, riverFeature } from './records';
import { findRivers } from './rivers';
import { buildRoads } from './roads';
import { stateAt } from './states';
import { makeTerrain } from './terrain';
import { towns } from './towns';

interface Region extends Waters {
  /** Waters outside the United States, by country. */
  abroad: Record<string, Waters>;
  depths: Depths;
  towns: Towns;
  roads: Roads;
  peaks: Peaks;
  cover: Cover;
  shades: Shades;
  grid: Grid;
  /** Metres above the sea at each point of the grid. */
  heights: Float32Array;
}

const collect = <F>(features: F[]) => ({ type: 'FeatureCollection' as const, features });

/**
 * Looks at every eighth point, starting with the first, so a line of 20 points is tested at 0, 8
 * and 16. A state touched only between samples is left out; the codes keep the order in which the
 * line meets them.
 */
const statesAlong = (line: Spot[]) => {
  const samples = line.filter((_, i) => i % 8 === 0);
  return [...new Set(samples.map((spot) => stateAt(toLonLat(spot)).code))].join(',');
};

/**
 * The south-west of Montana, made by code. The main rivers run about where they do in the world; the mountains
 * between them, the creeks that run down from these, and all that lies along the water are invented.
 */
export const makeRegion = (): Region => {
  const terrain = makeTerrain();
  const drainage = drain(terrain.heights, nx);
  // The waters that get gauges. They are a part of the shores, since a flow above 12,000 is also
  // above 6000.
  const rivers: Shore[] = [];
  const shores: Shore[] = [];

  const foundRivers = findRivers(terrain, drainage);
  const riverFeatures = foundRivers.map(({ name, line, flow, isMain }, i) => {
    // A flow of 900 gives 1 + floor(1 / 1.4) = 1, and 6300 gives 1 + floor(3 / 1.4) = 3; 7 is the
    // cap.
    const order = Math.min(7, 1 + Math.floor(Math.log2(flow / 900 + 1) / 1.4));
    const river = riverFeature({ id: i + 1, name, line, order, states: statesAlong(line) });
    const { uuid } = river.properties;
    // The counts are the feature's own properties, not a copy, so placePlaces writes its totals
    // straight into the finished river.
    const shore = { uuid, name, line, types: alongRivers, spacing: isMain ? 3 : 6, counts: river.properties };
    if (isMain || flow > 6000) shores.push(shore);
    if (isMain || flow > 12_000) rivers.push(shore);
    return river;
  });

  // Writes the water levels into terrain.heights. Rivers are traced before this, from drainage of
  // the unflooded ground; roads and the returned heights come after and see flat lakes.
  const foundLakes = floodLakes(terrain.heights, drainage);
  const isInLake = (spot: Spot) => foundLakes.some(({ covers }) => covers.has(cellAt(spot)));
  const lakeFeatures = foundLakes.map(({ name, ring, squareKilometres: area, watertype }, i) => {
    // River ids count up from 1, so the two ranges stay apart up to 5000 rivers.
    const lake = lakeFeature({ id: 5001 + i, name, ring, area, watertype, states: statesAlong(ring) });
    const { uuid } = lake.properties;
    // Larger lakes get places further apart: 9 square kilometres give 3 km, and anything below 1
    // gives 1 km.
    const spacing = Math.max(1, area ** 0.5);
    shores.push({ uuid, name, line: ring, types: aroundLakes, spacing, counts: lake.properties });
    return lake;
  });

  // The river and lake collections hold the same feature objects that placePlaces still counts on,
  // so their totals are complete once this whole object is built.
  return {
    rivers: collect(riverFeatures),
    lakes: collect(lakeFeatures),
    places: collect(placePlaces(shores, isInLake).map(placeFeature)),
    gauges: collect(placeGauges(rivers, isInLake).map(gaugeFeature)),
    abroad: drawAbroad(),
    depths: collect(
      foundLakes.flatMap(({ depths }, i) =>
        depths.map(({ feet, polygons }) => ({
          type: 'Feature',
          properties: { lakeUuid: lakeFeatures[i]!.properties.uuid, feet },
          geometry: {
            type: 'MultiPolygon',
            coordinates: polygons.map((rings) => rings.map((ring) => ring.map(toLonLat))),
          },
        })),
      ),
    ),
    roads: buildRoads(terrain, drainage, foundRivers, foundLakes),
    towns: collect(
      towns.map(({ lon, lat, ...properties }) => ({
        type: 'Feature',
        properties,
        geometry: { type: 'Point', coordinates: [lon, lat] },
      })),
    ),
    peaks: findPeaks(terrain),
    cover: findCover(terrain),
    shades: findShades(terrain),
    grid,
    heights: terrain.heights,
  };
};
