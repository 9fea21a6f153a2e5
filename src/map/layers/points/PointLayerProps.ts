import type { Feature, Point } from 'geojson';

import type { PoiVisibilities } from '@/map/state/catalogues/pointVisibilities';

/** What every map that shows points says. */
export interface PointLayerProps {
  /** Which kinds are shown, by their ids. */
  poiVisibilities: PoiVisibilities;
  /** False while its region is out of view: it then asks for no tiles. */
  isInView?: boolean;
  /** Left out: it is drawn larger above all others. */
  selectedPointFeature?: Feature<Point> | null;
}
