import type { Map } from 'maplibre-gl';

import { seedPack } from './offline/offlineManager';
import type { StyleSync, SyncCounters } from './style/StyleSync';

declare global {
  /** Present when `configureMap({ exposeMap: true })` says so. */
  interface Window {
    __map?: Map;
    __mapSync?: SyncCounters;
    __mapPacks?: { seed: typeof seedPack };
  }
}

export const exposeMap = (map: Map, { counters }: StyleSync) => {
  window.__map = map;
  window.__mapSync = counters;
  window.__mapPacks = { seed: seedPack };
};
