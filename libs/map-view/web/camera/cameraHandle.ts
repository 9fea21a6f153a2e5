import type { Camera as PhoneCamera, CameraStop } from '@rnmapbox/maps';
import type { CameraOptions, Map } from 'maplibre-gl';

import { cameraMove, sidePadding } from './cameraMove';

export type CameraHandle = Pick<PhoneCamera, 'fitBounds' | 'flyTo' | 'moveTo' | 'setCamera' | 'zoomTo'>;

/** As the phone's SDK, where a stop gives none. */
const DEFAULT_DURATION_MS = 2000;

/** A map that comes back from beneath another screen learns its size late, and would aim by the wrong middle. */
const catchUpWithSize = (map: Map) => {
  const { clientWidth, clientHeight } = map.getContainer();
  const canvas = map.getCanvas();
  if (clientHeight > 0 && (canvas.clientWidth !== clientWidth || canvas.clientHeight !== clientHeight))
    map.resize();
};

const underWay = new WeakMap<Map, { move: CameraOptions; end: number }>();

/** A busy browser draws late, and a new move would cut off one that phones have finished by then. */
const finishLateMove = (map: Map) => {
  const late = underWay.get(map);
  if (late && performance.now() >= late.end) map.jumpTo(late.move);
};

export const moveCamera = (map: Map, stop: CameraStop) => {
  catchUpWithSize(map);
  finishLateMove(map);
  const move = cameraMove(map, stop);
  if (!move) {
    console.warn('Map: the camera stays, as it was sent to a place that is none.');
    return;
  }
  const { animationDuration: duration = DEFAULT_DURATION_MS, animationMode } = stop;
  if (!(duration > 0) || animationMode === 'none' || animationMode === 'moveTo') {
    map.jumpTo(move);
    return;
  }
  map.stop(); // what ends here isn't the new move
  underWay.set(map, { move, end: performance.now() + duration });
  map.once('moveend', () => underWay.delete(map));
  if (animationMode === 'flyTo') map.flyTo({ ...move, duration });
  else map.easeTo({ ...move, duration, ...(animationMode === 'linearTo' && { easing: (part) => part }) });
};

/** What the app calls on a `ref` of the camera. As on phones, one that follows the user takes no order. */
export const createCameraHandle = (map: Map, isFollowing: boolean): CameraHandle => {
  const move = (stop: CameraStop) => {
    if (!isFollowing) moveCamera(map, stop);
  };
  return {
    setCamera: async (config) => {
      if (!('stops' in config)) return move(config);
      for (const stop of config.stops) {
        const arrived = map.once('moveend');
        move(stop);
        await arrived;
      }
    },
    fitBounds: (ne, sw, padding, animationDuration = 0) =>
      move({ bounds: { ne, sw }, padding: sidePadding(padding), animationDuration }),
    flyTo: (centerCoordinate, animationDuration) =>
      move({ centerCoordinate, animationDuration, animationMode: 'flyTo' }),
    moveTo: (centerCoordinate, animationDuration = 0) => move({ centerCoordinate, animationDuration }),
    zoomTo: (zoomLevel, animationDuration) => move({ zoomLevel, animationDuration }),
  };
};
