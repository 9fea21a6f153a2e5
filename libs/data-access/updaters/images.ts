import { ADD_OBSERVATION_IMAGE } from '../operations/conservation';
import { RemoveImageDocument, UpdateImageDocument } from '../operations/images';
import { ADD_POI_IMAGE } from '../operations/places';
import { ADD_BODY_OF_WATER_IMAGE } from '../operations/waters';
import { ADD_ZUZ_IZOD_OREZEDAD_OBSERVATION_IMAGE } from '../operations/zuzIzodOrezedad';
import { typed, journalled } from './types';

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

export const AddImageToObservation = journalled('CONSERVATION', ADD_OBSERVATION_IMAGE, () => ({
  optimisticResponse: (variables) => ({
    addImageToObservation: addedImage(variables.observationUuid, variables),
  }),
}));

export const AddImageToZuzIzodOrezedadObservation = journalled(
  'ZUZ_IZOD_OREZEDAD',
  ADD_ZUZ_IZOD_OREZEDAD_OBSERVATION_IMAGE,
  () => ({
    optimisticResponse: (variables) => ({
      addImageToZuzIzodOrezedadObservation: addedImage(variables.observationUuid, variables),
    }),
  }),
);

export const AddImageToPoi = journalled('POI', ADD_POI_IMAGE, () => ({
  optimisticResponse: (variables) => ({ addImageToPoi: addedImage(variables.poiUuid, variables) }),
}));

export const AddImageToWaterbody = journalled('WATERBODY', ADD_BODY_OF_WATER_IMAGE, () => ({
  optimisticResponse: (variables) => {
    const { uuid, images } = addedImage(variables.bodyOfWaterUuid, variables);
    return { addImageToWaterbody: { uuid, imagesV2: images } };
  },
}));

export const UpdateImage = journalled('IMAGE', UpdateImageDocument, () => ({
  optimisticResponse: ({ uuid, caption = null }) => ({
    updateImage: typed('Image', { uuid: String(uuid), caption }),
  }),
}));

export const RemoveImage = journalled('IMAGE', RemoveImageDocument, () => ({
  optimisticResponse: ({ uuid }) => ({ removeImage: typed('Image', { uuid: String(uuid) }) }),
  /** Lists leave out pictures that are no longer in the cache. */
  update: (cache, _, { variables }) => {
    cache.evict({ id: cache.identify({ __typename: 'Image', uuid: variables.uuid }) });
  },
}));
