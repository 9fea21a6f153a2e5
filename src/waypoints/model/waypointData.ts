import { readObjectField } from '@libs/common/records/userContent';

import * as tables from './waypointTags';
import { CAMPSITE, type WaypointType } from './waypointTypes';

type ListKey =
  | 'type'
  | 'details'
  | 'amenities'
  | 'features'
  | 'parking_spaces'
  | 'number_of_campsites'
  | 'vantage_point';
type GradeKey = 'class' | 'danger_level' | 'difficulty';

/** What a waypoint's `data` holds. Keys that no form knows, such as a hazard's confirmations, are kept. */
export type WaypointData = Partial<Record<ListKey, string[]> & Record<GradeKey, string>>;

export const parseWaypointData = (data: unknown): WaypointData => readObjectField<WaypointData>(data);

/** Imported and older records may hold anything. */
export const tagsOf = (data: WaypointData, key: ListKey) =>
  [data[key]].flat().filter((tag): tag is string => typeof tag === 'string' && tag !== '');

interface Titled {
  title: string;
  description?: string;
}
export interface TagField extends Titled {
  key: ListKey;
  tags: string[];
  limit?: 1;
  /** Users may add entries, and this is what one is called. */
  itemType?: 'type' | 'feature';
}
export type DetailField = TagField | (Titled & { key: GradeKey });

const one = (key: ListKey, title: string, tags: string[]): TagField => ({ key, title, tags, limit: 1 });
const any = (key: ListKey, title: string, tags: string[]): TagField => ({ key, title, tags });
const kind = (title: string, tags: string[]): TagField => ({
  ...one('type', title, tags),
  description: 'Select one',
  itemType: 'type',
});
const features = (title: string, tags: string[]): TagField => ({
  ...any('features', title, tags),
  description: 'Select all that apply',
  itemType: 'feature',
});
const vantage = (tags: string[]): TagField => ({
  ...one('vantage_point', 'Vantage Point', tags),
  description: '(When facing downstream)',
});
const grade = (title: string): DetailField => ({ key: 'class', title, description: 'II to V+' });
const difficulty: DetailField = {
  key: 'difficulty',
  title: 'Difficulty',
  description: '1 (very easy) to 5 (very difficult)',
};
const danger: DetailField = {
  key: 'danger_level',
  title: 'Danger Level',
  description: '1 (not dangerous) to 5 (very dangerous)',
};
const parking = one('parking_spaces', 'Parking', tables.parkingSpacesTags);

/** Of rapids. Forms give it a section of its own. */
export const waterFeatures = features('Water Features', tables.rapidWaterFeatureTags);

/** A star marks what a public waypoint must say. */
const fields = new Map<WaypointType, DetailField[]>([
  ['play spot', [kind('Play Spot Type*', tables.playSpotTypeTags), grade('Class'), danger]],
  ['boat ramp', [difficulty, any('details', 'Details', tables.boatRampDetailsTags), parking]],
  [
    CAMPSITE,
    [
      one('type', 'Type', tables.campsiteTypeTags),
      one('number_of_campsites', 'Number of Campsites', tables.numberOfCampsitesTags),
      any('details', 'Details', tables.campsiteDetailsTags),
      any('amenities', 'Amenities', tables.campsiteAmenitiesTags),
      { ...parking, title: 'Parking Spaces' },
    ],
  ],
  ['walk access', [difficulty, any('details', 'Details', tables.walkAccessDetailsTags), parking]],
  ['scout', [vantage(tables.scoutVantagePointTags)]],
  ['visual gage', [vantage(tables.visualGageVantagePointTags)]],
  ['hazard', [kind('Hazard Type*', tables.hazardTypeTags), difficulty, danger]],
  ['rapids', [waterFeatures, grade('Class*')]],
  ['portage', [difficulty, features('Features', tables.portageFeatureTags)]],
]);

/** Those under the grid of types. */
export const detailFieldsOf = (type: WaypointType) =>
  (fields.get(type) ?? []).filter((field) => field !== waterFeatures);

/** The details of a type before any is entered; nothing for a type that has none. */
export const templateOf = (type: WaypointType): WaypointData | undefined => {
  const own = fields.get(type);
  return own && Object.fromEntries(own.map((field) => [field.key, 'tags' in field ? [] : '']));
};

export const getDefaultTags = (type: WaypointType) =>
  fields.get(type)?.find((field): field is TagField => 'itemType' in field)?.tags ?? [];

/** The entries that users have added themselves. */
export const getCustomTags = (data: WaypointData, type: WaypointType) => {
  const added = (key: ListKey) => tagsOf(data, key).filter((tag) => !getDefaultTags(type).includes(tag));
  return { type: added('type'), feature: added('features') };
};

export const toggleTag = (chosen: string[], tag: string, limit?: 1) => {
  if (chosen.includes(tag)) return chosen.filter((each) => each !== tag);
  return chosen.length === limit ? [tag] : [...chosen, tag];
};

export const labelsOf = (data: WaypointData) => {
  const joined = (key: ListKey, label: (text: string) => string) => {
    const text = tagsOf(data, key).join(',');
    return text ? [label(text)] : [];
  };
  return [
    ...tagsOf(data, 'type'),
    ...joined('number_of_campsites', (count) => `${count} Campsites`),
    ...tagsOf(data, 'details'),
    ...tagsOf(data, 'amenities'),
    ...joined('parking_spaces', (count) => `${count} Parking Spaces`),
    ...(data.danger_level ? [`Danger Level: ${data.danger_level}`] : []),
    ...joined('vantage_point', (side) => `Vantage Point: ${side}`),
    ...tagsOf(data, 'features'),
  ];
};

/** The line under a waypoint's title. */
export const subtitleOf = (data: unknown) => {
  const { class: rating } = parseWaypointData(data);
  return rating ? `Waypoint, Class ${rating}` : 'Waypoint';
};
