import type { BBox, Feature, Point } from 'geojson';

/** What analytics hears about a place that the user wants to drive to. */
interface Destined {
  poi_id?: string;
  poi_name?: string;
  poi_type?: string;
  route_name?: string;
}

/**
 * What drawers and taps ask of the map's screen. The record and its operations stay the same for the screen's life
 * and act on what holds when they are called, so that nothing is redrawn because of them. Values are not in here:
 * drawers select them from `useMapContext`.
 */
export interface DrawerServices {
  /** Moves the active drawer, also one that was set a moment ago. Without an index it goes where its kind opens. */
  snapToIndex: (index?: number) => void;
  /** West, south, east, north. */
  fitCameraToBox: (box: BBox) => void;
  /** Draws the way by car from the user, and offers to hand it to another app. */
  previewDirections: (destination: { long: number; lat: number }, place: Destined) => void;
  /** Both are about what is selected on the map. */
  checkStreetViewAvailability: () => Promise<boolean>;
  openStreetView: () => void;
  /** The first point starts measuring. */
  handleAddRoutePoint: (point: Feature<Point>) => void;
}
