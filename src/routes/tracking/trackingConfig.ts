export interface TrackingConfig {
  desiredAccuracy: 'High' | 'Medium';
  /** How far the phone moves between two positions. */
  distanceFilterMeters: number;
  /** How far it moves before a phone at rest records again. */
  stationaryRadiusMeters: number;
  /** The shortcuts beside the start button. */
  showSavedRoutesCTAInOverlay: boolean;
  showJournalCTAInOverlay: boolean;
}

export const PADDLING_PRESET: TrackingConfig = {
  desiredAccuracy: 'High',
  distanceFilterMeters: 15,
  stationaryRadiusMeters: 25,
  showSavedRoutesCTAInOverlay: true,
  showJournalCTAInOverlay: true,
};

export const FISHING_PRESET: TrackingConfig = {
  ...PADDLING_PRESET,
  showSavedRoutesCTAInOverlay: false,
  showJournalCTAInOverlay: false,
};
