import type { StyleSpecification } from 'maplibre-gl';

/** Camera-dependent expressions of the vendor's renderer. This one would refuse the whole style for them. */
const unknownOperators = new Set<unknown>(['pitch', 'distance-from-center']);
const unknownProperties = /emissive-strength|occlusion-opacity|^slot$/;
const unknownMembers = new Set(['fog', 'projection', 'lights', 'imports']);

const adapt = (value: unknown): unknown => {
  if (Array.isArray(value)) return unknownOperators.has(value[0]) ? 0 : value.map(adapt);
  if (typeof value !== 'object' || value === null) return value;
  const known = Object.entries(value).filter(([name]) => !unknownProperties.test(name));
  return Object.fromEntries(known.map(([name, member]) => [name, adapt(member)]));
};

/** A style document of the vendor, without what only the vendor's renderer knows. */
export const adaptStyle = (style: StyleSpecification): StyleSpecification => ({
  ...(Object.fromEntries(
    Object.entries(style).filter(([name]) => !unknownMembers.has(name)),
  ) as StyleSpecification),
  layers: style.layers
    .filter(({ type }) => (type as string) !== 'sky')
    .map((layer) => adapt(layer) as (typeof style.layers)[number]),
});
