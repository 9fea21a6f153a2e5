/*
 * Keeps each user's conservation observations, singly or in groups. Input is split before it is
 * stored: dates go through stamp, and on creation groupFor settles the group from the two ids
 * sent. Reads and changes go through me(), so a user works on their own records, and images are
 * added by the helper that albums supply.
 */
import type { Resolvers } from '../../generated/resolvers';
import { addImage } from '../data/albums';
import { conservationObservations as all } from '../data/conservation';
import { now, stamp } from '../data/dates';
import { groupFor, grouped } from '../data/observationGroups';
import { nextId } from '../store';

export const conservation: Resolvers = {
  Query: {
    conservationObservations: (_, __, { me }) => all.of(me()),
    conservationObservation: (_, { uuid }, { me }) => all.findOwn(me(), uuid),
    groupedConservationObservations: (_, __, { me }) => grouped(all.of(me())),
  },
  Mutation: {
    // The numeric id, the creator, the date of creation and the empty image list are set here and
    // not taken from the app.
    createConservationObservation: (_, { groupId, conservationIdToGroup, date, ...sent }, { me }) =>
      all.save(
        me(),
        { ...sent, date: stamp(date), groupId: groupFor(all, me(), groupId, conservationIdToGroup) },
        { id: nextId(), createdBy: me().id, createdOn: now(), images: [] },
      ),
    // An id within the input is dropped, and the uuid argument comes after the sent values, so the
    // input cannot give the record another identity.
    updateConservationObservation: (_, { uuid, input: { id: _id, date, ...sent } }, { me }) =>
      all.change(me(), uuid, { ...sent, uuid, date: stamp(date) }),
    addImageToObservation: (_, { observationUuid, ...upload }, { me }) =>
      addImage(all, me(), observationUuid, upload),
  },
};
