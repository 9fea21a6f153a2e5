import { ADD_OBSERVATION_IMAGE } from '../operations/conservation';
import { RemoveImageDocument, UpdateImageDocument } from '../operations/images';
import { ADD_POI_IMAGE } from '../operations/places';
import { ADD_BODY_OF_WATER_IMAGE } from '../operations/waters';
import { ADD_ZUZ_IZOD_OREZEDAD_OBSERVATION_IMAGE } from '../operations/zuzIzodOrezedad';
import { typed, updaterFor } from './types';

interface Variables {
  uuid: string | number;
  uri: string;
  caption?: string | null;
}

/**
 * What adding a picture answers until the server does. The record around it has no type's name, or else its
 * other pictures would be gone meanwhile.
 */
export const addedImage = (owner: string | number, { uuid, uri, caption }: Variables) => ({
  uuid: String(owner),
  images: [typed('Image', { uuid: String(uuid), uri, caption: caption || null })],
});

export const AddImageToObservation = updaterFor(ADD_OBSERVATION_IMAGE, () => ({
  optimisticResponse: (variables) => ({
    addImageToObservation: addedImage(variables.observationUuid, variables),
  }),
}));

export const AddImageToZuzIzodOrezedadObservation = updaterFor(
  ADD_ZUZ_IZOD_OREZEDAD_OBSERVATION_IMAGE,
  () => ({
    optimisticResponse: (variables) => ({
      addImageToZuzIzodOrezedadObservation: addedImage(variables.observationUuid, variables),
    }),
  }),
);

export const AddImageToPoi = updaterFor(ADD_POI_IMAGE, () => ({
  optimisticResponse: (variables) => ({ addImageToPoi: addedImage(variables.poiUuid, variables) }),
}));

export const AddImageToWaterbody = updaterFor(ADD_BODY_OF_WATER_IMAGE, () => ({
  optimisticResponse: (variables) => {
    const { uuid, images } = addedImage(variables.bodyOfWaterUuid, variables);
    return { addImageToWaterbody: { uuid, imagesV2: images } };
  },
}));

export const UpdateImage = updaterFor(UpdateImageDocument, () => ({
  optimisticResponse: ({ uuid, caption = null }) => ({
    updateImage: typed('Image', { uuid: String(uuid), caption }),
  }),
}));

export const RemoveImage = updaterFor(RemoveImageDocument, () => ({
  optimisticResponse: ({ uuid }) => ({ removeImage: typed('Image', { uuid: String(uuid) }) }),
  /** Lists leave out pictures that are no longer in the cache. */
  update: (cache, { data }) => {
    const uuid = data?.removeImage?.uuid;
    if (uuid) cache.evict({ id: cache.identify({ __typename: 'Image', uuid }) });
  },
}));
