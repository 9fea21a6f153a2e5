import { areValidCoordinates, type Coordinates } from '@libs/common/geo/coordinates';
import { parseGeometry } from '@libs/common/geo/readGeometry';
import type { BodyOfWater } from '@libs/common/records/BodyOfWater';
import type { BodyOfWaterQuery, GetPoisByBodyOfWaterQuery } from '@libs/data-access/generated/graphql';
import { center } from '@turf/center';
import type { Geometry } from 'geojson';

import { normalizeWaterbodyType, parseWaterbodyId } from './waterFacts';

/** A water as far as it is known: what the map says of it, until the server's record has come. */
export type Water = Partial<NonNullable<BodyOfWaterQuery['bodyOfWater']>>;

/** A place in a water's list. */
export type WaterPlace = NonNullable<GetPoisByBodyOfWaterQuery['poisByBodyOfWater']>[number];

/** The map's record in the server's terms. It has 0 for an id that it doesn't know. */
export const toWater = ({
  id,
  uuid,
  name,
  waterType,
  states,
  geometry,
  length,
  areasqkm,
  centerOfWater,
}: BodyOfWater): Water => ({
  id: id ? String(id) : undefined,
  uuid,
  name,
  waterType: waterType as Water['waterType'],
  states,
  geometry,
  length: length?.toString(),
  areasqkm,
  centerOfWater,
});

/** False for what the map says: it can't tell whether there is a text, a shuttle or a permit. */
export const isKnown = (water: Water) => water.resources !== undefined;

const middleOf = (geometry: unknown): unknown => {
  try {
    return center(parseGeometry(geometry) as Geometry).geometry.coordinates;
  } catch {
    return undefined;
  }
};

/** One position for a water; nothing for a water without a shape. */
export const positionOf = ({ centerOfWater, geometry }: Water): Coordinates | undefined =>
  [centerOfWater?.coordinates, middleOf(geometry)].find((position) => areValidCoordinates(position));

/** What analytics hears about a water. */
export const analyticsOf = ({ id, uuid, name, waterType }: Water) => ({
  waterbody_id: String(id ?? ''),
  waterbody_name: name ?? '',
  waterbody_type: normalizeWaterbodyType(waterType),
  waterbody_uuid: uuid ?? '',
});

/** Most of the server's lists of a water want its id as a number. */
export const numericIdOf = ({ id }: Water) => parseWaterbodyId(id) || undefined;
