import type { ApolloCache } from '@apollo/client';

import {
  ADD_IMAGE_TO_JOURNAL_ENTRY,
  CREATE_JOURNAL_ENTRY,
  DELETE_JOURNAL_ENTRIES,
  DELETE_JOURNAL_ENTRY,
  JOURNAL_ENTRY_FRAGMENT,
  UPDATE_JOURNAL_ENTRY,
} from '../operations/trips';
import { expectedRecord } from './expectedRecord';
import { addedImage } from './images';
import { prependToList, removeFromList } from './lists';
import { updaterFor } from './types';

const typename = 'JournalEntry';
/** Stands in where the sender made no uuid, until the server has. */
const TEMPORARY = 'temp-';

const defaults = { isPublic: false, tags: [], routes: [], images: [], zozedUzors: [] };

export const CreateJournalEntry = updaterFor(CREATE_JOURNAL_ENTRY, (client) => ({
  optimisticResponse: (variables) => {
    const now = new Date().toISOString();
    const uuid = String(variables.uuid ?? `${TEMPORARY}${Date.now()}`);
    return {
      createJournalEntry: expectedRecord(
        { client, mutation: CREATE_JOURNAL_ENTRY, typename, variables: { ...variables, uuid } },
        { defaults: { ...defaults, id: uuid, createdOn: now, updatedOn: now } },
      ),
    };
  },
  update: (cache, { data }) => {
    const isTemporary = (uuid: string) => uuid.startsWith(TEMPORARY);
    if (data?.createJournalEntry)
      prependToList(cache, 'journalEntries', data.createJournalEntry, isTemporary);
  },
}));

export const UpdateJournalEntry = updaterFor(UPDATE_JOURNAL_ENTRY, (client) => ({
  optimisticResponse: (variables) => ({
    updateJournalEntry: expectedRecord(
      { client, mutation: UPDATE_JOURNAL_ENTRY, typename, variables },
      { defaults, always: { updatedOn: new Date().toISOString() } },
    ),
  }),
}));

export const AddImageToJournalEntry = updaterFor(ADD_IMAGE_TO_JOURNAL_ENTRY, (client) => ({
  /** Answers with the whole entry, which only the cache can foretell. */
  optimisticResponse: (variables, { IGNORE }) => {
    const { uuid, images } = addedImage(variables.journalEntryUuid, variables);
    const id = client?.cache.identify({ __typename: typename, uuid });
    const entry = client?.cache.readFragment({ id, fragment: JOURNAL_ENTRY_FRAGMENT }, true);
    if (!entry) return IGNORE;
    return { addImageToJournalEntry: { ...entry, images: [...(entry.images ?? []), ...images] } };
  },
}));

const forget = (cache: ApolloCache, uuids: readonly string[]) => {
  for (const uuid of uuids) {
    removeFromList(cache, 'journalEntries', uuid);
    cache.evict({ id: cache.identify({ __typename: typename, uuid }) });
  }
  cache.gc();
};

export const DeleteJournalEntry = updaterFor(DELETE_JOURNAL_ENTRY, () => ({
  optimisticResponse: ({ uuid }) => ({ deleteJournalEntry: String(uuid) }),
  update: (cache, { data }) => {
    if (data?.deleteJournalEntry) forget(cache, [data.deleteJournalEntry]);
  },
}));

export const DeleteJournalEntries = updaterFor(DELETE_JOURNAL_ENTRIES, () => ({
  optimisticResponse: ({ uuids }) => ({ deleteJournalEntries: [uuids].flat().map(String) }),
  update: (cache, { data }) => {
    if (data?.deleteJournalEntries) forget(cache, data.deleteJournalEntries);
  },
}));
