import {
  type ApolloCache,
  type ApolloClient,
  CombinedGraphQLErrors,
  type OperationVariables,
} from '@apollo/client';
import type { IgnoreModifier } from '@apollo/client/cache';
import { getOperationAST } from 'graphql';

import { updaterOf } from '../updaters/updaterOf';
import { loadOperationsFromStorage, type RecordedWrite } from './journal';
import { isRefused } from './links/retry';
import { endWrite, showWrites } from './pendingWrites';
import { refusedWrites } from './refusedWrites';

type Data = Record<string, unknown>;

const IGNORE = {} as IgnoreModifier;

/**
 * Shows writes that are in the journal, and sends them. They show for as long as they are in it; after that, what
 * the server has answered does. Returns the answers.
 */
export const sendRecorded = (client: ApolloClient, writes: RecordedWrite[]) => {
  const { cache } = client;
  const prepared = writes.map(({ id, mutation, variables, context }) => {
    const name = getOperationAST(mutation)?.name?.value ?? '';
    const { optimisticResponse, update } = updaterOf<Data, OperationVariables>(name)?.(client) ?? {};
    let data: Data | IgnoreModifier | undefined;
    const show = (layer: ApolloCache) => {
      try {
        data ??= optimisticResponse?.(variables, { IGNORE });
        if (!data || data === IGNORE) return;
        layer.write({ result: data as Data, dataId: 'ROOT_MUTATION', query: mutation, variables });
        update?.(layer, { data: data as Data }, { variables });
      } catch (error) {
        // It must go out all the same, and the others must show.
        console.error(`${name} doesn't show before its answer:`, error);
      }
    };
    const isOver = () => !loadOperationsFromStorage()[id];
    const send = async () => {
      try {
        const answer = await client.mutate<Data, OperationVariables>({
          mutation,
          variables,
          update: update as never,
          // A trip may name a route that was made just before it, under another key.
          context: { ...context, trackerId: id, tracked: true, inOrder: true },
        });
        return answer.data as Data;
      } catch (error) {
        if (isOver() && (CombinedGraphQLErrors.is(error) || isRefused(error)))
          refusedWrites.send({ id, text: context.refusedText });
        throw error;
      } finally {
        if (isOver()) endWrite(cache, id);
      }
    };
    return { id, show, send };
  });
  showWrites(cache, prepared);
  return prepared.map(({ send }) => send());
};
