import type { ApolloCache, ApolloClient } from '@apollo/client';
import type { IgnoreModifier } from '@apollo/client/cache';

import { updaterOf } from '../updaters/updaterOf';
import { acceptedWrites } from './acceptedWrites';
import { currentJournal, type RecordedWrite, writeOf } from './journal';
import { isCreation } from './namedRecords';
import { operationName } from './operationName';
import { endWrite, showWrites } from './pendingWrites';

type Fields = Record<string, unknown>;

const IGNORE = {} as IgnoreModifier;

/**
 * Shows writes that are in the journal, and sends them. They show for as long as they are in it; after that, what
 * the server has answered does. Returns the answers.
 */
export const sendRecorded = (client: ApolloClient, writes: RecordedWrite[]) => {
  const { cache } = client;
  const prepared = writes.map(({ id, mutation, variables: recorded, context }) => {
    const name = operationName(mutation);
    const { optimisticResponse, update } = updaterOf<Fields, Fields>(name)?.(client) ?? {};
    let data: Fields | IgnoreModifier | undefined;
    const show = (layer: ApolloCache) => {
      try {
        // By now it may also share what an earlier write was to share (`keepPrivate`).
        const waiting = currentJournal()[id];
        const variables = waiting ? writeOf(waiting).variables : recorded;
        // An edit lies over what the phone knows by now: its list may have come since.
        if (!data || !isCreation(name)) data = optimisticResponse?.(variables, { IGNORE });
        if (!data || data === IGNORE) return;
        layer.write({ result: data as Fields, dataId: 'ROOT_MUTATION', query: mutation, variables });
        update?.(layer, { data: data as Fields }, { variables });
      } catch (error) {
        // It must go out all the same, and the others must show.
        console.error(`${name} doesn't show before its answer:`, error);
      }
    };
    const send = async () => {
      try {
        const answer = await client.mutate<Fields, Fields>({
          mutation,
          variables: recorded,
          update: update as never,
          context: { ...context, trackerId: id, tracked: true },
        });
        acceptedWrites.send(name);
        return answer.data;
      } finally {
        if (!currentJournal()[id]) endWrite(cache, id);
      }
    };
    return { id, show, send };
  });
  showWrites(cache, prepared);
  return prepared.map(({ send }) => send());
};
