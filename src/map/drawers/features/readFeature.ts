import type { Feature } from 'geojson';

/** Tiles hold whatever their maker put in. What is neither a text nor a number counts as missing. */
export const asText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

export const textOf = (feature: Feature, property: string) => asText(feature.properties?.[property]);
