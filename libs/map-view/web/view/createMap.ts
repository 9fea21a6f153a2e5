import { Map, type VectorTileSource } from 'maplibre-gl';

import { offlineAddress } from '../offline/offlineAddress';
import { mapSettings } from '../settings';
import { resolveAddress } from './resolveAddress';
import { retryStyle } from './retryStyle';
import { skipUnseenDrawing } from './skipUnseenDrawing';

/** MapLibre asks once where a source's tiles are. If that fails, the source would stay empty for good. */
const retrySources = (map: Map) => {
  const failed = new Set<string>();
  const retry = retryStyle(() => {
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

/** A map without a style: that comes with the first effect, as every later one does. */
export const createMap = (container: HTMLElement) => {
  const map = new Map({
    container,
    transformRequest: (address) => ({ url: offlineAddress(resolveAddress(address)) }),
    attributionControl: false,
    fadeDuration: mapSettings().fadeDuration,
    maxPitch: 85,
  });
  skipUnseenDrawing(map);
  retrySources(map);
  return map;
};
