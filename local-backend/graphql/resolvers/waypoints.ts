import type { Resolvers } from '../../generated/resolvers';
import { addImage, ownCopies } from '../data/albums';
import { now } from '../data/dates';
import { review } from '../data/review';
import { nameOf } from '../data/users';
import { type HazardData, hazardData, isHazard, waypoints as all } from '../data/waypoints';

/** Anybody may say what became of a hazard. What its text holds else stays. */
const report = (uuid: string, change: (data: HazardData) => object) => {
  const hazard = all.find(uuid);
  if (!hazard || !isHazard(hazard)) throw new Error('hazard not found');
  const data = hazardData(hazard);
  return all.put({ ...hazard, data: JSON.stringify({ ...data, ...change(data) }) });
};

export const waypoints: Resolvers = {
  Query: {
    zozedUzors: (_, __, { me }) => all.of(me()),
    zozedUzor: (_, { id }, { me }) => all.findOwn(me(), id),
    publicHazards: () => all.all().filter(isHazard),
  },
  Mutation: {
    createZozedUzor: (_, { submitForUgc, ...sent }, { me }) =>
      all.save(me(), { ...sent, ...review(submitForUgc) }, { createdOn: now(), images: [] }),
    updateZozedUzor: (_, { submitForUgc, ...sent }, { me }) =>
      all.change(me(), sent.uuid, { ...sent, ...review(submitForUgc) }),
    deleteZozedUzor: (_, { uuid }, { me }) => all.remove(me(), uuid).uuid,
    addImageToZozedUzor: (_, { zozedUzorUuid, ...upload }, { me }) =>
      addImage(all, me(), zozedUzorUuid, upload),
    saveSharedZozedUzor: (_, { uuid }, { me }) =>
      all.copy(me(), uuid, ({ images }) => ({ createdOn: now(), ugc: null, images: ownCopies(images) })),
    confirmHazard(_, { uuid }, { me }) {
      me();
      return report(uuid, ({ confirmCount }) => ({
        confirmCount: (Number(confirmCount) || 0) + 1,
        lastConfirmedAt: new Date().toISOString(),
        cleared: undefined,
        clearedAt: undefined,
        clearedByName: undefined,
      }));
    },
    clearHazard(_, { uuid }, { me }) {
      const clearedByName = nameOf(me());
      return report(uuid, () => ({ cleared: true, clearedAt: new Date().toISOString(), clearedByName }));
    },
  },
};
