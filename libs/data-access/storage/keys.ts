/** The session token. Signing out removes it by itself, first of all. */
export const AUTH_KEY = 'accessToken';
export const DENIED_PUSH_NOTIFICATIONS = 'userDeniedPushNotifications';
export const DECLINED_PHOTO_GPS_PERMISSION = 'declinedPhotoGpsPermission';
export const FIRST_TIME_APP_OPENED = 'firstTimeAppOpened';
export const ONBOARDING_VIEWED = 'onboardingViewed';
export const PREWARN_NOTIFICATIONS_SEEN = 'userHasSeenPreWarnNotifications';
export const ENGAGEMENT_NOTIFICATIONS_SEEN = 'userHasSeenEngagementNotifications';
export const PREWARN_ATT_SEEN = 'userHasSeenPreWarnAtt';
export const THEME_KEY = 'theme';
/** The theme at the time its screen was opened. */
export const TEMP_CURRENT_THEME = 'TEMP_CURRENT_THEME';
/** The last `AppUser` record, as JSON. */
export const USER = 'user';
export const PHOTO_FILTER_SETTINGS = 'photoFilterSettings';
export const PHOTO_SORT_BY_SETTINGS = 'photoSortBySettings';
export const LAYER_DRAWER_EXPANDED_STATES = 'layerDrawerExpandedStates';
export const LAST_WEATHER_LAYER_SELECTED = 'lastWeatherLayerSelected';
export const MAP_3D_MODE_PREFERRED = 'map3dModePreferred';
export const JOURNAL_OVERVIEW_LAYOUT = 'journalOverviewLayout';
export const JOURNAL_FORM_LINES_USED = 'journalFormLinesUsed';
export const JOURNAL_FORM_GEARS_USED = 'journalFormGearsUsed';
export const OPENED_INTERCOM = 'OPENED_INTERCOM';
export const OPTED_IN_GILLMARK = 'optedInGillmark';
export const GILLMARK_TOOLTIP_DISMISSED = 'gillmarkTooltipDismissed';
export const GILLMARK_BANNER_DISMISSED = 'gillmarkBannerDismissed';
export const MAP_LAYERS_DRAWER_LAST_TOGGLED = 'mapLayersDrawerLastToggled';
export const AI_TOOLTIP_DISMISSED = 'aiTooltipDismissed';
export const AI_TOOLTIP_V2_SHOWN = 'aiTooltipV2Shown';
export const AI_TOOLTIP_V2_SESSION_START = 'aiTooltipV2SessionStart';
export const AI_TOOLTIP_V2_SHOW_ON_NEXT_OPEN = 'aiTooltipV2ShowOnNextOpen';
export const SHARE_TOOLTIP_SEEN_KEY = 'shareTooltipSeen';
export const JOURNAL_EMPTY_STATE_LEARN_MORE_AUTO_SHOWN = 'journalEmptyStateLearnMoreAutoShown';
export const MY_WATERS_EMPTY_STATE_LEARN_MORE_AUTO_SHOWN = 'myWatersEmptyStateLearnMoreAutoShown';
export const SESSION_COUNT = 'sessionCount';
export const RECENT_SEARCH_TERMS = 'recentSearchTerms';
export const RECENT_SEARCH_RESULTS = 'recentSearchResults';
export const SELECTED_SEARCH_COUNTRY = 'selectedSearchCountry';
export const SNAP_TO_RIVER = 'snapToRiver';
export const COMMUNITY_FEED_INFO_DISMISSED = 'communityFeedInfoDismissed';
export const RECENT_SPECIES_SELECTIONS = 'recentSpeciesSelections';
export const SHOW_AD_PLACEMENTS = 'showAdPlacements';
export const UNIT_SYSTEM_KEY = 'unitSystem';
export const MY_WATERS_CHART_AVERAGES = 'myWatersChartAverages';
export const INSTALL_ATTRIBUTION_CAPTURED = 'installAttributionCaptured';
export const PENDING_JOURNAL_FOR_ROUTE = 'TD_PENDING_JOURNAL_FOR_ROUTE';
export const CONDITIONS_BY_HAND = 'tripConditionsByHand';
/** Before a hazard's uuid: when the user last confirmed it. A sign-out removes them all. */
export const HAZARD_CONFIRMED_PREFIX = 'hazard_confirmed_';
/** What a form holds while the app is hidden, with its owner. */
export const KEPT_FORM = 'keptForm';
/** The persisted GraphQL cache. */
export const APOLLO_CACHE_PERSIST = 'apollo-cache-persist';

/** What a sign-out removes. The rest belongs to the phone, or waits to be sent for its own user. */
export const ALL_CLEARABLE_STORAGE_KEYS = [
  DENIED_PUSH_NOTIFICATIONS,
  DECLINED_PHOTO_GPS_PERMISSION,
  FIRST_TIME_APP_OPENED,
  ONBOARDING_VIEWED,
  PREWARN_NOTIFICATIONS_SEEN,
  ENGAGEMENT_NOTIFICATIONS_SEEN,
  PREWARN_ATT_SEEN,
  THEME_KEY,
  USER,
  PHOTO_FILTER_SETTINGS,
  PHOTO_SORT_BY_SETTINGS,
  LAYER_DRAWER_EXPANDED_STATES,
  LAST_WEATHER_LAYER_SELECTED,
  MAP_3D_MODE_PREFERRED,
  JOURNAL_OVERVIEW_LAYOUT,
  PENDING_JOURNAL_FOR_ROUTE,
  JOURNAL_FORM_LINES_USED,
  JOURNAL_FORM_GEARS_USED,
  OPENED_INTERCOM,
  OPTED_IN_GILLMARK,
  GILLMARK_TOOLTIP_DISMISSED,
  GILLMARK_BANNER_DISMISSED,
  MAP_LAYERS_DRAWER_LAST_TOGGLED,
  AI_TOOLTIP_DISMISSED,
  AI_TOOLTIP_V2_SHOWN,
  AI_TOOLTIP_V2_SESSION_START,
  AI_TOOLTIP_V2_SHOW_ON_NEXT_OPEN,
  SHARE_TOOLTIP_SEEN_KEY,
  JOURNAL_EMPTY_STATE_LEARN_MORE_AUTO_SHOWN,
  MY_WATERS_EMPTY_STATE_LEARN_MORE_AUTO_SHOWN,
  SESSION_COUNT,
  RECENT_SEARCH_TERMS,
  RECENT_SEARCH_RESULTS,
  SELECTED_SEARCH_COUNTRY,
  SNAP_TO_RIVER,
  RECENT_SPECIES_SELECTIONS,
  SHOW_AD_PLACEMENTS,
  UNIT_SYSTEM_KEY,
  MY_WATERS_CHART_AVERAGES,
  APOLLO_CACHE_PERSIST,
];
