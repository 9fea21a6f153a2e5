import { clamp } from '@libs/common/format/numbers';
import type { Coordinates } from '@libs/common/geo/coordinates';
import type { CameraPadding } from '@libs/map-view';
import type { BBox } from 'geojson';

/** The map on the screen: its size in points, and its angles in degrees. */
export interface MapPose {
  width: number;
  height: number;
  heading: number;
  pitch: number;
}

/** The width of the world at zoom 0, in points. */
const WORLD = 512;
/** How far the camera is from the map's centre, in heights of the view. */
const CAMERA_DISTANCE = 1.5;
/** Beyond it the upper part of the view is sky. */
const STEEPEST_PITCH = 70;
/** For a box that is hardly more than a point. */
const NEAREST_FIT = 17;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** In widths of the world, to the east and to the north. */
const project = ([longitude, latitude]: Coordinates) => ({
  x: longitude / 360,
  y: Math.asinh(Math.tan(radians(latitude))) / (2 * Math.PI),
});
const unproject = (x: number, y: number): Coordinates => [
  x * 360,
  (Math.atan(Math.sinh(y * 2 * Math.PI)) * 180) / Math.PI,
];

/**
 * The centre that shows a place in the middle of what the padding leaves free. The camera is never given the padding
 * itself: it would keep it, and from then on call another spot than the middle of the screen its centre.
 */
export const centreShowing = (place: Coordinates, zoom: number, padding: CameraPadding, pose: MapPose) => {
  const up = (padding.paddingBottom - padding.paddingTop) / 2;
  const right = (padding.paddingLeft - padding.paddingRight) / 2;
  if (up === 0 && right === 0) return place;

  const pitch = radians(Math.min(pose.pitch, STEEPEST_PITCH));
  const distance = CAMERA_DISTANCE * pose.height;
  const ahead = (up * distance) / (distance * Math.cos(pitch) - up * Math.sin(pitch));
  const aside = right * (1 + (ahead * Math.sin(pitch)) / distance);

  const [sin, cos] = [Math.sin(radians(pose.heading)), Math.cos(radians(pose.heading))];
  const world = WORLD * 2 ** zoom;
  const { x, y } = project(place);
  return unproject(x - (ahead * sin + aside * cos) / world, y - (ahead * cos - aside * sin) / world);
};

/** The middle of a box, and the zoom at which all of it fits into what the padding leaves free. */
export const fitBox = ([west, south, east, north]: BBox, padding: CameraPadding, pose: MapPose) => {
  const [low, high] = [project([west, south]), project([east, north])];
  const [across, along] = [Math.abs(high.x - low.x), Math.abs(high.y - low.y)];
  const [sin, cos] = [Math.abs(Math.sin(radians(pose.heading))), Math.abs(Math.cos(radians(pose.heading)))];
  const freeWidth = Math.max(pose.width - padding.paddingLeft - padding.paddingRight, pose.width / 8);
  const freeHeight = Math.max(pose.height - padding.paddingTop - padding.paddingBottom, pose.height / 8);
  const world = Math.min(freeWidth / (across * cos + along * sin), freeHeight / (across * sin + along * cos));
  return {
    middle: unproject((low.x + high.x) / 2, (low.y + high.y) / 2),
    zoom: clamp(Math.log2(world / WORLD), 0, NEAREST_FIT),
  };
};
