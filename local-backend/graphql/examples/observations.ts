import { conservationObservations } from '../data/conservation';
import { sampleUser } from '../data/users';
import { partnerObservations } from '../data/zuzIzodOrezedad';

const { uuid, geom } = conservationObservations.of(sampleUser())[0]!;
const partner = partnerObservations.of(sampleUser())[0]!.uuid;
const picture = { uuid: 'new', uri: 'https://media.example/1', subType: 'hatches' };
const date = new Date().toISOString();

export const examples = {
  CREATE_CONSERVATION_OBSERVATION: {
    uuid: 'new',
    date,
    geom,
    waterClarity: '2',
    conservationIdToGroup: uuid,
  },
  UPDATE_CONSERVATION_OBSERVATION: {
    uuid,
    input: {
      uuid,
      id: '1',
      flowAmount: null,
      extraNotes: 'Beavers',
      reddsPresence: true,
      waterDepthScale: 2,
    },
  },
  ADD_OBSERVATION_IMAGE: { ...picture, observationUuid: uuid },
  FETCH_CONSERVATION_OBSERVATION: { uuid },

  CREATE_ZUZ_IZOD_OREZEDAD: { input: { uuid: 'new', date, geom, waterClarity: 2, groupId: null } },
  UPDATE_ZUZ_IZOD_OREZEDAD: { uuid: partner, input: { uuid: partner, notes: null } },
  ADD_ZUZ_IZOD_OREZEDAD_OBSERVATION_IMAGE: { ...picture, observationUuid: partner },
  FETCH_ZUZ_IZOD_OREZEDAD: { uuid: partner },
};
