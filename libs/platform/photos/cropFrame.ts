import type { Area } from './resizePhoto';

export interface Size {
  width: number;
  height: number;
}

/** How the picture lies under the frame: its centre's distance from the frame's, and 1 or more for the zoom. */
interface Placement {
  x: number;
  y: number;
  zoom: number;
}

const maxZoom = 5;

const clamp = (value: number, limit: number) => {
  'worklet';
  return Math.max(-limit, Math.min(limit, value));
};

/** Screen points for each pixel of the picture; at zoom 1 it just covers the frame. */
export const scaleOf = (photo: Size, frame: Size, zoom: number) => {
  'worklet';
  return zoom * Math.max(frame.width / photo.width, frame.height / photo.height);
};

/** The nearest placement that leaves no part of the frame empty. */
export const keepCovered = (photo: Size, frame: Size, { x, y, zoom }: Placement): Placement => {
  'worklet';
  const allowed = Math.max(1, Math.min(maxZoom, zoom));
  const scale = scaleOf(photo, frame, allowed);
  return {
    x: clamp(x, (photo.width * scale - frame.width) / 2),
    y: clamp(y, (photo.height * scale - frame.height) / 2),
    zoom: allowed,
  };
};

/** The part of the picture that lies in the frame, in its own pixels. */
export const areaInFrame = (photo: Size, frame: Size, placement: Placement): Area => {
  const { x, y, zoom } = keepCovered(photo, frame, placement);
  const scale = scaleOf(photo, frame, zoom);
  const width = Math.min(photo.width, Math.round(frame.width / scale));
  const height = Math.min(photo.height, Math.round(frame.height / scale));
  const start = (length: number, part: number, moved: number) =>
    Math.max(0, Math.min(length - part, Math.round((length - part) / 2 - moved / scale)));
  return {
    originX: start(photo.width, width, x),
    originY: start(photo.height, height, y),
    width,
    height,
  };
};
