import { latest } from '@maplibre/maplibre-gl-style-spec';

import type { LayerType } from './nodes';

type StyleValues = { paint: Record<string, unknown>; layout: Record<string, unknown> };

const spec = latest as unknown as Record<string, Record<string, unknown> | undefined>;
const kebabCase = (name: string) => name.replaceAll(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
const reported = new Set<string>();

/** `lineColor`, `iconImage`, `fillOpacityTransition` as the paint and layout properties of a style layer. */
export const styleValues = (type: LayerType, style: Record<string, unknown>): StyleValues => {
  const values: StyleValues = { paint: {}, layout: {} };
  for (const [key, value] of Object.entries(style)) {
    if (value === undefined || value === null) continue;
    const name = kebabCase(key);
    if (spec[`layout_${type}`]?.[name]) values.layout[name] = value;
    else if (spec[`paint_${type}`]?.[name.replace(/-transition$/, '')]) values.paint[name] = value;
    else if (!reported.has(`${type} ${key}`)) {
      reported.add(`${type} ${key}`);
      console.warn(`Map: ${type} layers have no "${key}" in the browser.`);
    }
  }
  return values;
};
