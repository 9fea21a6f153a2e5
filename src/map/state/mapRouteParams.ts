import type { BodyOfWater } from '@libs/common/records/BodyOfWater';
import type { Feature, Point } from 'geojson';

/**
 * What other screens and links ask the map to show. The map clears a record once it has done what it says. Links
 * fill in texts, so the map checks what it gets.
 */
export interface MapRouteParams {
  selectedWater?: BodyOfWater;
  /** The server's ids. */
  selectedWaterId?: string;
  selectedPoiId?: string;
  selectedFlowsite?: Feature<Point>;
  /** A place as the map's tiles have it. */
  selectedPoint?: Feature<Point>;
  /** The nearest one to the user. */
  closestTarget?: string;
  /** What a link into the map ends with. */
  deepLink?: string;
  /** Lets go of everything that is open. */
  resetDrawers?: boolean;
  /** Longitude and latitude. */
  flyToCoords?: unknown;
  /** 13 without it. */
  flyToCoordsZoom?: number;
}
