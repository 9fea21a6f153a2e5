import { Map } from 'maplibre-gl';

import { offlineAddress } from '../offline/offlineAddress';
import { mapSettings } from '../settings';
import { resolveAddress } from './resolveAddress';
import { retrySources } from './retrySources';
import { skipUnseenDrawing } from './skipUnseenDrawing';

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
