import type { Map, VectorTileSource } from 'maplibre-gl';

import { keepTrying } from './keepTrying';

/**
 * Those in view. MapLibre's own refresh counts them as drawn at once, and throws for a picture that isn't there; but a
 * vector tile that counts as loading isn't asked for.
 */
const reloadFailedTiles = (map: Map, sourceId: string) => {
  const tiles = map.style.tileManagers[sourceId];
  const state = tiles?.getSource().type.startsWith('raster') ? 'loading' : 'expired';
  for (const id of tiles?.getIds() ?? [])
    if (tiles!.getTileByID(id)?.state === 'errored') void tiles!._reloadTile(id, state);
};

/**
 * MapLibre asks once where a source's tiles are, and once for each tile in view. If that fails, they would stay empty:
 * the source for good, a tile until the map has left it.
 */
export const retrySources = (map: Map) => {
  const failed = new Set<string>();
  const retry = keepTrying(() => {
    const ids = [...failed];
    failed.clear();
    for (const id of ids) {
      const source = map.getSource<VectorTileSource>(id);
      if (source?.url && !source.tiles) source.setUrl(source.url);
      else reloadFailedTiles(map, id);
    }
  });
  map.on('error', (event) => {
    if (!('sourceId' in event)) return;
    // Many tiles that fail at a time are one failure.
    if (!failed.size) retry.failed();
    failed.add(String(event.sourceId));
  });
  map.on('remove', retry.stop);
};
