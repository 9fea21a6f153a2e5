import { miToKm } from '@libs/common/format/conversions';
import type { UnitSystem } from '@libs/common/format/measures';
import { formatNumberWithCommas } from '@libs/common/format/numbers';
import { getCoordinatesFromData, normalizeCoordinates } from '@libs/common/geo/readGeometry';
import { distance } from '@turf/distance';
import type { Geometry, Position } from 'geojson';

type Pair = readonly (number | string)[] | null | undefined;

interface Placed {
  geometry?: Geometry | string | null;
}

export const getPoiCoordinates = (place: Placed | null | undefined, fallback?: Pair) =>
  normalizeCoordinates(getCoordinatesFromData({ geometry: place?.geometry })) ??
  normalizeCoordinates(fallback);

export const parseCoordinates = (geometry: Placed['geometry']) => getPoiCoordinates({ geometry });

/** "1,204.5 mi", as the crow flies. */
export const calculateDistance = (from: Position, to: Position, system?: UnitSystem) => {
  const miles = distance(from, to, { units: 'miles' });
  const isMetric = system === 'metric';
  const shown = Number((isMetric ? miToKm(miles) : miles).toFixed(2));
  return `${formatNumberWithCommas(shown)} ${isMetric ? 'km' : 'mi'}`;
};

const typeKeys: Readonly<Record<string, string>> = {
  'Boat Ramp': 'boatRamp',
  'Fishing Access': 'access',
  'Access Point': 'access',
  Campsite: 'campsite',
  'Camp Site': 'campsite',
  Campground: 'campground',
  Lodging: 'lodging',
  Restroom: 'restroom',
  Parking: 'parking',
  Shop: 'shop',
  'Gear Shop': 'shop',
  'Fly Shop': 'flyShops',
  'Flow Station': 'flowStation',
  Dam: 'dam',
  Pier: 'pier',
  Hazard: 'hazard',
  Rapids: 'rapids',
  'ADA Access': 'accessibility',
  Accessibility: 'accessibility',
  Shuttle: 'shuttle',
};

/** The key of the icon for a kind of place. */
export const getPoiTypeKey = (typeName: string | null | undefined) =>
  typeKeys[typeName ?? ''] ?? 'defaultWaypoint';
