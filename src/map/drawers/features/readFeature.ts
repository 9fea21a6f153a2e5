import { areValidCoordinates, type Coordinates } from '@libs/common/geo/coordinates';
import type { Feature } from 'geojson';

/** Tiles hold whatever their maker put in. What is neither a text nor a number counts as missing. */
export const asText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

export const textOf = (feature: Feature, property: string) => asText(feature.properties?.[property]);

/** Tiles hold lists and records as JSON text. */
export const parseProperty = (value: unknown): unknown => {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return undefined;
  }
};

/** A point's position, or the first one of a line or an area; nothing for a feature that has none. */
export const getFirstCoordinate = (feature: Feature | undefined): Coordinates | undefined => {
  let position: unknown =
    feature?.geometry && 'coordinates' in feature.geometry && feature.geometry.coordinates;
  while (Array.isArray(position) && Array.isArray(position[0])) [position] = position;
  return areValidCoordinates(position) ? position : undefined;
};
