import { randomUUID } from 'node:crypto';

import type { Resolvers } from '../../generated/resolvers';
import { addImage } from '../data/albums';
import { instant, newestFirst, now } from '../data/dates';
import { journalEntries as all, type JournalEntry } from '../data/journal';
import { routes } from '../data/routes';
import { waypoints } from '../data/waypoints';
import { type Collection, nextId, type StoredRecord } from '../store';

/** What has been deleted since, or isn't the author's, is left out. */
const attached = <T extends StoredRecord>(records: Collection<T>, owner?: string, uuids?: string[] | null) =>
  (uuids ?? []).flatMap((uuid) => records.findOwn({ uuid: owner ?? '' }, uuid) ?? []);

/** A day without a time comes back as its midnight in UTC. */
const time = (sent?: string | null) => sent && new Date(instant(sent, 0)).toISOString();

export const journal: Resolvers = {
  Query: {
    journalEntries: (_, __, { me }) => newestFirst(all.of(me())),
    journalEntry: (_, { uuid }, { me }) => all.findOwn(me(), uuid),
    publicJournalEntry(_, { uuid }) {
      const entry = all.find(uuid);
      return entry?.isPublic ? entry : null;
    },
  },
  JournalEntry: {
    routes(entry) {
      const { owner, routeUuids } = entry as JournalEntry;
      return attached(routes, owner, routeUuids);
    },
    zozedUzors(entry) {
      const { owner, zozedUzorUuids } = entry as JournalEntry;
      return attached(waypoints, owner, zozedUzorUuids);
    },
  },
  Mutation: {
    createJournalEntry: (_, { uuid, startTime, endTime, ...sent }, { me }) =>
      all.save(
        me(),
        {
          ...sent,
          uuid: uuid ?? randomUUID(),
          startTime: time(startTime),
          endTime: time(endTime),
          updatedOn: now(),
        },
        { id: nextId(), createdBy: me().id, createdOn: now(), images: [] },
      ),
    updateJournalEntry: (_, { startTime, endTime, ...sent }, { me }) =>
      all.change(me(), sent.uuid, {
        ...sent,
        startTime: time(startTime),
        endTime: time(endTime),
        updatedOn: now(),
      }),
    deleteJournalEntry: (_, { uuid }, { me }) => all.remove(me(), uuid).uuid,
    deleteJournalEntries: (_, { uuids }, { me }) => all.removeAll(me(), uuids),
    addImageToJournalEntry: (_, { journalEntryUuid, ...upload }, { me }) =>
      addImage(all, me(), journalEntryUuid, upload),
  },
};
