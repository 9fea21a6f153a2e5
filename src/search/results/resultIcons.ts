import type { MaterialCommunityIconName as Glyph } from '@libs/ui/icons';

import type { WaterSearchItem } from '@/search/model/records';

const FLOW_SITE = 13;

/** The kinds of places by their id: the picture, then the names that the kind goes by. */
const subtypes: Record<number, [Glyph, ...string[]]> = {
  1: ['human-male-female', 'Restroom', 'Restrooms'],
  2: ['sail-boat', 'Boat Ramp', 'Boat Ramps'],
  3: ['walk', 'Fishing Access', 'Access Point', 'Walk Access'],
  4: ['parking', 'Parking'],
  5: ['bed', 'Lodging', 'Fishing Lodge'],
  6: ['bridge', 'Bridge', 'Bridges'],
  7: ['tent', 'Camp Site', 'Campsite', 'Campsites', 'Campground', 'Campgrounds'],
  8: ['wall', 'Dam', 'Dams'],
  9: ['dots-horizontal-circle-outline', 'Miscellaneous', 'Misc.'],
  10: ['bed', 'Hotel'],
  11: ['storefront-outline', 'Fly Shop', 'Shop', 'Gear Shop'],
  12: ['alert-outline', 'Hazard', 'Hazards'],
  [FLOW_SITE]: ['gauge', 'Flow Site', 'Flow Station', 'Flow Stations'],
  14: ['wheelchair-accessibility', 'ADA Access', 'Handicap', 'Accessibility'],
  15: ['waves-arrow-right', 'Rapids'],
  16: ['leaf', 'Conservation Site', 'Conservation Sites'],
  17: ['waterfall', 'Waterfall', 'Waterfalls'],
  18: ['walk'],
  19: ['test-tube'],
  20: ['account-group-outline'],
  21: ['water-check-outline'],
  22: ['calendar-star'],
  23: ['water-alert-outline'],
  24: ['test-tube'],
  25: ['binoculars'],
};

const subtypeNamed = (name = '') => {
  const wanted = name.trim().toLowerCase();
  return Object.values(subtypes).find(([, ...names]) => names.some((each) => each.toLowerCase() === wanted));
};

/** The picture of a place's or a gauge's own kind, where it has one. */
export const getSearchResultIcon = ({ type, subTypeId, subTypeName }: WaterSearchItem) => {
  if (type === 'FLOW') return (subtypes[subTypeId ?? FLOW_SITE] ?? subtypes[FLOW_SITE])?.[0];
  if (type !== 'POI') return undefined;
  return (subTypeId ? subtypes[subTypeId] : subtypeNamed(subTypeName))?.[0];
};

export const shouldUseSVGIcon = ({ type, subTypeId, subTypeName }: WaterSearchItem) =>
  type === 'FLOW' || (type === 'POI' && Boolean(subTypeId || subtypeNamed(subTypeName)));

const kinds: Record<string, Glyph> = {
  RIVER: 'waves',
  water: 'waves',
  LAKE: 'water',
  POI: 'map-marker-star-outline',
  FLOW: 'gauge',
  SPECIES: 'fish',
  coordinates: 'crosshairs-gps',
};

export const glyphOfKind = (type = ''): Glyph => kinds[type] ?? 'map-marker-outline';
