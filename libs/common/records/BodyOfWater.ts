import { toText } from '@libs/common/format/texts';
import { parseGeometry } from '@libs/common/geo/readGeometry';
import type { Feature, Geometry, Point } from 'geojson';

/** A water as the map selects it. The server's record of this name has more to say, under the same id and uuid. */
export interface BodyOfWater {
  id: number;
  uuid?: string;
  name: string;
  /** GeoJSON as text. */
  geometry: string;
  /** "RIVER", "STILL_WATER", or what a lake's tile says. */
  waterType?: string;
  flowDirectionCoords?: unknown;
  states: string[];
  imagesV2: unknown;
  /** As the tile has it; layers put miles in its place. */
  length?: string | number;
  areasqkm?: number | null;
  country?: string;
  centerOfWater?: Point;
}

const parseList = (text: unknown): unknown[] | undefined => {
  try {
    const list: unknown = JSON.parse(String(text));
    return Array.isArray(list) ? list : undefined;
  } catch {
    return undefined;
  }
};

/** "{first,second}", the way in which lakes list their pictures. */
const readBraces = (text: string) => /\{([^}]+)\}/.exec(text)?.[1]?.split(',') ?? [];

/** What the tiles of rivers and lakes have in common. */
const readWater = ({ geometry, properties }: Feature) => ({
  id: Number(properties?.id || 0),
  name: toText(properties?.name || properties?.gnis_name) ?? '',
  geometry: JSON.stringify(geometry),
  flowDirectionCoords: properties?.flowDirectionCoords,
  length: properties?.len || properties?.length,
  country: toText(properties?.country) || undefined,
});

/** Rivers, and routes and points that stand for one. */
const fromGeoJSON = (feature: Feature): BodyOfWater => {
  const { waterType, river_id, uuid, states, images, thumbnailImages } = feature.properties ?? {};
  return {
    ...readWater(feature),
    waterType: toText(waterType) || 'RIVER',
    uuid: toText(river_id || uuid),
    states: states ? (parseList(states)?.map(String) ?? String(states).split(',')) : [],
    imagesV2: parseList(images || thumbnailImages) ?? [],
  };
};

const fromGeoJSONStillWaters = (feature: Feature): BodyOfWater => {
  const { watertype, uuid, states, images, thumbnailImages, areasqkm } = feature.properties ?? {};
  return {
    ...readWater(feature),
    waterType: toText(watertype),
    uuid: toText(uuid),
    states: states ? String(states).split(',') : [],
    imagesV2: images || readBraces(toText(thumbnailImages) ?? ''),
    areasqkm: areasqkm || null,
  };
};

/** Takes the server's record, too. Null when there is no water or no shape to show. */
const toGeoJSON = (record?: Partial<Record<keyof BodyOfWater, unknown>> | null): Feature | null => {
  if (record?.id === undefined || record.id === null) return null;
  const geometry = parseGeometry(record.geometry) as Partial<Geometry & Point> | null | undefined;
  if (!geometry?.type || !geometry.coordinates) return null;
  return {
    type: 'Feature',
    geometry: geometry as Geometry,
    properties: {
      id: Number(record.id),
      name: record.name ?? '',
      waterType: record.waterType ?? null,
      flowDirectionCoords: record.flowDirectionCoords ?? null,
      imagesV2: record.imagesV2 ?? null,
      length: record.length ?? null,
      uuid: record.uuid ?? null,
    },
  };
};

export const BodyOfWater = { fromGeoJSON, fromGeoJSONStillWaters, toGeoJSON };
