import type { Coordinates } from '@libs/common/geo/coordinates';
import type { BodyOfWater } from '@libs/common/records/BodyOfWater';
import type { JournalEntry } from '@libs/common/records/JournalEntry';
import type { ServerPlace } from '@libs/common/records/PointOfInterest';
import type { Route } from '@libs/common/records/Route';
import type { Feature, LineString, Point, Position } from 'geojson';

import type { SavedPack } from './offline/savedPack';
import type { Waypoint } from './records';

/** A water as the server or another screen has it. */
export type KnownWater = Partial<Record<keyof BodyOfWater, unknown>> & {
  name?: string;
  centerOfWater?: { coordinates?: unknown } | null;
};

/**
 * What other screens and links ask the map to show. Each feature answers its own in its `MapFeature`, and the map
 * then clears the record.
 */
export interface MapRouteParams {
  selectedWater?: KnownWater;
  /** The server's ids. */
  selectedWaterId?: string;
  selectedPoiId?: string;
  selectedHazardUuid?: string;
  selectedFlowsite?: Feature<Point>;
  /** A place as the map's tiles have it. */
  selectedPoint?: Feature<Point>;
  selectedPOI?: { point?: ServerPlace; feature: Feature<Point> };
  /** Coordinates that the user typed into the search. */
  coordinateSuggestion?: { coordinates: Coordinates; rawInput: string; formatted: string };
  selectedCatch?: JournalEntry;
  /** Only where a new map begins. */
  selectedLocation?: { coordinates: Coordinates };
  mapPack?: SavedPack;

  selectedRoute?: Route | Feature<LineString>;
  editRoute?: boolean;
  selectedCuratedRoute?: Feature<LineString>;
  selectedWaypoint?: Waypoint;
  editWaypoint?: boolean;

  addToMyWaters?: boolean;
  openOfflineDownload?: boolean;
  offlineDownloadCoordinates?: Position;
  openCreateWaypoint?: boolean;
  startMeasuring?: boolean;
  openTrackingOverlay?: boolean;
  pendingJournalUuid?: string;

  /** The nearest one to the user. */
  closestTarget?: string;
  /** What a link into the map ends with. */
  deepLink?: string;
  layer?: string;
  /** Lets go of everything that is open. */
  resetDrawers?: boolean;
  /** Longitude and latitude. */
  flyToCoords?: unknown;
  /** 13 without it. */
  flyToCoordsZoom?: number;
}
