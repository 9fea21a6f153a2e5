import { isValidPointGeometry } from '@libs/common/geo/coordinates';
import { parseGeometry } from '@libs/common/geo/readGeometry';
import { createFormStore } from '@libs/data-access/storage/createFormStore';

import { photosOf, type Waypoint, type WaypointPhoto } from './waypoint';
import { getCustomTags, parseWaypointData, tagsOf, type WaypointData } from './waypointData';
import type { WaypointType } from './waypointTypes';

/** Type, colour and place are not here but in the map's state, which draws the pin from them. */
export interface WaypointFormData {
  title: string;
  notes: string;
  /** It goes to the public review. */
  submitForUgc: boolean;
  data: WaypointData;
  images: WaypointPhoto[];
  /** The one photo of the simple form, and whether it was replaced or removed. */
  imageUri: string;
  imageChange: boolean;
}

export const initialFormData: WaypointFormData = {
  title: '',
  notes: '',
  submitForUgc: false,
  data: {},
  images: [],
  imageUri: '',
  imageChange: false,
};

type WaypointErrors = Partial<Record<'title' | 'type' | 'class', string>>;

/** The waypoint that is being made or edited. A drawer and its footer are drawn apart, and meet here. */
export const [useWaypointForm, openWaypointForm] = createFormStore({
  formData: initialFormData,
  errors: null as WaypointErrors | null,
  imagesBefore: initialFormData.images,
  /** Entries that the user added stay on offer when they are switched off. */
  customTags: getCustomTags({}, ''),
});

export const changeForm = (change: Partial<WaypointFormData>) =>
  useWaypointForm.setState(({ formData }) => ({ formData: { ...formData, ...change } }));

export const setDataField = <Key extends keyof WaypointData>(key: Key, value: WaypointData[Key]) =>
  changeForm({ data: { ...useWaypointForm.getState().formData.data, [key]: value } });

export const valuesOf = (waypoint: Partial<Waypoint> = {}, seed?: Partial<WaypointFormData> | null) => {
  const formData: WaypointFormData = {
    title: waypoint.title ?? `Waypoint ${new Date().toLocaleString()}`,
    notes: waypoint.notes ?? '',
    data: parseWaypointData(waypoint.data),
    submitForUgc: !!waypoint.ugc,
    images: photosOf(waypoint),
    imageUri: '',
    imageChange: false,
    ...seed,
  };
  return {
    formData,
    errors: null,
    imagesBefore: formData.images,
    customTags: getCustomTags(formData.data, waypoint.type ?? ''),
  };
};

interface Place {
  /** Where the user has put it. */
  chosen?: unknown;
  /** Where it was, as the server's text. */
  stored?: string | null;
}

const placeProblem = ({ chosen, stored }: Place) => {
  if (isValidPointGeometry(chosen ?? parseGeometry(stored))) return undefined;
  return !chosen && stored ? 'Existing location data is corrupted' : 'Valid location is required';
};

/** Null when it can be saved. */
export const validateForm = (
  { title, submitForUgc, data }: WaypointFormData,
  type: WaypointType,
  place: Place,
) => {
  const errors: WaypointErrors = {};
  const problems = [!title.trim() && 'Name is missing', placeProblem(place)].filter(Boolean);
  if (problems.length > 0) errors.title = problems.join('. ');
  if (submitForUgc && type === 'rapids' && !data.class) errors.class = 'Class is required';
  if (submitForUgc && ['play spot', 'hazard'].includes(type) && tagsOf(data, 'type').length === 0)
    errors.type = 'Type is required';
  return Object.keys(errors).length > 0 ? errors : null;
};
