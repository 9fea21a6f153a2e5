import type { Coordinates } from '@libs/common/geo/coordinates';
import type { BodyOfWater } from '@libs/common/records/BodyOfWater';
import type { JournalEntry } from '@libs/common/records/JournalEntry';
import type { PointOfInterest } from '@libs/common/records/PointOfInterest';
import type { Route } from '@libs/common/records/Route';
import type { ScreenPointPayload } from '@libs/map-view';
import type { Feature, LineString, Point } from 'geojson';

import type { Hazard } from '@/hazards/model/hazardRules';

import type { Waypoint } from './records';

export type MapTap = Feature<Point, Partial<ScreenPointPayload>>;

export interface ParcelPress {
  features: Feature[];
  coordinates?: { latitude: number; longitude: number };
}

export type PartnerPresses = Record<
  | 'onPriorityWaterPress'
  | 'onTUEventPress'
  | 'onTUChapterPress'
  | 'onTUCostaPress'
  | 'onCalTroutPress'
  | 'onCarpSlamBeatPress'
  | 'onCarpSlamPoiPress'
  | 'onCicadaPress',
  (feature: Feature) => void
>;

/**
 * What taps on the map do; `src/map/drawers/presses` says how. A tap that only one layer knows needs no line here:
 * that layer writes it out of the shared `steps`.
 */
export interface MapPresses extends PartnerPresses {
  onMapPress: (tap: MapTap) => Promise<void>;
  onMapLongPress: (place: Feature<Point>) => void;
  onUserLocationPress: () => void;
  onParcelPress: (press: ParcelPress) => void;
  onLayerIconPress: () => void;
  onSpeciesLayerIconPress: () => void;
  startHazardReport: (place: Feature<Point>, origin: string) => void;

  onMapHydrologyPress: (water: BodyOfWater, at: Coordinates) => void;
  onMapStillWaterHydrologyPress: (water: BodyOfWater, at: Coordinates) => void;
  onMapGuidebookStillwaterPress: (water: BodyOfWater, at: Coordinates) => void;
  onMapWaterPress: (water: BodyOfWater) => void;

  onPointPress: (poi: PointOfInterest, feature: Feature<Point>) => void;
  onMyPlacePress: (waypoint: Waypoint) => void;
  onLoggedCatchPress: (journalEntry: JournalEntry, feature: Feature<Point>) => void;
  onFlowSitePress: (flowSite: Feature<Point>) => void;
  onTideStationPress: (station: Feature<Point>) => void;
  onHazardPress: (hazard: Hazard) => void;

  onRoutePress: (route: Feature<LineString> | Route) => void;
  onTrailPress: (trail: Feature) => void;
  onTDPaddleTrailPress: (trail: Feature) => Promise<void>;
  onTDPaddleTrailStartPress: (startPoint: Feature<Point>) => Promise<void>;
  onTDPaddleTrailEndPress: (endPoint: Feature<Point>) => Promise<void>;

  handleWildfirePress: (wildfire: Feature) => Promise<void>;
  onLandTrustPress: (poi: Feature<Point>) => void;
  onConservationEasementPress: (press: { features: Feature[] }) => void;
}
