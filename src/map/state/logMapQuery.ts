import { ampli } from '@libs/data-access/ampli';

import type { MapStore } from './createMapStore';

export interface Tapped {
  type: string;
  id: unknown;
  name?: string | null;
}

/** Tells analytics what was tapped, and how near the map was. */
export const logMapQuery = (map: MapStore, { type, id, name }: Tapped) =>
  ampli.mapQuery({
    map_feature_id: String(id ?? ''),
    map_feature_name: name || '',
    map_feature_type: type,
    map_zoom_level: map.getState().zoomLevel,
  });
