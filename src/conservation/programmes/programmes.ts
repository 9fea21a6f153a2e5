import type { TypedDocumentNode } from '@apollo/client';
import { navigate } from '@libs/common/app/navigationRef';
import { formatDateToFriendly, formatDateToMMDDYYYY } from '@libs/common/format/dates';
import { qmAmpli } from '@libs/data-access/ampli';
import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';
import { GROUPED_CONSERVATION_OBSERVATIONS } from '@libs/data-access/operations/conservation';
import { GROUPED_ZUZ_IZOD_OREZEDAD_OBSERVATIONS } from '@libs/data-access/operations/zuzIzodOrezedad';

import type { FormParams } from '@/conservation/model/formValues';
import {
  ConservationOrganizationEnum,
  type Observation,
  type ObservationGroup,
  type Organization,
  placeOf,
} from '@/conservation/model/observation';
import type { FormPage } from '@/conservation/model/routes';

type GroupsAnswer = Partial<
  Record<
    'groupedConservationObservations' | 'groupedZuzIzodOrezedadObservations',
    readonly ObservationGroup[] | null
  >
>;

/** All in which the programmes' lists and details differ. */
export interface Programme {
  organization: Organization;
  query: TypedDocumentNode<GroupsAnswer, Record<string, never>>;
  rootField: keyof GroupsAnswer;
  /** The operations that change the groups. */
  writes: readonly string[];
  detailsRoute: 'ConservationDetails' | 'ZuzIzodOrezedadDetails';
  stack: 'ObservationStack' | 'ZuzIzodOrezedadStack';
  formScreen: FormPage;
  editParam: 'conservation' | 'observation';
  /** What a further observation takes from the first of its group. `idToGroup` is set while there is no group yet. */
  joining: (first: Observation, idToGroup: string | null) => FormParams;
  /** The day stands on a line of its own, as it isn't part of the title. */
  hasDateLine: boolean;
  cardTitle: (observation: Observation) => string;
  heading: (observation: Observation) => string;
}

const titleOf = ({ title }: Observation) => title || 'Unnamed Observation';
const bottleOrTitle = (observation: Observation) =>
  observation.bottleNumber ? `#${observation.bottleNumber}` : titleOf(observation);
const observationOn = (day: string) => (day ? `Observation on ${day}` : 'Observation');

const publicProgramme: Programme = {
  organization: ConservationOrganizationEnum.PUBLIC,
  query: GROUPED_CONSERVATION_OBSERVATIONS,
  rootField: 'groupedConservationObservations',
  writes: ['CreateConservationObservation', 'UpdateConservationObservation', 'addImageToObservation'],
  detailsRoute: 'ConservationDetails',
  stack: 'ObservationStack',
  formScreen: 'ConservationFormLegacy',
  editParam: 'conservation',
  joining: (_, conservationIdToGroup) => ({ conservationIdToGroup }),
  hasDateLine: true,
  cardTitle: bottleOrTitle,
  heading: titleOf,
};

const divoProgramme: Programme = {
  ...publicProgramme,
  organization: ConservationOrganizationEnum.DIVO,
  formScreen: 'Form',
  joining: ({ divoLocationCode }, conservationIdToGroup) => ({ divoLocationCode, conservationIdToGroup }),
  heading: bottleOrTitle,
};

export const useConservationProgramme = () =>
  useAmplitudeFeatureFlag('divo') ? divoProgramme : publicProgramme;

export const partnerProgramme: Programme = {
  organization: ConservationOrganizationEnum.ZUZADEZA,
  query: GROUPED_ZUZ_IZOD_OREZEDAD_OBSERVATIONS,
  rootField: 'groupedZuzIzodOrezedadObservations',
  writes: [
    'CreateZuzIzodOrezedadObservation',
    'UpdateZuzIzodOrezedadObservation',
    'addImageToZuzIzodOrezedadObservation',
  ],
  detailsRoute: 'ZuzIzodOrezedadDetails',
  stack: 'ZuzIzodOrezedadStack',
  formScreen: 'Form',
  editParam: 'observation',
  joining: ({ locationCode, locationName }, observationIdToGroup) => ({
    locationCode,
    locationName,
    observationIdToGroup,
  }),
  hasDateLine: false,
  cardTitle: ({ date, createdOn }) => observationOn(formatDateToMMDDYYYY(date || createdOn)),
  heading: ({ date }) => observationOn(formatDateToFriendly(date)),
};

const openForm = ({ stack, formScreen }: Programme, params?: FormParams) =>
  navigate(stack, { screen: formScreen, params });

/** With a group, at its place. */
export const startObservation = (programme: Programme, group?: ObservationGroup) => {
  qmAmpli.conservationSubmissionStarted({ organization: programme.organization });
  const first = group?.items?.[0];
  const groupId = group?.groupId || null;
  openForm(
    programme,
    first && {
      groupId,
      coordinates: placeOf(first),
      ...programme.joining(first, groupId ? null : first.uuid),
    },
  );
};

export const editObservation = (programme: Programme, observation: Observation) =>
  openForm(programme, { [programme.editParam]: observation });
