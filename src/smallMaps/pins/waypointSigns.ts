import type { MaterialCommunityIconName } from '@libs/ui/icons';

/** The sign in the pin of each type of waypoint. */
const signs = {
  default: 'circle',
  hazard: 'alert',
  'ada access': 'wheelchair-accessibility',
  rapids: 'waves',
  waterfall: 'waterfall',
  'fishing access': 'hook',
  'fishing spot': 'fish',
  parking: 'parking',
  campsite: 'tent',
  restroom: 'human-male-female',
  shop: 'shopping',
  lodging: 'bed',
  conservation: 'sprout',
  dam: 'hydro-power',
  bridge: 'bridge',
  'walk access': 'walk',
  flowsite: 'gauge',
  'misc.': 'dots-horizontal',
  trailhead: 'hiking',
  'boat ramp': 'ferry',
  catch: 'trophy',
  'crab pot': 'basket',
  buoy: 'lighthouse',
  clam: 'pail',
  fuel: 'gas-station',
  fence: 'fence',
  'bus stop': 'bus',
  dock: 'anchor',
  bike: 'bike',
  picnic: 'table-picnic',
  pier: 'pier',
  portage: 'arrow-left-right-bold',
  'put in': 'arrow-down-bold',
  'take out': 'arrow-up-bold',
  roadblock: 'boom-gate',
  wildlife: 'paw',
  surf: 'surfing',
  swim: 'swim',
  timber: 'pine-tree',
  weedbed: 'grass',
  scout: 'binoculars',
  'start/finish': 'flag-checkered',
  journal_entry: 'book-open-variant',
  'visual gage': 'ruler',
  'play spot': 'kayaking',
} as const satisfies Record<string, MaterialCommunityIconName>;

export const waypointTypes = Object.keys(signs);
const signOf = new Map<string, MaterialCommunityIconName>(Object.entries(signs));

/** Types come as users see them: with soft hyphens, capitals and blanks. */
export const waypointSign = (type: string | null | undefined): MaterialCommunityIconName => {
  const name = (type ?? '').replaceAll('\u00AD', '').trim().toLowerCase().replace(/\s+/g, ' ');
  return signOf.get(name === 'miscellaneous' ? 'misc.' : name) ?? signs.default;
};
