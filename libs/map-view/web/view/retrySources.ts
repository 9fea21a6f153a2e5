import type { Map, VectorTileSource } from 'maplibre-gl';

import { keepTrying } from './keepTrying';

/** MapLibre asks once where a source's tiles are. If that fails, the source would stay empty for good. */
export const retrySources = (map: Map) => {
  const failed = new Set<string>();
  const retry = keepTrying(() => {
    for (const id of failed) {
      const source = map.getSource<VectorTileSource>(id);
      if (source?.url && !source.tiles) source.setUrl(source.url);
    }
    failed.clear();
  });
  map.on('error', (event) => {
    if (!('sourceId' in event) || 'tile' in event) return;
    failed.add(String(event.sourceId));
    retry.failed();
  });
  map.on('remove', retry.stop);
};
