import { toFiniteNumber } from '@libs/common/format/numbers';
import { toText } from '@libs/common/format/texts';
import { positionOfPoint } from '@libs/common/geo/readGeometry';
import type { Feature } from 'geojson';

import { toPointFeature } from './toPointFeature';

/** A place as the map selects it. */
export interface PointOfInterest {
  id: number;
  /** Map features have none; who knows it adds it. */
  uuid?: string;
  name?: string;
  description?: string;
  url?: string;
  urlLabel?: string;
  phone?: string;
  address?: string;
  /** A GeoJSON point as text. */
  geometry: string;
  pointOfInterestType?: { id?: number; name?: string };
}

const fromGeoJSON = ({ geometry, properties }: Feature): PointOfInterest => {
  const { id, name, description, url, urlLabel, phone, address } = properties ?? {};
  return {
    id: Number(id),
    name: toText(name),
    description: toText(description),
    url: toText(url),
    urlLabel: toText(urlLabel),
    phone: toText(phone),
    address: toText(address),
    geometry: JSON.stringify(geometry),
    pointOfInterestType: {
      id: properties?.pointOfInterestTypeId,
      name: toText(properties?.pointOfInterestTypeName),
    },
  };
};

const toGeoJSON = ({ geometry, pointOfInterestType, ...place }: Partial<PointOfInterest>) =>
  toPointFeature(
    geometry,
    {
      id: place.id,
      name: place.name,
      description: place.description,
      url: place.url,
      urlLabel: place.urlLabel,
      phone: place.phone,
      address: place.address,
      pointOfInterestTypeId: pointOfInterestType?.id ?? null,
      pointOfInterestTypeName: pointOfInterestType?.name ?? null,
    },
    {
      unreadable: '[PointOfInterest.toGeoJSON] Failed to parse geometry:',
      invalid: '[PointOfInterest.toGeoJSON] Invalid geometry:',
    },
  );

/** As the server has it: with texts for ids, and null for what it doesn't know. */
export interface ServerPlace extends Partial<
  Record<'uuid' | 'name' | 'description' | 'url' | 'phone' | 'address', string | null>
> {
  id?: string | number | null;
  geometry?: unknown;
  pointOfInterestType?: { id?: string | number | null; name?: string | null } | null;
}

const pointAsText = (geometry: unknown) => {
  const coordinates = positionOfPoint(geometry);
  if (coordinates) return JSON.stringify({ type: 'Point', coordinates });
  return typeof geometry === 'string' ? geometry : JSON.stringify(geometry);
};

const fromServer = ({ id, geometry, pointOfInterestType: type, ...texts }: ServerPlace): PointOfInterest => ({
  id: Number(id),
  uuid: texts.uuid ?? undefined,
  name: texts.name ?? undefined,
  description: texts.description ?? undefined,
  url: texts.url ?? undefined,
  phone: texts.phone ?? undefined,
  address: texts.address ?? undefined,
  geometry: pointAsText(geometry),
  pointOfInterestType: { id: toFiniteNumber(type?.id) ?? undefined, name: type?.name ?? undefined },
});

export const PointOfInterest = { fromGeoJSON, fromServer, toGeoJSON };
