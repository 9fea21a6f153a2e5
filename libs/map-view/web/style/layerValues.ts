/*
 * Treats paint, layout, filter and zoom range alike, so that a layer can be restyled in place and
 * put back later. `valuesOf` tells what a node wants and `currentValues` what the map has under
 * the same names; `merge` lays one over the other, and `changeValues` writes the difference
 * between two such records.
 */
import type { FilterSpecification, Map } from 'maplibre-gl';

import { isEqual } from '../isEqual';
import type { LayerNode } from './nodes';
import { styleValues } from './styleValues';

/** All that can change about a layer while it stays on the map. */
export type LayerValues = {
  paint: Record<string, unknown>;
  layout: Record<string, unknown>;
  /** `filter` and `zooms` (lowest and highest). */
  layer: Record<string, unknown>;
};
type Part = keyof LayerValues;
const parts: Part[] = ['paint', 'layout', 'layer'];

const read = (map: Map, id: string, part: Part, name: string): unknown => {
  if (part === 'paint') return map.getPaintProperty(id, name);
  if (part === 'layout') return map.getLayoutProperty(id, name);
  const layer = map.getLayer(id);
  // An unset range reads as 0 to 24, the same defaults that `valuesOf` fills in.
  return name === 'filter' ? map.getFilter(id) : [layer?.minzoom ?? 0, layer?.maxzoom ?? 24];
};

const write = (map: Map, id: string, part: Part, name: string, value: unknown) => {
  if (part === 'paint') map.setPaintProperty(id, name, value);
  else if (part === 'layout') map.setLayoutProperty(id, name, value);
  else if (name === 'filter') map.setFilter(id, value as FilterSpecification | undefined);
  else map.setLayerZoomRange(id, ...(value as [number, number]));
};

export const noValues = (): LayerValues => ({ paint: {}, layout: {}, layer: {} });

export const valuesOf = ({ type, existing, style, filter, minZoomLevel, maxZoomLevel }: LayerNode) => {
  // A base layer keeps its own range unless the node gives a zoom. One is enough to set both ends:
  // a lowest zoom of 5 alone gives [5, 24].
  const zoomsGiven = minZoomLevel !== undefined || maxZoomLevel !== undefined;
  return {
    ...styleValues(type, style),
    layer: {
      ...(filter && { filter }),
      ...((zoomsGiven || !existing) && { zooms: [minZoomLevel ?? 0, maxZoomLevel ?? 24] }),
    },
  } satisfies LayerValues;
};

/** `over` where it says something, else `under`. */
export const merge = (under: LayerValues, over: LayerValues): LayerValues => ({
  paint: { ...under.paint, ...over.paint },
  layout: { ...under.layout, ...over.layout },
  layer: { ...under.layer, ...over.layer },
});

/** What the map has now for everything that `values` names. */
export const currentValues = (map: Map, id: string, values: LayerValues): LayerValues => {
  // A property without a value is recorded as undefined, not left out. Its name then still wins in
  // `merge`, and putting it back unsets the property.
  const current = noValues();
  for (const part of parts)
    for (const name of Object.keys(values[part])) current[part][name] = read(map, id, part, name);
  return current;
};

/** Writes only what differs, and returns how much that was. */
export const changeValues = (map: Map, id: string, from: LayerValues, to: LayerValues): number => {
  let writes = 0;
  // Names from both sides, so that one found only in `from` is written as undefined and thereby
  // cleared.
  for (const part of parts)
    for (const name of new Set([...Object.keys(from[part]), ...Object.keys(to[part])])) {
      if (isEqual(from[part][name], to[part][name])) continue;
      write(map, id, part, name, to[part][name]);
      writes += 1;
    }
  return writes;
};
