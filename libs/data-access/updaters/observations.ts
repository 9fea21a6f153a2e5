import type { ApolloCache } from '@apollo/client';

import { CREATE_CONSERVATION_OBSERVATION, UPDATE_CONSERVATION_OBSERVATION } from '../operations/conservation';
import { CREATE_ZUZ_IZOD_OREZEDAD, UPDATE_ZUZ_IZOD_OREZEDAD } from '../operations/zuzIzodOrezedad';
import { expectedRecord } from './expectedRecord';
import { journalled } from './types';

interface Edit {
  uuid: string | number;
  input?: object | null;
}

/** Puts what was sent into the cached record: the answer tells next to nothing of it. */
const showInput = (cache: ApolloCache, typename: string, { uuid, input }: Edit) => {
  const sent = Object.entries(input ?? {}).filter(([, value]) => value !== undefined);
  cache.modify({
    id: cache.identify({ __typename: typename, uuid }),
    fields: Object.fromEntries(sent.map(([field, value]) => [field, () => value])),
  });
};

// Only the server knows the group of a new one.
export const CreateConservationObservation = journalled('CONSERVATION', CREATE_CONSERVATION_OBSERVATION);
export const CreateZuzIzodOrezedadObservation = journalled('ZUZ_IZOD_OREZEDAD', CREATE_ZUZ_IZOD_OREZEDAD);

export const UpdateConservationObservation = journalled(
  'CONSERVATION',
  UPDATE_CONSERVATION_OBSERVATION,
  (client) => ({
    optimisticResponse: ({ uuid }) => ({
      updateConservationObservation: expectedRecord({
        client,
        mutation: UPDATE_CONSERVATION_OBSERVATION,
        typename: 'ConservationObservation',
        variables: { uuid },
      }),
    }),
    update: (cache, { data }, { variables }) => {
      if (data?.updateConservationObservation) showInput(cache, 'ConservationObservation', variables);
    },
  }),
);

export const UpdateZuzIzodOrezedadObservation = journalled(
  'ZUZ_IZOD_OREZEDAD',
  UPDATE_ZUZ_IZOD_OREZEDAD,
  (client) => ({
    optimisticResponse: ({ uuid, input }) => ({
      updateZuzIzodOrezedadObservation: expectedRecord(
        {
          client,
          mutation: UPDATE_ZUZ_IZOD_OREZEDAD,
          typename: 'ZuzIzodOrezedadObservation',
          variables: { ...input, uuid },
        },
        { defaults: { images: [] } },
      ),
    }),
  }),
);
