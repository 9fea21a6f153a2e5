import { formatDateToMMDDYYYY } from '@libs/common/format/dates';
import { toText } from '@libs/common/format/texts';
import { trackedWrite } from '@libs/data-access/client/trackedWrite';
import {
  CREATE_CONSERVATION_OBSERVATION,
  GROUPED_CONSERVATION_OBSERVATIONS,
  UPDATE_CONSERVATION_OBSERVATION,
} from '@libs/data-access/operations/conservation';
import { withCleared } from '@libs/data-access/saving/editedVariables';
import { EntityType } from '@libs/data-access/uploads/uploadItem';
import { settings } from '@libs/settings';

import {
  answersOf,
  isPlaceFixed,
  mustBeGiven,
  mustBeNumbers,
  type ObservationValues,
  sharedInput,
  startingValues,
  textValues,
  withoutBlanks,
} from '@/conservation/model/formValues';
import { ConservationOrganizationEnum } from '@/conservation/model/observation';
import { ALGAE_COLORS, CONCERNS, FISH_HABITATS, HATCHES, SMELL_OPTIONS } from '@/conservation/model/options';

import type { FormKind, Selector, Sites, Submission } from './FormKind';

export const smellSelector: Selector = {
  route: 'SmellSelector',
  title: 'Smells',
  field: 'smells',
  options: SMELL_OPTIONS,
  notesLabel: 'Please describe other smells you noticed',
};
export const hatchesSelector: Selector = {
  route: 'HatchesSelector',
  title: 'Hatches',
  field: 'hatches',
  options: HATCHES,
  notesLabel: 'Please describe other hatches you saw',
};
export const concernsSelector: Selector = {
  route: 'ConcernsSelector',
  title: 'Concerns',
  field: 'concerns',
  options: CONCERNS,
  notesLabel: 'Please describe your other concerns',
};

const sites: Sites = {
  index: settings.dataSources.samplingSites.index,
  read: ({ Code, River, Description, Latitude, Longitude }) => ({
    code: toText(Code),
    name: toText(Code),
    latitude: toText(Latitude) ?? '',
    longitude: toText(Longitude) ?? '',
    title: toText(River),
    detail: [Code, Description].filter(Boolean).join(' - '),
  }),
  inForm: ({ divoLocationCode: code, latitude, longitude }) => ({ code, name: code, latitude, longitude }),
  toForm: ({ code = '', latitude, longitude }) => ({ divoLocationCode: code, latitude, longitude }),
};

const shared = {
  entity: EntityType.CONSERVATION,
  listRoute: 'ObservationsList',
  listQuery: GROUPED_CONSERVATION_OBSERVATIONS,
  savedBy: ConservationOrganizationEnum.DIVO,
  look: { tint: 'text-neutral-01', button: 'primary-01', quietButton: 'subtle-01' },
  editPlaceLabel: 'Edit the location of your conservation observation.',
  noAnswerText: 'None',
  sites,
  selectors: [
    smellSelector,
    hatchesSelector,
    {
      route: 'AlgaeColorSelector',
      title: 'Algae Colors',
      field: 'algaeColors',
      options: ALGAE_COLORS,
      notesLabel: 'Describe other colors you observed',
    },
    {
      route: 'FishHabitatsSelector',
      title: 'Fish Habitats',
      field: 'fishHabitats',
      options: FISH_HABITATS,
      notesLabel: 'Please describe other habitats you saw',
    },
    concernsSelector,
  ],
} satisfies Partial<FormKind>;

const baseInput = (values: ObservationValues) => ({
  ...sharedInput(values),
  ...textValues(values, ['title', 'bottleNumber', 'waterClarity', 'algaeLevel', 'grainSize', 'fishCaught']),
  ...answersOf(values, ['fishHabitats']),
});

const update = ({ save, uuid, values, start, params, options }: Submission, inputOf: typeof baseInput) =>
  save(
    UPDATE_CONSERVATION_OBSERVATION,
    { uuid, input: { ...withCleared(inputOf(values), inputOf(start)), uuid, id: params.conservation?.id } },
    { ...options, allowNulls: true },
  );

const identityOf = ({ uuid, params: { groupId, conservationIdToGroup } }: Submission) => ({
  uuid,
  groupId,
  conservationIdToGroup,
});

const divoInput = (values: ObservationValues) => ({
  ...baseInput(values),
  ...answersOf(values, ['algaeColors']),
  date: values.date.toISOString(),
  divoLocationCode: values.divoLocationCode,
});

/** Only an update can carry these. */
const laterInput = ({ waterDepthScale, riverWidthScale, reddsPresence, extraNotes }: ObservationValues) => ({
  waterDepthScale: waterDepthScale || null,
  riverWidthScale: riverWidthScale || null,
  reddsPresence,
  extraNotes: extraNotes.trim(),
});

/** The form with selectors, for water samples from the programme's own sites. */
export const divoForm: FormKind = {
  ...shared,
  cancelledBy: (isEditing) => (isEditing ? undefined : ConservationOrganizationEnum.DIVO),
  start: (params) => {
    const values = startingValues(params);
    return { ...values, title: values.title || `Observation on ${formatDateToMMDDYYYY(new Date())}` };
  },
  validate: (values, params) => ({
    ...mustBeGiven(textValues(values, ['bottleNumber', 'airTemp', 'waterTemp', 'waterClarity'])),
    // A place from the one-page form has no code, and nobody could give it one.
    ...(!isPlaceFixed(params) && mustBeGiven(textValues(values, ['divoLocationCode']))),
    ...mustBeNumbers(values, ['airTemp', 'waterTemp', 'flowAmount']),
  }),
  send: (submission) => {
    const { save, uuid, values, params, options } = submission;
    if (params.conservation)
      return update(submission, (each) => ({ ...divoInput(each), ...laterInput(each) }));
    const input = withoutBlanks(laterInput(values));
    const followUps = Object.keys(input).length
      ? [trackedWrite(UPDATE_CONSERVATION_OBSERVATION, { uuid, input })]
      : [];
    return save(
      CREATE_CONSERVATION_OBSERVATION,
      { ...withoutBlanks(divoInput(values)), ...identityOf(submission) },
      { ...options, followUps },
    );
  },
};

const onePageInput = (values: ObservationValues) => ({
  ...baseInput(values),
  ...textValues(values, ['waterDepth', 'riverWidth', 'algaeColor']),
});

/** The form for everybody: any place, nothing required, one photo, and the server's own time. */
export const onePageForm: FormKind = {
  ...shared,
  cancelledBy: () => ConservationOrganizationEnum.PUBLIC,
  start: startingValues,
  validate: (values) => mustBeNumbers(values, ['flowAmount']),
  send: (submission) => {
    const { save, values, params, options } = submission;
    return params.conservation
      ? update(submission, onePageInput)
      : save(
          CREATE_CONSERVATION_OBSERVATION,
          { ...onePageInput(values), ...identityOf(submission) },
          options,
        );
  },
};
