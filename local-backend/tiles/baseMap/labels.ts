import { featureCollection, point } from '@turf/helpers';

import { peaks, towns } from '../../region';
import { layer } from '../layer';
import { countryMiddles, stateMiddles } from './outlines';

const abbreviations: Record<string, string> = Object.fromEntries(
  (
    'Alabama AL,Alaska AK,Arizona AZ,Arkansas AR,California CA,Colorado CO,Connecticut CT,Delaware DE,Florida FL,' +
    'Georgia GA,Hawaii HI,Idaho ID,Illinois IL,Indiana IN,Iowa IA,Kansas KS,Kentucky KY,Louisiana LA,Maine ME,' +
    'Maryland MD,Massachusetts MA,Michigan MI,Minnesota MN,Mississippi MS,Missouri MO,Montana MT,Nebraska NE,' +
    'Nevada NV,New Hampshire NH,New Jersey NJ,New Mexico NM,New York NY,North Carolina NC,North Dakota ND,Ohio OH,' +
    'Oklahoma OK,Oregon OR,Pennsylvania PA,Rhode Island RI,South Carolina SC,South Dakota SD,Tennessee TN,Texas TX,' +
    'Utah UT,Vermont VT,Virginia VA,Washington WA,West Virginia WV,Wisconsin WI,Wyoming WY'
  )
    .split(',')
    .map((entry) => [entry.slice(0, -3), entry.slice(-2)]),
);

/** For orientation far out: name, position, rank, and whether it is a state's capital. */
const cities: [name: string, lon: number, lat: number, rank: number, isCapital?: true][] = [
  ['New York', -74.0, 40.71, 3],
  ['Los Angeles', -118.24, 34.05, 3],
  ['Chicago', -87.63, 41.88, 3],
  ['Houston', -95.37, 29.76, 4],
  ['Phoenix', -112.07, 33.45, 5, true],
  ['Denver', -104.99, 39.74, 4, true],
  ['Seattle', -122.33, 47.61, 4],
  ['San Francisco', -122.42, 37.77, 4],
  ['Minneapolis', -93.27, 44.98, 5],
  ['Atlanta', -84.39, 33.75, 4, true],
  ['Miami', -80.19, 25.76, 5],
  ['Boston', -71.06, 42.36, 4, true],
  ['Dallas', -96.8, 32.78, 5],
  ['Kansas City', -94.58, 39.1, 6],
  ['New Orleans', -90.07, 29.95, 6],
  ['Nashville', -86.78, 36.16, 6, true],
  ['Salt Lake City', -111.89, 40.76, 5, true],
  ['Boise', -116.2, 43.62, 6, true],
  ['Portland', -122.68, 45.52, 5],
  ['Spokane', -117.43, 47.66, 7],
  ['Billings', -108.5, 45.78, 6],
  ['Missoula', -113.99, 46.87, 7],
  ['Helena', -112.04, 46.59, 7, true],
  ['Great Falls', -111.3, 47.5, 7],
  ['Idaho Falls', -112.03, 43.49, 8],
  ['Cody', -109.06, 44.53, 9],
  ['Jackson', -110.76, 43.48, 9],
  ['Calgary', -114.07, 51.05, 5],
  ['Vancouver', -123.12, 49.28, 5],
  ['Toronto', -79.38, 43.65, 4],
  ['Winnipeg', -97.14, 49.9, 6],
];

const settlement = (name: string, symbolrank: number, isCapital?: boolean) => ({
  class: 'settlement',
  type: symbolrank < 8 ? 'city' : 'town',
  name,
  name_en: name,
  symbolrank,
  filterrank: 1,
  worldview: 'all',
  text_anchor: 'top',
  ...(isCapital && { capital: 4 }),
});

export const placeLabels = layer('place_label', () =>
  featureCollection([
    ...towns.features.map(({ properties, geometry }) =>
      point(geometry.coordinates, settlement(properties.name, properties.symbolrank)),
    ),
    ...cities.map(([name, lon, lat, rank, isCapital]) =>
      point([lon, lat], settlement(name, rank, isCapital)),
    ),
    ...stateMiddles().map(({ name, middle }) =>
      point(middle, {
        class: 'state',
        type: 'state',
        name,
        name_en: name,
        abbr: abbreviations[name] ?? name,
      }),
    ),
    ...countryMiddles().map(({ name, middle }) =>
      point(middle, { class: 'country', type: 'country', name, name_en: name }),
    ),
  ]),
);

const parks: [name: string, lon: number, lat: number][] = [
  ['Missouri Headwaters State Park', -111.51, 45.92],
  ['Lewis and Clark Caverns State Park', -111.86, 45.82],
  ['Madison Buffalo Jump State Park', -111.47, 45.79],
];

export const pointLabels = layer('poi_label', () =>
  featureCollection([
    ...peaks.features.map(({ properties: { name, height }, geometry }, i) =>
      point(geometry.coordinates, {
        class: 'landmark',
        name,
        name_en: name,
        elevation: height,
        ele: height,
        filterrank: 1,
        sizerank: Math.min(12, 4 + i),
      }),
    ),
    ...parks.map(([name, lon, lat]) =>
      point([lon, lat], { class: 'park_like', name, name_en: name, filterrank: 1, sizerank: 6 }),
    ),
  ]),
);

const landforms: [name: string, lon: number, lat: number, rank: number][] = [
  ['Madison Range', -111.47, 45.17, 0],
  ['Gallatin Range', -110.98, 45.3, 0],
  ['Tobacco Root Mountains', -111.98, 45.56, 0],
  ['Absaroka Range', -110.42, 45.2, 0],
  ['Gravelly Range', -111.87, 44.95, 1],
  ['Bridger Range', -110.95, 45.83, 1],
  ['Ruby Range', -112.35, 45.2, 1],
  ['Madison Valley', -111.68, 45.28, 1],
  ['Paradise Valley', -110.71, 45.32, 1],
  ['Gallatin Valley', -111.22, 45.72, 1],
  ['Big Hole Valley', -112.6, 45.55, 2],
];

export const landformLabels = layer('natural_label', () =>
  featureCollection(
    landforms.map(([name, lon, lat, sizerank]) =>
      point([lon, lat], { class: 'landform', name, name_en: name, sizerank }),
    ),
  ),
);
