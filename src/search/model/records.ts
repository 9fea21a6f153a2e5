import type { Coordinates } from '@libs/common/geo/coordinates';

type States = string | string[];

/** One record of the hosted index of waters, places and gauges. */
export interface IndexHit {
  objectID: string;
  /** In the app's own data. Each kind counts for itself. */
  id: number | string;
  uuid?: string;
  waterId?: number | string;
  name: string;
  /** "RIVER", "LAKE", "POI" or "FLOW". */
  type: string;
  subTypeId?: number;
  /** The kind of a place. Of a river, "hydrology" says that a reel can be made of it. */
  subTypeName?: string;
  /** A GeoJSON Point or MultiPoint as text. */
  centerPoint?: string;
  state?: States;
  states?: States;
  /** In miles, like `distance`. */
  length?: number | string;
  distance?: number;
  description?: string;
  address?: string;
  /** In metres from where the search was centred. */
  _rankingInfo?: { distance?: number; matchedGeoLocation?: { distance?: number } };
}

export interface CenterPoint {
  type?: string;
  coordinates?: Coordinates | number[];
}

/** A hit whose centre has been read. That is null where it made no sense: such a hit can't be chosen. */
export type PlacedHit = Omit<IndexHit, 'centerPoint'> & { centerPoint: CenterPoint | null };

/** An entry of a result list: a hit, a town ("mapboxLocation") or a typed pair ("coordinates"). */
export interface WaterSearchItem {
  objectID?: string;
  id?: number | string;
  uuid?: string;
  waterId?: number | string | null;
  name?: string;
  type?: string;
  /** In place of the one that a row would build. */
  subtitle?: string;
  centerPoint?: CenterPoint | null;
  subTypeId?: number;
  subTypeName?: string;
  state?: States | null;
  states?: States | null;
  length?: number | string | null;
  distance?: number | null;
  description?: string;
  address?: string;
  /** What was typed for a pair of coordinates. */
  rawCoordinateInput?: string;
}

/** What is kept of a chosen result. Older versions of the app may have stored other shapes. */
export type RecentSearchResult = Omit<WaterSearchItem, 'objectID' | 'subtitle' | 'rawCoordinateInput'>;

/** A town, district or region, as the map vendor's geocoding tells it. */
export interface GeocodedPlace {
  place_name: string;
  center: Coordinates;
}
