import type { Feature, Point } from 'geojson';

/** A tap can also hit nothing, or a line. */
export const isPointFeature = (feature: Feature | undefined): feature is Feature<Point> =>
  feature?.geometry.type === 'Point';
