export type TutorialTooltipStep =
  | 'TOGGLE_3D'
  | 'MAP_LAYERS'
  | 'PRIVATE_WAYPOINT'
  | 'DOWNLOAD_OFFLINE_MAP'
  | 'MEASURE_ROUTE'
  | 'SAVED_TAB'
  | 'TAP_RIVER'
  | 'RIVER_CARD_EXPLORE'
  | 'TAP_POI'
  | 'POI_CARD'
  | 'MYWATERS_INTRO'
  | 'MYWATERS_SELECT_STATION'
  | 'MYWATERS_ADD_STATION'
  | 'MYWATERS_SAVE_STATION'
  | 'MYWATERS_REVIEW_STATION'
  // No tour has these yet.
  | 'SPECIES_LAYERS'
  | 'HIDDEN_SPECIES_LAYERS'
  | 'ADD_JOURNAL_ENTRY'
  | 'MYWATERS'
  | 'RIVER_CARD_DISCOVER_INSIGHTS'
  | 'RIVER_CARD_IDEAL_CONDITIONS'
  | 'RIVER_CARD_REGULATIONS'
  | 'POI_DETAILS'
  | 'POI_CONDITIONS'
  | 'NEXT_STEP';

/** A short guided tour: each step is a bubble beside a control somewhere in the app. */
export interface TutorialFlow {
  /** Under which it is noted when it ends. */
  name?: 'find-place' | 'track-conditions' | 'customize-maps';
  /** For analytics: where users come from. */
  source: string;
  steps: readonly [TutorialTooltipStep, ...TutorialTooltipStep[]];
}

/** For the launch step "tooltips". */
export const ONBAORDING_TUTORIAL_FLOW: TutorialFlow = {
  source: 'onboarding',
  steps: ['MAP_LAYERS', 'PRIVATE_WAYPOINT'],
};

export const DYNAMIC_ONBOARDING_TUTORIAL_FIND_PLACE_FLOW: TutorialFlow = {
  name: 'find-place',
  source: 'onboarding',
  steps: ['TAP_RIVER', 'RIVER_CARD_EXPLORE', 'TAP_POI', 'POI_CARD'],
};

export const DYNAMIC_ONBOARDING_TUTORIAL_TRACK_CONDITIONS_FLOW: TutorialFlow = {
  name: 'track-conditions',
  source: 'onboarding',
  steps: [
    'MYWATERS_INTRO',
    'MYWATERS_SELECT_STATION',
    'MYWATERS_ADD_STATION',
    'MYWATERS_SAVE_STATION',
    'MYWATERS_REVIEW_STATION',
  ],
};

export const SETTINGS_TUTORIAL_FLOW: TutorialFlow = {
  name: 'customize-maps',
  source: 'settings',
  steps: [
    'TOGGLE_3D',
    'MAP_LAYERS',
    'PRIVATE_WAYPOINT',
    'DOWNLOAD_OFFLINE_MAP',
    'MEASURE_ROUTE',
    'SAVED_TAB',
  ],
};
