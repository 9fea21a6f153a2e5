import type { BodyOfWater } from '@libs/common/records/BodyOfWater';

/** What other screens and links ask the map to show. The map clears it once that is done. */
export interface MapRouteParams {
  selectedWater?: BodyOfWater;
  /** Longitude and latitude. They may come from a link, so the map checks them. */
  flyToCoords?: unknown;
  /** 13 without it. */
  flyToCoordsZoom?: number;
}
