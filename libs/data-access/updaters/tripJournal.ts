import type { ApolloCache, ApolloClient, TypedDocumentNode } from '@apollo/client';

import type { UpdateJournalEntryMutationVariables } from '../generated/graphql';
import { ROUTE_FRAGMENT } from '../operations/routes';
import {
  ADD_IMAGE_TO_JOURNAL_ENTRY,
  CREATE_JOURNAL_ENTRY,
  DELETE_JOURNAL_ENTRIES,
  DELETE_JOURNAL_ENTRY,
  JOURNAL_ENTRIES_QUERY,
  JOURNAL_ENTRY_FRAGMENT,
  UPDATE_JOURNAL_ENTRY,
} from '../operations/trips';
import { WAYPOINT_FRAGMENT } from '../operations/waypoints';
import { expectedRecord } from './expectedRecord';
import { addedImage } from './images';
import { prependToList, removeFromList } from './lists';
import { journalled, updaterFor } from './types';

const typename = 'JournalEntry';
/** Stands in where the sender made no uuid, until the server has. */
const TEMPORARY = 'temp-';

const defaults = { isPublic: false, tags: [], routes: [], images: [], zozedUzors: [] };

type Links = Pick<UpdateJournalEntryMutationVariables, 'routeUuids' | 'zozedUzorUuids'>;

/** A write names a trip's routes and waypoints, and its answer holds them: as far as the phone knows them. */
const linked = (client: ApolloClient | undefined, { routeUuids, zozedUzorUuids }: Links) => {
  const known = <Data>(__typename: string, fragment: TypedDocumentNode<Data>, uuids: Links['routeUuids']) =>
    [uuids].flat().flatMap((uuid) => {
      const id = client?.cache.identify({ __typename, uuid });
      return client?.cache.readFragment({ id, fragment }, true) ?? [];
    });
  return {
    ...(routeUuids && { routes: known('Route', ROUTE_FRAGMENT, routeUuids) }),
    ...(zozedUzorUuids && { zozedUzors: known('ZozedUzor', WAYPOINT_FRAGMENT, zozedUzorUuids) }),
  };
};

export const CreateJournalEntry = journalled('JOURNAL_ENTRY', CREATE_JOURNAL_ENTRY, (client) => ({
  optimisticResponse: (variables) => {
    const now = new Date().toISOString();
    const uuid = String(variables.uuid ?? `${TEMPORARY}${Date.now()}`);
    return {
      createJournalEntry: expectedRecord(
        { client, mutation: CREATE_JOURNAL_ENTRY, typename, variables: { ...variables, uuid } },
        {
          defaults: { ...defaults, id: uuid, createdOn: now, updatedOn: now },
          always: linked(client, variables),
        },
      ),
    };
  },
  update: (cache, { data }) => {
    const isTemporary = (uuid: string) => uuid.startsWith(TEMPORARY);
    const created = data?.createJournalEntry;
    if (created && !prependToList(cache, 'journalEntries', created, isTemporary))
      cache.writeQuery({ query: JOURNAL_ENTRIES_QUERY, data: { journalEntries: [created] } });
  },
}));

export const UpdateJournalEntry = journalled('JOURNAL_ENTRY', UPDATE_JOURNAL_ENTRY, (client) => ({
  optimisticResponse: (variables) => ({
    updateJournalEntry: expectedRecord(
      { client, mutation: UPDATE_JOURNAL_ENTRY, typename, variables },
      { defaults, always: { updatedOn: new Date().toISOString(), ...linked(client, variables) } },
    ),
  }),
}));

export const AddImageToJournalEntry = journalled('JOURNAL_IMAGE', ADD_IMAGE_TO_JOURNAL_ENTRY, (client) => ({
  /** Answers with the whole entry, which only the cache can foretell. */
  optimisticResponse: (variables, { IGNORE }) => {
    const { uuid, images } = addedImage(variables.journalEntryUuid, variables);
    const id = client?.cache.identify({ __typename: typename, uuid });
    const entry = client?.cache.readFragment({ id, fragment: JOURNAL_ENTRY_FRAGMENT }, true);
    if (!entry) return IGNORE;
    // The upload queue may be showing it already.
    const others = (entry.images ?? []).filter((image) => image.uuid !== variables.uuid);
    return { addImageToJournalEntry: { ...entry, images: [...others, ...images] } };
  },
}));

const forget = (cache: ApolloCache, uuids: readonly string[]) => {
  removeFromList(cache, 'journalEntries', ...uuids);
  for (const uuid of uuids) cache.evict({ id: cache.identify({ __typename: typename, uuid }) });
  cache.gc();
};

export const DeleteJournalEntry = journalled('JOURNAL_ENTRY', DELETE_JOURNAL_ENTRY, () => ({
  optimisticResponse: ({ uuid }) => ({ deleteJournalEntry: String(uuid) }),
  update: (cache, _, { variables }) => forget(cache, [String(variables.uuid)]),
}));

export const DeleteJournalEntries = updaterFor(DELETE_JOURNAL_ENTRIES, () => ({
  optimisticResponse: ({ uuids }) => ({ deleteJournalEntries: [uuids].flat().map(String) }),
  update: (cache, _, { variables }) => forget(cache, [variables.uuids].flat().map(String)),
}));
