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
  | 'MYWATERS_REVIEW_STATION';

/** A short guided tour: each step is a bubble beside a control somewhere in the app. */
export interface TutorialFlow {
  name: 'find-place' | 'track-conditions' | 'customize-maps';
  /** For analytics: where users come from. */
  source: string;
  steps: readonly [TutorialTooltipStep, ...TutorialTooltipStep[]];
}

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
