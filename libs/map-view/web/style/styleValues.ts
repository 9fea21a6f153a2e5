import type { LayerType } from './nodes';
import propertyNames from './propertyNames.json';

type StyleValues = { paint: Record<string, unknown>; layout: Record<string, unknown> };

/** MapLibre's own list is 150 KB. A test keeps this extract up to date: `npx vitest libs/map-view -u`. */
const known: Record<string, string[] | undefined> = propertyNames;
const kebabCase = (name: string) => name.replaceAll(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
const reported = new Set<string>();

/** `lineColor`, `iconImage`, `fillOpacityTransition` as the paint and layout properties of a style layer. */
export const styleValues = (type: LayerType, style: Record<string, unknown>): StyleValues => {
  const values: StyleValues = { paint: {}, layout: {} };
  for (const [key, value] of Object.entries(style)) {
    if (value === undefined || value === null) continue;
    const name = kebabCase(key);
    if (known[`layout_${type}`]?.includes(name)) values.layout[name] = value;
    else if (known[`paint_${type}`]?.includes(name.replace(/-transition$/, ''))) values.paint[name] = value;
    else if (!reported.has(`${type} ${key}`)) {
      reported.add(`${type} ${key}`);
      console.warn(`Map: ${type} layers have no "${key}" in the browser.`);
    }
  }
  return values;
};
