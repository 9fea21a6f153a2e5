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
