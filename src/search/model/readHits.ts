import { areValidCoordinates, type Coordinates } from '@libs/common/geo/coordinates';
import { geoDistance } from '@libs/common/geo/distances';
import { parseGeometry } from '@libs/common/geo/readGeometry';

import type { LatLng } from './coordinateInput';
import type { CenterPoint, IndexHit, PlacedHit, WaterSearchItem } from './records';

const MOST_HITS = 20;
const METRES_PER_MILE = 1609.34;

/** Of several centres the first one counts. Null for what can't be read. */
export const parseCenterPoint = (centerPoint: unknown): CenterPoint | null => {
  const geometry = parseGeometry(centerPoint || '{}');
  if (!geometry || typeof geometry !== 'object') return null;
  const { type, coordinates } = geometry as { type?: string; coordinates?: unknown[] };
  if (type !== 'MultiPoint') return geometry;
  const first = coordinates?.[0];
  return areValidCoordinates(first) ? { type: 'Point', coordinates: first } : { type: 'Point' };
};

/** The best hits, each with its centre as a point. */
export const placeHits = (hits: IndexHit[]): PlacedHit[] =>
  hits.slice(0, MOST_HITS).map((hit) => ({ ...hit, centerPoint: parseCenterPoint(hit.centerPoint) }));

const milesTo = ({ distance, _rankingInfo: ranking }: Pick<IndexHit, 'distance' | '_rankingInfo'>) => {
  const metres = ranking?.matchedGeoLocation?.distance ?? ranking?.distance;
  return distance ?? (metres === undefined ? null : metres / METRES_PER_MILE);
};

/** The best hits as entries of a result list, each with its miles from where the search was centred. */
export const hitsToItems = (hits: IndexHit[]): WaterSearchItem[] =>
  placeHits(hits).map(({ _rankingInfo, ...hit }) => ({
    ...hit,
    // The map has nowhere to go for one without a centre.
    centerPoint: areValidCoordinates(hit.centerPoint?.coordinates) ? hit.centerPoint : null,
    distance: milesTo({ ...hit, _rankingInfo }),
  }));

/** How near a river comes only the service can tell, and a town is no spot. */
const spots = ['LAKE', 'POI', 'FLOW'];

/** Counts the miles anew, from here: a river then shows its length. */
export const milesFrom = <Item extends WaterSearchItem>(here: Coordinates | null, items: Item[]): Item[] =>
  items.map((item) => {
    const place = spots.includes(item.type ?? '') && item.centerPoint?.coordinates;
    return { ...item, distance: here && areValidCoordinates(place) ? geoDistance(here, place) : null };
  });

/** So far from the middle of the map the user counts as elsewhere. */
const ELSEWHERE_MILES = 1;

/**
 * "3 miles away" is read as from the reader. A search around the middle of the map counts from there, so for a user who
 * is elsewhere it is worked out anew.
 */
export const milesFromUser = (
  items: WaterSearchItem[],
  user: Coordinates | null,
  centre: LatLng | null,
): WaterSearchItem[] => {
  if (!user || !centre || geoDistance(user, [centre.longitude, centre.latitude]) < ELSEWHERE_MILES)
    return items;
  return milesFrom(user, items);
};

export const canBeChosen = ({ centerPoint }: Pick<WaterSearchItem, 'centerPoint'>) => centerPoint !== null;

/** Only these rivers have the lines that a reel is made of. */
export const isReelRiver = ({ type, subTypeName }: WaterSearchItem) =>
  type === 'RIVER' && subTypeName === 'hydrology';
