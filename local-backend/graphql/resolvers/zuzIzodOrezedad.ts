import { randomUUID } from 'node:crypto';

import type { Resolvers } from '../../generated/resolvers';
import { addImage } from '../data/albums';
import { now, stamp } from '../data/dates';
import { groupFor, grouped } from '../data/observationGroups';
import { partnerObservations as all } from '../data/zuzIzodOrezedad';
import { nextId } from '../store';

export const zuzIzodOrezedad: Resolvers = {
  Query: {
    zuzIzodOrezedadObservations: (_, __, { me }) => all.of(me()),
    zuzIzodOrezedadObservation: (_, { uuid }, { me }) => all.findOwn(me(), uuid),
    groupedZuzIzodOrezedadObservations: (_, __, { me }) => grouped(all.of(me())),
  },
  Mutation: {
    createZuzIzodOrezedadObservation(_, { input }, { me }) {
      const { id: _id, uuid, groupId, observationIdToGroup, date, ...sent } = input;
      return all.save(
        me(),
        {
          ...sent,
          uuid: uuid ?? randomUUID(),
          date: stamp(date),
          groupId: groupFor(all, me(), groupId, observationIdToGroup),
        },
        { id: nextId(), createdBy: me().id, createdOn: now(), images: [] },
      );
    },
    updateZuzIzodOrezedadObservation(_, { uuid, input }, { me }) {
      const { id: _id, observationIdToGroup: _other, date, ...sent } = input ?? {};
      return all.change(me(), uuid, { ...sent, uuid, date: stamp(date) });
    },
    addImageToZuzIzodOrezedadObservation: (_, { observationUuid, ...upload }, { me }) =>
      addImage(all, me(), observationUuid, upload),
  },
};
