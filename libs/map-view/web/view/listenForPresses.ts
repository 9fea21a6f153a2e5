import { DOUBLE_TAP_MS } from '@libs/platform/dialogs/DoubleTapCover';
import type { ScreenPointPayload } from '@rnmapbox/maps';
import type { Feature, Point as PointGeometry } from 'geojson';
import { Point, type Map, type MapMouseEvent, type MapTouchEvent } from 'maplibre-gl';

import { nearestFirst } from '../../nearestFirst';
import { MARKER_SELECTOR } from '../markers/MarkerView';
import type { StyleSync } from '../style/StyleSync';
import { renderedFeatures } from './renderedFeatures';

type PointerEvent = MapMouseEvent | MapTouchEvent;
type Spot = Pick<PointerEvent, 'lngLat' | 'point'>;
type PressedPlace = Feature<PointGeometry, ScreenPointPayload>;
type Handlers = { onPress: (place: PressedPlace) => void; onLongPress: (place: PressedPlace) => void };

const LONG_PRESS_MS = 500;
/** As the phone's SDK: about a fingertip. */
const DEFAULT_HITBOX = { width: 44, height: 44 };
/** As MapLibre has it: two taps that are further apart don't zoom. */
const DOUBLE_TAP = { ms: 500, pixels: 30 };

const placeOf = ({ lngLat, point }: Spot): PressedPlace => ({
  type: 'Feature',
  geometry: { type: 'Point', coordinates: lngLat.toArray() },
  properties: { screenPointX: point.x, screenPointY: point.y },
});
const isOnMarker = ({ originalEvent }: PointerEvent) =>
  originalEvent.target instanceof Element && originalEvent.target.closest(MARKER_SELECTOR) !== null;

/** Of the sources with a feature within reach, the one that owns the highest layer. */
const pressedSource = (map: Map, sync: StyleSync, { point }: Spot) => {
  const order = map.getLayersOrder();
  const hits = sync.pressableSources().flatMap(({ source, layerIDs }) => {
    if (layerIDs.length === 0) return [];
    const { width, height } = source.hitbox ?? DEFAULT_HITBOX;
    const reach = new Point(width / 2, height / 2);
    const features = renderedFeatures(map, [point.sub(reach), point.add(reach)], { layerIDs });
    if (features.length === 0) return [];
    return [{ source, features, height: Math.max(...layerIDs.map((id) => order.indexOf(id))) }];
  });
  return hits.toSorted((one, other) => other.height - one.height)[0];
};

/**
 * Every tap has one receiver: a marker, else the topmost source that was hit, else the map itself, which waits until it
 * can't be the first half of a double tap any more. With the keyboard, Enter taps in the middle.
 */
export const listenForPresses = (map: Map, sync: StyleSync, { onPress, onLongPress }: Handlers) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let wasLong = false;

  let bare: { spot: Spot; timer: ReturnType<typeof setTimeout> } | undefined;
  const dropBare = () => {
    clearTimeout(bare?.timer);
    bare = undefined;
  };
  const pressBare = () => {
    if (bare) onPress(placeOf(bare.spot));
    dropBare();
  };
  /** Until the time is up, and a busy browser has told of all taps that came by then. */
  const holdBare = (spot: Spot) => {
    dropBare();
    const held = { spot, timer: setTimeout(() => (held.timer = setTimeout(pressBare)), DOUBLE_TAP_MS) };
    bare = held;
  };
  let zoomedAt = 0;
  map.on('zoomstart', () => {
    zoomedAt = performance.now();
    dropBare();
  });
  map.on('remove', dropBare);
  // A busy browser tells of the first tap's mouse when the second tap zooms, which that would end.
  const stopLate = (event: MouseEvent) => event.timeStamp < zoomedAt && event.stopPropagation();
  map.getCanvasContainer().addEventListener('mousedown', stopLate, { capture: true });

  const start = (event: PointerEvent) => {
    if (bare) holdBare(bare.spot);
    clearTimeout(timer);
    wasLong = false;
    const fingers = 'points' in event ? event.points.length : 1;
    if (isOnMarker(event) || fingers > 1) return;
    timer = setTimeout(() => {
      wasLong = true;
      onLongPress(placeOf(event));
    }, LONG_PRESS_MS);
  };
  const stop = () => clearTimeout(timer);

  map.on('mousedown', start);
  map.on('touchstart', start);
  for (const end of ['mouseup', 'touchend', 'touchcancel', 'movestart', 'remove'] as const) map.on(end, stop);

  const canvas = map.getCanvas();
  let opened = 0;
  const press = (spot: Spot) => {
    pressBare();
    const pressed = pressedSource(map, sync, spot);
    if (!pressed) return map.doubleClickZoom.isEnabled() ? holdBare(spot) : onPress(placeOf(spot));
    const { lngLat, point } = spot;
    // `coverSecondTaps` then keeps the second of two quick taps from the map, whose flight to the place it would end.
    canvas.dataset.opened = String(++opened);
    nearestFirst(pressed.source.onPress)?.({
      features: pressed.features,
      coordinates: { latitude: lngLat.lat, longitude: lngLat.lng },
      point: { x: point.x, y: point.y },
    });
  };

  let last: { point: Point; time: number } | undefined;
  const isSecond = (point: Point, time: number) =>
    last !== undefined &&
    map.doubleClickZoom.isEnabled() &&
    time - last.time < DOUBLE_TAP.ms &&
    point.dist(last.point) < DOUBLE_TAP.pixels;
  map.on('click', (event) => {
    if (wasLong || isOnMarker(event)) return;
    const { point, originalEvent } = event;
    const time = originalEvent.timeStamp;
    // A busy browser tells of the first tap when the second has zoomed.
    const zooms = time < zoomedAt || isSecond(point, time);
    last = zooms ? undefined : { point, time };
    if (zooms) dropBare();
    else press(event);
  });
  canvas.addEventListener('keydown', ({ key, repeat }) => {
    if (key !== 'Enter' || repeat) return;
    const point = new Point(canvas.clientWidth / 2, canvas.clientHeight / 2);
    press({ point, lngLat: map.unproject(point) });
  });
};
