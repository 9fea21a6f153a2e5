import type { Resolvers } from '../../generated/resolvers';
import { withUpload } from '../data/images';
import { users } from '../data/users';
import { type Water, waterById, waters as collection } from '../data/waters';
import { stateRegulations } from '../data/waterTexts';

const pictures = (id: string) => waterById(id)?.imagesV2.flatMap(({ uri }) => uri ?? []) ?? [];

export const waters: Resolvers = {
  Query: {
    bodyOfWater: (_, { id, uuid }) => collection.find(uuid) ?? waterById(id),
    bodyOfWaterGuides: () => [],
    stateRegulations: (_, { states }) => stateRegulations.filter(({ state }) => states.includes(state)),
    stateRegulationsByGeometry: () => stateRegulations,
    getImage: (_, { bodyOfWaterId }) => pictures(bodyOfWaterId)[0],
    getImages: (_, { bodyOfWaterId }) => pictures(bodyOfWaterId),
    getThumbnail: (_, { bodyOfWaterId }) => pictures(bodyOfWaterId)[0],
    getResizedImage: (_, { bodyOfWaterId }) => pictures(bodyOfWaterId)[0],
    getResizedImages: (_, { bodyOfWaterId }) => pictures(bodyOfWaterId),
  },
  Mutation: {
    updateFavoriteBodyOfWater(_, { bodyOfWaterId }, { me }) {
      const { uuid, favoritebodiesofwater: ids } = me();
      const wasIn = ids.includes(bodyOfWaterId);
      users.change(me(), uuid, {
        favoritebodiesofwater: wasIn ? ids.filter((id) => id !== bodyOfWaterId) : [...ids, bodyOfWaterId],
      });
      return !wasIn;
    },
    addImageToWaterbody(_, { bodyOfWaterUuid, ...upload }, { me }) {
      const water = collection.find(bodyOfWaterUuid);
      if (!water) throw new Error('body of water not found');
      return collection.put({ ...water, imagesV2: withUpload(water.imagesV2, upload, me()) } satisfies Water);
    },
  },
};
