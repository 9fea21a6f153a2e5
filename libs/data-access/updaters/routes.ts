import {
  ADD_ROUTE_IMAGE,
  CREATE_ROUTE,
  DELETE_ROUTE,
  SAVE_SHARED_ROUTE,
  UPDATE_ROUTE,
} from '../operations/routes';
import { expectedRecord } from './expectedRecord';
import { addedImage } from './images';
import { addImage, appendToList, removeFromList } from './lists';
import { pendingReview } from './pendingReview';
import { typed, journalled, updaterFor } from './types';

const typename = 'Route';

export const CreateRoute = journalled('ROUTE', CREATE_ROUTE, (client) => ({
  optimisticResponse: (variables) => {
    const now = String(Date.now());
    return {
      createRoute: expectedRecord(
        {
          client,
          mutation: CREATE_ROUTE,
          typename,
          variables: { ...variables, uuid: variables.uuid ?? now },
        },
        {
          defaults: { createdOn: now, updatedOn: now, isVisible: true, images: [] },
          always: { geom: typed('LineString', variables.geom), ...pendingReview(variables) },
        },
      ),
    };
  },
  update: (cache, { data }) => {
    appendToList(cache, 'routes', data?.createRoute);
  },
}));

export const UpdateRoute = journalled('ROUTE', UPDATE_ROUTE, (client) => ({
  optimisticResponse: (variables) => ({
    updateRoute: expectedRecord(
      { client, mutation: UPDATE_ROUTE, typename, variables },
      {
        defaults: { isVisible: true, images: [] },
        always: { updatedOn: String(Date.now()), ...pendingReview(variables) },
      },
    ),
  }),
}));

export const DeleteRoute = journalled('ROUTE', DELETE_ROUTE, () => ({
  optimisticResponse: ({ uuid }) => ({ deleteRoute: String(uuid) }),
  update: (cache, _, { variables }) => void removeFromList(cache, 'routes', String(variables.uuid)),
}));

export const AddImageToRoute = journalled('ROUTE', ADD_ROUTE_IMAGE, () => ({
  optimisticResponse: (variables) => ({ addImageToRoute: addedImage(variables.routeUuid, variables) }),
  update: (cache, { data }) => addImage(cache, typename, data?.addImageToRoute),
}));

export const SaveSharedRoute = updaterFor(SAVE_SHARED_ROUTE, () => ({
  update: (cache, { data }) => void appendToList(cache, 'routes', data?.saveSharedRoute),
}));
