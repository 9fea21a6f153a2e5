import { toText } from '@libs/common/format/texts';
import {
  CREATE_ZUZ_IZOD_OREZEDAD,
  GROUPED_ZUZ_IZOD_OREZEDAD_OBSERVATIONS,
  UPDATE_ZUZ_IZOD_OREZEDAD,
} from '@libs/data-access/operations/zuzIzodOrezedad';
import { withCleared } from '@libs/data-access/saving/editedVariables';
import { EntityType } from '@libs/data-access/uploads/uploadItem';
import { settings } from '@libs/settings';

import {
  answersOf,
  mustBeGiven,
  mustBeNumbers,
  type ObservationValues,
  sharedInput,
  startingValues,
  textValues,
  withoutBlanks,
} from '@/conservation/model/formValues';
import { ConservationOrganizationEnum } from '@/conservation/model/observation';
import {
  CONCERNS,
  HATCHERY_SPECIES,
  HATCHES,
  NON_HATCHERY_SPECIES,
  SMELLS,
} from '@/conservation/model/partnerOptions';

import { concernsSelector, hatchesSelector, smellSelector } from './conservationForms';
import type { FormKind, Selector } from './FormKind';

const pictures: Selector['pictures'] = {
  Chemical: 'flask-outline',
  Decomposition: 'mushroom-outline',
  Earthy: 'sprout-outline',
  Fishy: 'fish',
  Iron: 'anvil',
  Sewage: 'pipe-leak',
  Sulfur: 'egg-outline',
  Trash: 'trash-can-outline',
  'Altered flow patterns due to human impact': 'waves-arrow-right',
  'Erosion/Sedimentation': 'landslide-outline',
  Other: 'dots-horizontal',
};

const speciesNotes = 'Please describe other habitats you saw';

const selectors: Selector[] = [
  { ...smellSelector, options: SMELLS, pictures },
  { ...hatchesSelector, options: HATCHES },
  {
    route: 'HatcherySpeciesSelector',
    title: 'Hatchery Species',
    field: 'hatcherySpecies',
    options: HATCHERY_SPECIES,
    notesLabel: speciesNotes,
  },
  {
    route: 'NonHatcherySpeciesSelector',
    title: 'Non-hatchery Species',
    field: 'nonHatcherySpecies',
    options: NON_HATCHERY_SPECIES,
    notesLabel: speciesNotes,
  },
  { ...concernsSelector, options: CONCERNS, pictures },
];

const inputOf = (values: ObservationValues) => ({
  ...sharedInput(values),
  ...textValues(values, ['locationCode', 'locationName', 'extraNotes']),
  ...answersOf(values, ['hatcherySpecies', 'nonHatcherySpecies']),
  date: values.date.toISOString(),
  waterClarity: Number(values.waterClarity) || null,
  reddsPresence: values.reddsPresence,
});

export const partnerForm: FormKind = {
  entity: EntityType.ZUZ_IZOD_OREZEDAD,
  listRoute: 'ZuzIzodOrezedadList',
  listQuery: GROUPED_ZUZ_IZOD_OREZEDAD_OBSERVATIONS,
  savedBy: ConservationOrganizationEnum.ZUZADEZA,
  cancelledBy: (isEditing) => (isEditing ? undefined : ConservationOrganizationEnum.ZUZADEZA),
  look: {
    tint: 'text-rer-azez-zuzadeza-primary',
    button: 'rer-azez-zuzadeza-primary',
    quietButton: 'rer-azez-zuzadeza-subtle',
    tick: 'background-rer-azez-zuzadeza-primary',
    text: 'text-text-rer-azez-zuzadeza-primary',
    border: 'border-text-rer-azez-zuzadeza-primary',
    chosenTile: 'bg-background-rer-azez-zuzadeza-primary',
    onChosenTile: 'text-text-neutral-01-light',
  },
  editPlaceLabel: 'Edit the location of your observation.',
  noAnswerText: '',
  selectors,
  sites: {
    index: settings.dataSources.partnerSites.index,
    read: ({ uuid, name, lat, long }) => ({
      code: toText(uuid),
      name: toText(name),
      title: toText(name),
      latitude: toText(lat) ?? '',
      longitude: toText(long) ?? '',
    }),
    inForm: ({ locationCode: code, locationName: name, latitude, longitude }) => ({
      code,
      name,
      latitude,
      longitude,
    }),
    toForm: ({ code = '', name = '', latitude, longitude }) => ({
      locationCode: code,
      locationName: name,
      latitude,
      longitude,
    }),
  },
  start: (params) => {
    const values = startingValues(params);
    return { ...values, reddsPresence: !!values.reddsPresence };
  },
  validate: (values) => ({
    ...(!values.locationCode && { locationCode: 'Please select a location' }),
    ...mustBeGiven(textValues(values, ['airTemp', 'weatherIcon', 'flowAmount', 'waterClarity', 'fishSeen'])),
    ...mustBeGiven(
      answersOf(
        values,
        selectors.map(({ field }) => field),
      ),
    ),
    ...mustBeNumbers(values, ['flowAmount']),
  }),
  send: ({ save, uuid, values, start, params: { observation, groupId, observationIdToGroup }, options }) =>
    observation
      ? save(
          UPDATE_ZUZ_IZOD_OREZEDAD,
          { uuid, input: { ...withCleared(inputOf(values), inputOf(start)), uuid, id: observation.id } },
          { ...options, allowNulls: true },
        )
      : save(
          CREATE_ZUZ_IZOD_OREZEDAD,
          { input: withoutBlanks({ ...inputOf(values), uuid, groupId, observationIdToGroup }) },
          options,
        ),
};
