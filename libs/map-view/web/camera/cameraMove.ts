import { areValidCoordinates } from '@libs/common/geo/coordinates';
import type { CameraStop } from '@rnmapbox/maps';
import { LngLatBounds, Point, type CameraOptions, type Map, type PaddingOptions } from 'maplibre-gl';

type Padding = Required<PaddingOptions>;
type Move = CameraOptions & { padding?: Padding };
type SidePadding = Partial<Record<'paddingTop' | 'paddingRight' | 'paddingBottom' | 'paddingLeft', number>>;

const finite = (value: number | undefined, fallback = 0) =>
  value !== undefined && Number.isFinite(value) ? value : fallback;

const toPadding = (sides: SidePadding = {}): Padding => ({
  top: finite(sides.paddingTop),
  right: finite(sides.paddingRight),
  bottom: finite(sides.paddingBottom),
  left: finite(sides.paddingLeft),
});

/** `fitBounds` takes one number, [vertical, horizontal], or [top, right, bottom, left]. */
export const sidePadding = (padding: number | number[] = 0): Required<SidePadding> => {
  const [top = 0, right = top, bottom = top, left = right] = Array.isArray(padding) ? padding : [padding];
  return { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left };
};

/** The centre and zoom that show a box inside its padding, whatever padding the camera has at the moment. */
const fit = (map: Map, { ne, sw, ...sides }: NonNullable<CameraStop['bounds']>, stop: CameraStop) => {
  const wanted = toPadding({ ...sides, ...stop.padding });
  const present = map.getPadding() as Padding;
  const bearing = finite(stop.heading, map.getBearing());
  const offset = new Point((present.left - present.right) / 2, (present.top - present.bottom) / 2);
  return map.cameraForBounds(
    new LngLatBounds().extend(ne as [number, number]).extend(sw as [number, number]),
    {
      bearing,
      offset: offset.rotate((bearing * Math.PI) / 180),
      padding: {
        top: wanted.top - present.top,
        right: wanted.right - present.right,
        bottom: wanted.bottom - present.bottom,
        left: wanted.left - present.left,
      },
    },
  );
};

/** Where a stop leads. Undefined for a stop whose place is no place: the camera then stays. */
export const cameraMove = (map: Map, stop: CameraStop): Move | undefined => {
  const { bounds, centerCoordinate, heading, pitch, zoomLevel } = stop;
  const move: Move = {};
  if (bounds) {
    const camera =
      areValidCoordinates(bounds.ne) && areValidCoordinates(bounds.sw) ? fit(map, bounds, stop) : undefined;
    if (!camera) return undefined;
    Object.assign(move, { center: camera.center, zoom: camera.zoom, padding: toPadding() });
  } else if (centerCoordinate) {
    if (!areValidCoordinates(centerCoordinate)) return undefined;
    // Padding counts for one move only, as on phones.
    Object.assign(move, { center: [...centerCoordinate], padding: toPadding(stop.padding) });
  }
  if (Number.isFinite(zoomLevel)) move.zoom = zoomLevel;
  if (Number.isFinite(heading)) move.bearing = heading;
  if (Number.isFinite(pitch)) move.pitch = pitch;
  return move;
};
