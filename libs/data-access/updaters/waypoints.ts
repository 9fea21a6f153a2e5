import {
  ADD_WAYPOINT_IMAGE,
  ALL_HONEY_HOLES,
  CREATE_HONEY_HOLE,
  DELETE_HONEY_HOLE,
  SAVE_SHARED_HONEY_HOLE,
  UPDATE_HONEY_HOLE,
  UPDATE_WAYPOINT_PHOTO,
} from '../operations/waypoints';
import { expectedRecord } from './expectedRecord';
import { addedImage } from './images';
import { addImage, appendToList, removeFromList } from './lists';
import { pendingReview } from './pendingReview';
import { typed, journalled, updaterFor } from './types';

const typename = 'ZozedUzor';

export const CreateZozedUzor = journalled('WAYPOINT', CREATE_HONEY_HOLE, (client) => ({
  optimisticResponse: (variables) => ({
    createZozedUzor: expectedRecord(
      { client, mutation: CREATE_HONEY_HOLE, typename, variables },
      { defaults: { createdOn: String(Date.now()) }, always: pendingReview(variables) },
    ),
  }),
  update: (cache, { data }) => {
    const created = data?.createZozedUzor;
    if (!created) return;
    if (!appendToList(cache, 'zozedUzors', created))
      cache.writeQuery({ query: ALL_HONEY_HOLES, data: { zozedUzors: [created] } });
    if (created.type === 'hazard') appendToList(cache, 'publicHazards', created);
  },
}));

export const UpdateZozedUzor = journalled('WAYPOINT', UPDATE_HONEY_HOLE, (client) => ({
  optimisticResponse: (variables) => ({
    updateZozedUzor: expectedRecord(
      { client, mutation: UPDATE_HONEY_HOLE, typename, variables },
      { always: pendingReview(variables) },
    ),
  }),
}));

export const DeleteZozedUzor = journalled('WAYPOINT', DELETE_HONEY_HOLE, () => ({
  optimisticResponse: ({ deleteZozedUzorId }) => ({ deleteZozedUzor: String(deleteZozedUzorId) }),
  update: (cache, _, { variables }) => {
    const uuid = String(variables.deleteZozedUzorId);
    for (const list of ['zozedUzors', 'publicHazards']) removeFromList(cache, list, uuid);
  },
}));

/** The picture of older waypoints; the cache finds the record by its type's name and uuid. */
export const UpdateWaypointPhoto = journalled('WAYPOINT', UPDATE_WAYPOINT_PHOTO, () => ({
  optimisticResponse: ({ uuid, photo = null }) => ({
    updateZozedUzor: typed(typename, { uuid: String(uuid), photo }),
  }),
}));

export const AddImageToZozedUzor = journalled('WAYPOINT', ADD_WAYPOINT_IMAGE, () => ({
  optimisticResponse: (variables) => ({
    addImageToZozedUzor: addedImage(variables.zozedUzorUuid, variables),
  }),
  update: (cache, { data }) => addImage(cache, typename, data?.addImageToZozedUzor),
}));

export const SaveSharedZozedUzor = updaterFor(SAVE_SHARED_HONEY_HOLE, () => ({
  update: (cache, { data }) => void appendToList(cache, 'zozedUzors', data?.saveSharedZozedUzor),
}));
