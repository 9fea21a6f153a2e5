import { toText } from '@libs/common/format/texts';
import { areValidCoordinates, type Coordinates } from '@libs/common/geo/coordinates';
import { center } from '@turf/center';
import type { Feature, Geometry } from 'geojson';

import { PUBLIC_OWNER_KEYWORDS } from './publicOwnerKeywords';

/** What the parcel tiles say. The codes are those of the Land-Based Classification Standards. */
export interface ParcelProperties {
  ogc_fid?: number | string | null;
  owner?: string | null;
  usedesc?: string | null;
  lbcs_ownership?: number;
  lbcs_activity?: number;
  lbcs_function?: number;
}

export interface ParcelSummary {
  id: string;
  owner?: string | null;
  localUse?: string | null;
  classification: 'public' | 'private';
}

/** Which of the map's land layers are on. */
interface ParcelLayers {
  publicLand: boolean;
  privateLand: boolean;
  landOwner: boolean;
}

export const isParcelLayerActive = ({ publicLand, privateLand, landOwner }: ParcelLayers) =>
  publicLand || privateLand || landOwner;

export const isUnknownParcel = (parcel: ParcelProperties) =>
  parcel.lbcs_ownership === undefined &&
  parcel.lbcs_activity === undefined &&
  parcel.lbcs_function === undefined &&
  parcel.owner === undefined;

/** Companies that only sound like a township. */
export const TOWNSHIP_OWNER_EXCEPTIONS = [
  'BUFORD TOWNSHIP FARMS LLC',
  'MONROE TOWNSHIP FARMS LLC',
  'NMJSVG TOWNSHIP FARMS LLC',
];

const publicKeywords = PUBLIC_OWNER_KEYWORDS.map((keyword) => keyword.toUpperCase());

const isPublicOwner = (owner: string) => {
  const name = owner.toUpperCase();
  return (
    ['DIST', 'USA', 'US'].includes(name) ||
    (name.includes('STATE OF') && !name.includes('ESTATE OF')) ||
    (name.includes('TOWNSHIP') && !TOWNSHIP_OWNER_EXCEPTIONS.includes(name)) ||
    publicKeywords.some((keyword) => name.includes(keyword))
  );
};

/** Who owns it decides, by code or else by name; a parcel without an owner goes by its use. */
export const isPublicParcel = (parcel: ParcelProperties) => {
  const { lbcs_ownership: ownership, lbcs_activity: activity, lbcs_function: purpose, owner } = parcel;
  if (ownership !== undefined) return ownership >= 4000 && ownership <= 5100;
  if (owner !== undefined) return isPublicOwner(owner ?? '');
  if (activity !== undefined) return (activity > 7000 && activity < 8000) || activity === 9500;
  return purpose === undefined || [9500, 9510, 9520].includes(purpose);
};

export const isParcelVisibleInLayers = (parcel: ParcelProperties, layers: ParcelLayers) => {
  const { publicLand, privateLand, landOwner } = layers;
  // The owners' names cover every parcel.
  if (landOwner && !publicLand && !privateLand) return true;
  if (isUnknownParcel(parcel)) return publicLand && privateLand;
  return isPublicParcel(parcel) ? publicLand : privateLand;
};

/** The parcels under a finger, as far as the layers show them. Tiles cut parcels, so some come twice. */
export const normalizeParcelsFromFeatures = (features: Feature[], layers: ParcelLayers) => {
  const parcels = new Map<string, ParcelSummary>();
  for (const { id: featureId, properties } of features) {
    const parcel: ParcelProperties = {
      ...properties,
      owner: properties?.owner === null ? null : toText(properties?.owner),
      usedesc: toText(properties?.usedesc),
    };
    const id = String(parcel.ogc_fid ?? featureId ?? '');
    if (!id || parcels.has(id) || !isParcelVisibleInLayers(parcel, layers)) continue;
    const classification = isPublicParcel(parcel) ? 'public' : 'private';
    parcels.set(id, { id, owner: parcel.owner, localUse: parcel.usedesc, classification });
  }
  return [...parcels.values()];
};

export const getParcelChipLabel = ({ owner }: ParcelSummary, index: number) =>
  owner?.trim() || `Parcel ${index + 1}`;

const isFilledList = (value: unknown): value is unknown[] => Array.isArray(value) && value.length > 0;

const isArea = (rings: unknown) =>
  isFilledList(rings) && rings.every((ring) => isFilledList(ring) && ring.every(areValidCoordinates));

const hasValidPolygonCoordinates = (geometry: Geometry) =>
  (geometry.type === 'Polygon' && isArea(geometry.coordinates)) ||
  (geometry.type === 'MultiPolygon' &&
    isFilledList(geometry.coordinates) &&
    geometry.coordinates.every(isArea));

interface ParcelPress {
  features: Feature[];
  coordinates?: { latitude: number; longitude: number };
}

/** Where the drawer of a pressed parcel opens: at the finger, or else in the parcel's middle. */
export const getLocationDrawerCoordinatesFromParcelPress = (press: ParcelPress): Coordinates | undefined => {
  if (press.coordinates) return [press.coordinates.longitude, press.coordinates.latitude];
  const geometry = press.features[0]?.geometry;
  if (geometry?.type === 'Point') return geometry.coordinates as Coordinates;
  if (!geometry || !hasValidPolygonCoordinates(geometry)) return undefined;
  return center(geometry).geometry.coordinates as Coordinates;
};
