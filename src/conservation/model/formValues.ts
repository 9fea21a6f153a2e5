import { cmsToCfs } from '@libs/common/format/conversions';
import { formatDate } from '@libs/common/format/dates';
import { isFiniteNumber, roundTo } from '@libs/common/format/numbers';
import { areValidCoordinates, type Coordinates } from '@libs/common/geo/coordinates';
import type { FormPhoto } from '@libs/data-access/saving/photoChanges';

import { type Observation, placeOf, textsOf } from './observation';

const textFields = [
  'title',
  'bottleNumber',
  'divoLocationCode',
  'locationCode',
  'locationName',
  'airTemp',
  'weatherIcon',
  'waterTemp',
  'waterClarity',
  'waterDepth',
  'riverWidth',
  'algaeLevel',
  'algaeColor',
  'grainSize',
  'fishSeen',
  'fishCaught',
  'notes',
  'extraNotes',
] as const;

/** A gauge to take the flow from, and its water temperature. No screen chooses one, and none of them is sent. */
const gaugeFields = ['flowSiteId', 'waterTemperature', 'waterTemperatureUnit'] as const;

/** The answers with several choices. Their names tag the photos that belong to them, which go out in this order. */
const listFields = [
  'hatches',
  'algaeColors',
  'hatcherySpecies',
  'smells',
  'fishHabitats',
  'nonHatcherySpecies',
  'concerns',
] as const;

export type ListField = (typeof listFields)[number];
export type TextField =
  | (typeof textFields)[number]
  | (typeof gaugeFields)[number]
  | `${ListField}FreeForm`
  | 'latitude'
  | 'longitude'
  | 'flowAmount'
  | 'flowUnit';

export interface EditableImage extends FormPhoto {
  removed?: boolean;
}

/** One shape for all three forms: each shows and sends its own part. Numbers stay texts, in the stored units. */
export type ObservationValues = Record<TextField, string> &
  Record<ListField, string[]> & {
    date: Date;
    waterDepthScale: number | null;
    riverWidthScale: number | null;
    reddsPresence: boolean | null;
    images: EditableImage[];
  };

export type FieldErrors = Partial<Record<keyof ObservationValues, string>>;

/** What a form is opened with: an observation to edit, the place of an earlier group, or nothing. */
export interface FormParams {
  conservation?: Observation;
  observation?: Observation;
  coordinates?: Coordinates;
  groupId?: string | null;
  conservationIdToGroup?: string | null;
  observationIdToGroup?: string | null;
  divoLocationCode?: string | null;
  locationCode?: string | null;
  locationName?: string | null;
}

export const editedOf = ({ conservation, observation }: FormParams) => conservation ?? observation;

export const isPlaceFixed = (params: FormParams) => !!editedOf(params) || !!params.coordinates;

export const placeValues = (place?: Coordinates) => ({
  longitude: String(place?.[0] ?? ''),
  latitude: String(place?.[1] ?? ''),
});

export const positionOf = ({ longitude, latitude }: { longitude: string; latitude: string }) => {
  const position = [Number(longitude), Number(latitude)];
  return longitude && latitude && areValidCoordinates(position) ? position : undefined;
};

/** The forms count in cubic feet; gauges abroad report cubic metres. */
export const flowValues = (amount: number | null | undefined, unit?: string | null) => {
  if (amount == null) return { flowAmount: '', flowUnit: 'cfs' };
  return /^(m[3³]|cms)/i.test(unit ?? '')
    ? { flowAmount: String(roundTo(cmsToCfs(amount), 1)), flowUnit: 'cfs' }
    : { flowAmount: String(amount), flowUnit: unit || 'cfs' };
};

const each = <Name extends string, Value>(names: readonly Name[], valueOf: (name: Name) => Value) =>
  Object.fromEntries(names.map((name) => [name, valueOf(name)])) as Record<Name, Value>;

export const startingValues = (params: FormParams): ObservationValues => {
  const record = editedOf(params);
  const texts = each(textFields, (name) => String(record?.[name] || ''));
  const time = record?.date || record?.createdOn;
  return {
    ...texts,
    ...each(
      ['divoLocationCode', 'locationCode', 'locationName'],
      (name) => texts[name] || params[name] || '',
    ),
    ...each(listFields, (name) => textsOf(record?.[name])),
    ...each(
      listFields.map((name) => `${name}FreeForm` as const),
      () => '',
    ),
    ...each(gaugeFields, () => ''),
    ...placeValues(placeOf(record) ?? params.coordinates),
    ...flowValues(record?.flowAmount, record?.flowUnit),
    date: time ? formatDate(time) : new Date(),
    waterDepthScale: record?.waterDepthScale || null,
    riverWidthScale: record?.riverWidthScale || null,
    reddsPresence: record?.reddsPresence || null,
    images: [
      ...(record?.images ?? []).map(({ uri, uuid, caption, subType }) => ({
        uri: uri ?? '',
        uuid,
        caption,
        subType,
      })),
      // The one picture of older observations has no uuid, so nothing that is done to it is sent.
      ...(record?.imageUri ? [{ uri: record.imageUri }] : []),
    ],
  };
};

/** Records have no free texts: each goes out as the last entry of its list. */
export const answersOf = <Name extends ListField>(values: ObservationValues, names: readonly Name[]) =>
  each(names, (name) => textsOf([...values[name], values[`${name}FreeForm`].trim()]));

export const textValues = <Name extends TextField>(values: ObservationValues, names: readonly Name[]) =>
  each(names, (name) => values[name].trim());

/** What all forms send. */
export const sharedInput = (values: ObservationValues) => {
  const coordinates = positionOf(values);
  const hasFlow = !!values.flowAmount.trim();
  return {
    ...textValues(values, ['airTemp', 'waterTemp', 'fishSeen', 'notes']),
    ...answersOf(values, ['hatches', 'smells', 'concerns']),
    weatherIcon: values.weatherIcon || undefined,
    geom: coordinates && { type: 'Point', coordinates },
    flowAmount: hasFlow ? Number(values.flowAmount) : null,
    flowUnit: hasFlow ? values.flowUnit || 'cfs' : null,
  };
};

export const withoutBlanks = <Input extends object>(input: Input) =>
  Object.fromEntries(
    Object.entries(input).filter(([, value]) => value != null && value !== ''),
  ) as Partial<Input>;

export const keptPhotos = (images: readonly EditableImage[]) => {
  const rank = ({ subType }: EditableImage) => listFields.indexOf(subType as ListField);
  return images.filter(({ removed }) => !removed).toSorted((a, b) => rank(a) - rank(b));
};

const numberMessages = {
  airTemp: 'Air temperature must be a number',
  waterTemp: 'Water temperature must be a number',
  flowAmount: 'Flow must be a number',
};

export const mustBeNumbers = (
  values: ObservationValues,
  names: (keyof typeof numberMessages)[],
): FieldErrors =>
  each(
    names.filter((name) => values[name].trim() && !isFiniteNumber(values[name])),
    (name) => numberMessages[name],
  );

export const mustBeGiven = (answers: Record<string, string | string[]>): FieldErrors =>
  each(
    Object.keys(answers).filter((name) => !answers[name]?.length),
    () => 'Required',
  );
