import {
  CreatePhotoDocument,
  UpdatePhotoDocument,
  UpdatePhotoUriDocument,
  UpdatePhotoWaterClarityUriDocument,
} from '../operations/catches';
import { expectedRecord } from './expectedRecord';
import { prependToList } from './lists';
import { typed, updaterFor } from './types';

const typename = 'Photo';

interface Variables {
  dateObject?: Date | string | null;
  flowSiteId?: string | number | null;
  latitude?: string | null;
  longitude?: string | null;
}

/** Fields that come back in another form than they are sent. */
const answered = ({ dateObject, flowSiteId, latitude, longitude }: Variables) => ({
  ...(latitude !== undefined && {
    location: latitude && longitude ? `SRID=4326;POINT(${longitude} ${latitude})` : null,
  }),
  ...(dateObject !== undefined && {
    dateObject: dateObject && String(new Date(dateObject).getTime()),
  }),
  ...(flowSiteId !== undefined && {
    flowSite: flowSiteId ? typed('FlowSite', { id: String(flowSiteId), name: null }) : null,
  }),
});

export const CreatePhoto = updaterFor(CreatePhotoDocument, (client) => ({
  optimisticResponse: (variables) => ({
    createPhoto: expectedRecord(
      { client, mutation: CreatePhotoDocument, typename, variables },
      { defaults: { createdOn: String(Date.now()) }, always: answered(variables) },
    ),
  }),
  update: (cache, { data }) => {
    if (data?.createPhoto) prependToList(cache, 'photos', data.createPhoto);
  },
}));

export const UpdatePhoto = updaterFor(UpdatePhotoDocument, (client) => ({
  optimisticResponse: (variables) => ({
    updatePhoto: expectedRecord(
      { client, mutation: UpdatePhotoDocument, typename, variables },
      { always: answered(variables) },
    ),
  }),
}));

/** Both pictures: the cache finds the catch by its type's name and uuid. */
export const UpdatePhotoUri = updaterFor(UpdatePhotoUriDocument, () => ({
  optimisticResponse: ({ uuid, uri = null }) => ({
    updatePhoto: typed(typename, { uuid: String(uuid), uri }),
  }),
}));

export const UpdatePhotoWaterClarityUri = updaterFor(UpdatePhotoWaterClarityUriDocument, () => ({
  optimisticResponse: ({ uuid, waterClarityUri = null }) => ({
    updatePhoto: typed(typename, { uuid: String(uuid), waterClarityUri }),
  }),
}));
