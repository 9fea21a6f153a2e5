import type { Position } from 'geojson';
import { shallow } from 'zustand/shallow';

/** A part of the world, also over the date line. */
export type MarkerArea = [west: number, south: number, width: number, height: number];

const turn = (degrees: number) => ((degrees % 360) + 360) % 360;

const holds = ([west, south, width, height]: MarkerArea, [x, y, innerWidth, innerHeight]: MarkerArea) =>
  turn(x - west) + innerWidth <= width && y >= south && y + innerHeight <= south + height;

export const isInMarkerArea = (area: MarkerArea | null, [longitude, latitude]: Position) =>
  !!area && holds(area, [longitude!, latitude!, 0, 0]);

/** What a view shows, and that share of it more on each side. */
const areaAround = ({ ne, sw }: { ne: Position; sw: Position }, share: number): MarkerArea => {
  const [west, south, east, north] = [...sw, ...ne] as [number, number, number, number];
  const [width, height] = [east < west ? east - west + 360 : east - west, north - south];
  return [west - width * share, south - height * share, width * (1 + 2 * share), height * (1 + 2 * share)];
};

/**
 * Where the map draws markers. They are views, which phones place anew on every frame, and stops on the way of who
 * uses keys: so only those in view are there, and while the map moves those around it.
 */
export const nextMarkerArea = (
  known: MarkerArea | null,
  view: { ne: Position; sw: Position },
  isMoving: boolean,
): MarkerArea => {
  if (isMoving && known && holds(known, areaAround(view, 0))) return known;
  // At rest half a marker may look in from beyond the edge.
  const next = areaAround(view, isMoving ? 0.25 : 0.05);
  return known && shallow(known, next) ? known : next;
};
