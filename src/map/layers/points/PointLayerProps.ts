import type { Feature, Point } from 'geojson';

import type { PoiVisibilities } from '@/map/state/catalogues/pointVisibilities';

/** What every map that shows points says. */
export interface PointLayerProps {
  /** Which kinds are shown, by their ids. */
  poiVisibilities: PoiVisibilities;
  /** Left out: it is drawn larger above all others. */
  selectedPointFeature?: Feature<Point> | null;
}
