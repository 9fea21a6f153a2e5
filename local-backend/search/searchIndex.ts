import { distance } from '@turf/distance';
import type { Position } from 'geojson';

import { grid } from '../region';
import type { SearchRecord } from './records';

/** What a query may carry, under the service's own names. */
export interface SearchQuery {
  indexName: string;
  query?: string;
  page?: number;
  hitsPerPage?: number;
  /** Latitude, a comma and longitude. */
  aroundLatLng?: string;
  aroundLatLngViaIP?: boolean;
  /** In metres, or "all". */
  aroundRadius?: number | 'all';
  getRankingInfo?: boolean;
  /** Only `country:US` and the like. */
  filters?: string;
}

const { w, e, s, n } = grid.box;
const home: Position = [(w + e) / 2, (s + n) / 2];

const words = (text: string) => text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];

/** How well a record fits the words: 2 by its name, 1 by its description, 0 not at all. */
const fit = ({ hit }: SearchRecord, wanted: string[]) => {
  const fits = (text: string) => wanted.every((word) => words(text).some((each) => each.startsWith(word)));
  if (typeof hit.name === 'string' && fits(hit.name)) return 2;
  return fits(Object.values(hit).join(' ')) ? 1 : 0;
};

const centre = ({ aroundLatLng }: SearchQuery): Position => {
  const [latitude, longitude] = aroundLatLng?.split(',').map(Number) ?? [];
  return Number.isFinite(latitude) && Number.isFinite(longitude) ? [longitude!, latitude!] : home;
};

/** One page of an index in the service's form: best fit first, then the nearest. */
export const searchIndex = (records: SearchRecord[], query: SearchQuery) => {
  const { query: text = '', page = 0, hitsPerPage = 20, aroundRadius = 'all' } = query;
  const country = /\bcountry:"?(\w+)/.exec(query.filters ?? '')?.[1];
  const from = centre(query);
  const wanted = words(text);
  const found = records
    .filter((record) => !country || record.country === country)
    .map((record) => ({
      hit: record.hit,
      fit: fit(record, wanted),
      distance: Math.round(
        Math.min(...record.places.map((place) => distance(from, place, { units: 'meters' }))),
      ),
    }))
    .filter((each) => each.fit > 0 && (aroundRadius === 'all' || each.distance <= aroundRadius))
    .toSorted((a, b) => b.fit - a.fit || a.distance - b.distance);

  return {
    index: query.indexName,
    query: text,
    params: '',
    page,
    hitsPerPage,
    nbHits: found.length,
    nbPages: Math.ceil(found.length / hitsPerPage),
    processingTimeMS: 1,
    hits: found
      .slice(page * hitsPerPage, (page + 1) * hitsPerPage)
      .map(({ hit, distance: metres }) =>
        query.getRankingInfo ? { ...hit, _rankingInfo: { matchedGeoLocation: { distance: metres } } } : hit,
      ),
  };
};
