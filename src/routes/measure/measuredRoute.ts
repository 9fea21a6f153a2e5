import type { LineString } from 'geojson';

import type { RoutePoint } from '@/map/state/records';

export const totalMiles = (points: readonly RoutePoint[]) =>
  points.reduce((sum, { distanceFromPrev = 0 }) => sum + distanceFromPrev, 0);

export const nameOf = (point?: RoutePoint): string | undefined => point?.point.properties?.name || undefined;

/** The points as one route. */
export const measuredRoute = (points: readonly RoutePoint[]) => ({
  title: `${nameOf(points[0]) ?? 'Start Point'} to ${nameOf(points.at(-1)) ?? 'End of Route'}`,
  distance: Number(totalMiles(points).toFixed(1)),
  geom: {
    type: 'LineString',
    coordinates: points.flatMap(
      ({ point, line }) => line?.geometry.coordinates ?? [point.geometry.coordinates],
    ),
  } satisfies LineString,
});
