import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { parseGeometry } from '@libs/common/geo/readGeometry';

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

export const canBeChosen = ({ centerPoint }: Pick<WaterSearchItem, 'centerPoint'>) => centerPoint !== null;

/** Only these rivers have the lines that a reel is made of. */
export const isReelRiver = ({ type, subTypeName }: WaterSearchItem) =>
  type === 'RIVER' && subTypeName === 'hydrology';
