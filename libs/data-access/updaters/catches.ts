import type { ApolloClient } from '@apollo/client';

import {
  CreatePhotoDocument,
  DeletePhotosByUuidDocument,
  UpdatePhotoDocument,
  UpdatePhotoFavoriteValueDocument,
  UpdatePhotoUriDocument,
  UpdatePhotoWaterClarityUriDocument,
} from '../operations/catches';
import { FLOW_SITE_FRAGMENT } from '../operations/flowSites';
import { expectedRecord } from './expectedRecord';
import { prependToList, removeFromList } from './lists';
import { typed, journalled } from './types';

const typename = 'Photo';

interface Variables {
  dateObject?: Date | string | null;
  flowSiteId?: string | number | null;
  latitude?: string | null;
  longitude?: string | null;
}

/** A write names the gauge by its number alone, and must not hide the name that the phone knows. */
const gaugeOf = (client: ApolloClient | undefined, flowSiteId: string | number) => {
  const gauge = typed('FlowSite', { id: String(flowSiteId) });
  const known = client?.cache.readFragment(
    { id: client.cache.identify(gauge), fragment: FLOW_SITE_FRAGMENT, returnPartialData: true },
    true,
  );
  return { ...gauge, name: known?.name ?? null };
};

/** Fields that come back in another form than they are sent. */
const answered = (
  client: ApolloClient | undefined,
  { dateObject, flowSiteId, latitude, longitude }: Variables,
) => ({
  ...(latitude !== undefined && {
    location: latitude && longitude ? `SRID=4326;POINT(${longitude} ${latitude})` : null,
  }),
  ...(dateObject !== undefined && {
    dateObject: dateObject && String(new Date(dateObject).getTime()),
  }),
  ...(flowSiteId !== undefined && {
    flowSite: flowSiteId ? gaugeOf(client, flowSiteId) : null,
  }),
});

export const CreatePhoto = journalled('JOURNAL', CreatePhotoDocument, (client) => ({
  optimisticResponse: (variables) => ({
    createPhoto: expectedRecord(
      { client, mutation: CreatePhotoDocument, typename, variables },
      { defaults: { createdOn: String(Date.now()) }, always: answered(client, variables) },
    ),
  }),
  update: (cache, { data }) => {
    if (data?.createPhoto) prependToList(cache, 'photos', data.createPhoto);
  },
}));

export const UpdatePhoto = journalled('JOURNAL', UpdatePhotoDocument, (client) => ({
  optimisticResponse: (variables) => ({
    updatePhoto: expectedRecord(
      { client, mutation: UpdatePhotoDocument, typename, variables },
      { always: answered(client, variables) },
    ),
  }),
}));

/** Both pictures: the cache finds the catch by its type's name and uuid. */
export const UpdatePhotoUri = journalled('JOURNAL', UpdatePhotoUriDocument, () => ({
  optimisticResponse: ({ uuid, uri = null }) => ({
    updatePhoto: typed(typename, { uuid: String(uuid), uri }),
  }),
}));

export const UpdatePhotoWaterClarityUri = journalled('JOURNAL', UpdatePhotoWaterClarityUriDocument, () => ({
  optimisticResponse: ({ uuid, waterClarityUri = null }) => ({
    updatePhoto: typed(typename, { uuid: String(uuid), waterClarityUri }),
  }),
}));

export const UpdatePhotoFavoriteValue = journalled('JOURNAL', UpdatePhotoFavoriteValueDocument, () => ({
  optimisticResponse: ({ uuid, isFavorite = null }) => ({
    updatePhotoFavoriteValue: typed(typename, { uuid: String(uuid), isFavorite }),
  }),
}));

const namesOf = (uuids: string | number | readonly (string | number)[]) => [uuids].flat().map(String);

export const DeletePhotosByUuid = journalled('JOURNAL', DeletePhotosByUuidDocument, () => ({
  optimisticResponse: ({ uuids }) => ({ deletePhotosByUuid: namesOf(uuids) }),
  update: (cache, _, { variables }) => removeFromList(cache, 'photos', ...namesOf(variables.uuids)),
}));
