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

/** What the user is told of a recording, and what no longer holds once that is saved. */
export const recordingNotices = {
  full: 'Your phone is full. This route is lost if the app closes before you save it. Free up some space.',
  forgotten: 'Your recording was paused after 24 hours. The route is on the map, for you to save.',
  kept: 'Your recording is kept, and comes back on the map.',
};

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
