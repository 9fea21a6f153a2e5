import type { BodyOfWater } from '@libs/common/records/BodyOfWater';
import type { PointOfInterest } from '@libs/common/records/PointOfInterest';
import type { Feature, Point } from 'geojson';

import type { Waypoint } from './records';

/** What the map does when the user taps something, for links and drawers that open it the same way. */
export interface PressRegistry {
  onPointPress: ((poi: PointOfInterest, feature: Feature<Point>) => void) | null;
  onWaypointPress: ((waypoint: Waypoint, feature?: Feature<Point>) => void) | null;
  onFlowSitePress: ((feature: Feature<Point>) => void) | null;
  onTideStationPress: ((feature: Feature<Point>) => void) | null;
  onWaterbodyPress: ((water: BodyOfWater, zoom?: number) => void) | null;
}

/** Unlike other setters these keep a function as it is. */
export type PressSetters = {
  [Name in keyof PressRegistry as `set${Capitalize<Name>}`]: (handler: PressRegistry[Name]) => void;
};

export const emptyPressRegistry: PressRegistry = {
  onPointPress: null,
  onWaypointPress: null,
  onFlowSitePress: null,
  onTideStationPress: null,
  onWaterbodyPress: null,
};

export const pressSetters = (set: (registry: Partial<PressRegistry>) => void): PressSetters => ({
  setOnPointPress: (onPointPress) => set({ onPointPress }),
  setOnWaypointPress: (onWaypointPress) => set({ onWaypointPress }),
  setOnFlowSitePress: (onFlowSitePress) => set({ onFlowSitePress }),
  setOnTideStationPress: (onTideStationPress) => set({ onTideStationPress }),
  setOnWaterbodyPress: (onWaterbodyPress) => set({ onWaterbodyPress }),
});
