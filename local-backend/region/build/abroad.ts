/*
 * Builds rivers, lakes, places and gauges for a few areas outside the main region from short
 * hand-set tables. Each river's rough course becomes a winding line, and each lake's centre and
 * extent an uneven oval. The river lines are also collected as shores, from which the places and
 * gauges are then set, so rivers have to be drawn first. Positions are worked out in the region's
 * kilometre frame, where these areas lie far outside and can have negative coordinates.
 */
import { noise } from '../../raster/noise';
import type { Gauges, Waters } from '../types';
import { type Spot, toLonLat, toSpot } from './frame';
import { lengthOf } from './line';
import { placePlaces, type Shore } from './places';
import { abroad as stops } from './placeTypes';
import { uuid } from './random';
import { lakeFeature, placeFeature, riverFeature } from './records';

interface Area {
  country: string;
  /** Who measures its rivers, and the network of stations. */
  agency: [code: string, network: string];
  /**
   * Points are longitude, then latitude, and are joined in the order given.
   */
  rivers: { name: string; course: [number, number][] }[];
  /**
   * The extents are full widths, not radii.
   */
  lakes: { name: string; centre: [number, number]; kilometres: [east: number, north: number] }[];
}

/**
 * Use a country once only, as the result is keyed by it and a later area would replace an earlier
 * one. The position in this list sets the ids, and with them the gauges' uuids, so a new area
 * belongs at the end.
 */
const areas: Area[] = [
  {
    country: 'CA',
    agency: ['WSC', 'HYDAT'],
    rivers: [
      {
        name: 'Bow River',
        course: [
          [-116.18, 51.42],
          [-115.93, 51.27],
          [-115.57, 51.17],
          [-115.35, 51.09],
          [-115.0, 51.07],
          [-114.7, 51.19],
          [-114.35, 51.17],
          [-114.06, 51.05],
        ],
      },
      {
        name: 'Kananaskis River',
        course: [
          [-115.11, 50.68],
          [-115.14, 50.84],
          [-115.17, 50.95],
          [-115.05, 51.07],
        ],
      },
      {
        name: 'Elbow River',
        course: [
          [-114.95, 50.78],
          [-114.8, 50.91],
          [-114.5, 50.95],
          [-114.06, 51.05],
        ],
      },
    ],
    lakes: [
      { name: 'Lake Minnewanka', centre: [-115.4, 51.25], kilometres: [18, 2] },
      { name: 'Spray Lakes Reservoir', centre: [-115.33, 50.93], kilometres: [2, 16] },
    ],
  },
  {
    country: 'CL',
    agency: ['DGA', 'SNIA'],
    rivers: [
      {
        name: 'Río Futaleufú',
        course: [
          [-71.75, -43.18],
          [-71.86, -43.2],
          [-71.95, -43.31],
          [-72.08, -43.36],
          [-72.25, -43.33],
        ],
      },
      {
        name: 'Río Espolón',
        course: [
          [-72.0, -43.12],
          [-71.93, -43.17],
          [-71.87, -43.2],
        ],
      },
    ],
    lakes: [{ name: 'Lago Espolón', centre: [-72.05, -43.09], kilometres: [9, 3] }],
  },
];

/** More points between the given ones, each a little off the straight line. */
const wind = (course: [number, number][]): Spot[] =>
  course.flatMap((start, i) => {
    const end = course[i + 1];
    // The last point has no stretch after it and is added alone, so 8 given points become 7 * 12 +
    // 1 = 85.
    if (!end) return [toSpot(...start)];
    const [[x, y], [endX, endY]] = [toSpot(...start), toSpot(...end)];
    return Array.from({ length: 12 }, (_, step): Spot => {
      const share = step / 12;
      const [east, south] = [x + (endX - x) * share, y + (endY - y) * share];
      // Given points stay exactly in place, so that rivers sharing one, as the Bow and the Elbow
      // do at their ends, still meet. Between them, a noise value of 1 shifts a point by 0.8 km on
      // that axis.
      const aside = step === 0 ? 0 : 1.6;
      return [east + (noise(east, south) - 0.5) * aside, south + (noise(south, east) - 0.5) * aside];
    });
  });

const oval = (centre: [number, number], [width, height]: [number, number]): Spot[] => {
  const [x, y] = toSpot(...centre);
  const ring = Array.from({ length: 48 }, (_, i): Spot => {
    const angle = (i / 48) * 2 * Math.PI;
    // Noise is read along a circle, so the outline comes back to its start without a jump. The
    // radius is a share of the full extent: noise of 0.4 gives 0.5, which just reaches the stated
    // width.
    const radius = 0.4 + 0.25 * noise(Math.cos(angle) * 3 + x, Math.sin(angle) * 3 + y);
    return [x + Math.cos(angle) * radius * width, y + Math.sin(angle) * radius * height];
  });
  // A GeoJSON ring has to end on its first point.
  return [...ring, ring[0]!];
};

/**
 * Rivers take ids from firstId, lakes from firstId + 500. Areas are 1000 apart, so up to 500 of
 * each fit without a clash.
 */
const drawArea = (
  { country, agency: [agencyCode, network], rivers, lakes }: Area,
  firstId: number,
): Waters => {
  const shores: Shore[] = [];
  const where = { country, states: '' };

  const riverFeatures = rivers.map(({ name, course }, i) => {
    const line = wind(course);
    const river = riverFeature({ id: firstId + i, name, line, order: 5, ...where });
    const { uuid: riverUuid } = river.properties;
    // The shore holds the river's own properties object as its counts, not a copy, so whatever is
    // changed there shows in the river feature too.
    shores.push({ uuid: riverUuid, name, line, types: stops, spacing: 9, counts: river.properties });
    return river;
  });
  const lakeFeatures = lakes.map(({ name, centre, kilometres }, i) => {
    const ring = oval(centre, kilometres);
    // The area below is close to that of an ellipse, π / 4 of width times height: 18 by 2 km gives
    // 28.8.
    const [width, height] = kilometres;
    return lakeFeature({
      id: firstId + 500 + i,
      name,
      ring,
      area: 0.8 * width * height,
      watertype: 'LAKE',
      ...where,
    });
  });
  // One gauge for each river, at the middle point of its line: index 42 of 85. It shares the
  // river's number, as shores and rivers are in the same order.
  const gauges = shores.map(({ uuid: riverUuid, name, line }, i): Gauges['features'][number] => {
    const id = firstId + i;
    const coordinates = toLonLat(line[Math.floor(line.length / 2)]!);
    return {
      type: 'Feature',
      id,
      properties: {
        id,
        uuid: uuid(4, id),
        name: `${name} at kilometre ${Math.round(lengthOf(line) / 2)}`,
        siteId: `${country}${id}`,
        agencyCode,
        network,
        siteTypeCd: 'ST',
        stateCd: '',
        riverUuid,
        country,
      },
      geometry: { type: 'Point', coordinates },
    };
  });

  return {
    rivers: { type: 'FeatureCollection', features: riverFeatures },
    lakes: { type: 'FeatureCollection', features: lakeFeatures },
    places: {
      type: 'FeatureCollection',
      features: placePlaces(shores, undefined, firstId).map((place) => placeFeature({ ...place, country })),
    },
    gauges: { type: 'FeatureCollection', features: gauges },
  };
};

/** By country. */
export const drawAbroad = (): Record<string, Waters> =>
  Object.fromEntries(areas.map((area, i) => [area.country, drawArea(area, 10_001 + i * 1000)]));
