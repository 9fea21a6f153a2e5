import {
  type ApolloCache,
  type ApolloClient,
  CombinedGraphQLErrors,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import type { IgnoreModifier } from '@apollo/client/cache';
import { getOperationAST } from 'graphql';

import { updaterOf } from '../updaters/updaterOf';
import { loadOperationsFromStorage } from './journal';
import { isRefused } from './links/retry';
import { endWrite, showWrites } from './pendingWrites';
import { refusedWrites } from './refusedWrites';

interface Write<Data, Variables extends OperationVariables> {
  mutation: TypedDocumentNode<Data, Variables>;
  variables: Variables;
  /** With the id of its record in the journal. */
  context: { trackerId: string; serializationKey?: string; allowNulls?: boolean };
}

const IGNORE = {} as IgnoreModifier;

/**
 * Shows writes that are in the journal, and sends them. They show for as long as they are in it; after that, what
 * the server has answered does. Returns the answers.
 */
export const sendRecorded = <Data, Variables extends OperationVariables>(
  client: ApolloClient,
  writes: Write<Data, Variables>[],
) => {
  const { cache } = client;
  const prepared = writes.map(({ mutation, variables, context }) => {
    const name = getOperationAST(mutation)?.name?.value ?? '';
    const { optimisticResponse, update } = updaterOf<Data, Variables>(name)?.(client) ?? {};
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
    const isOver = () => !loadOperationsFromStorage()[context.trackerId];
    const send = async () => {
      try {
        const answer = await client.mutate<Data, OperationVariables>({
          mutation,
          variables,
          update: update as never,
          // A trip may name a route that was made just before it, under another key.
          context: { ...context, tracked: true, inOrder: true },
        });
        return answer.data as Data;
      } catch (error) {
        if (isOver() && (CombinedGraphQLErrors.is(error) || isRefused(error))) refusedWrites.send();
        throw error;
      } finally {
        if (isOver()) endWrite(cache, context.trackerId);
      }
    };
    return { id: context.trackerId, show, send };
  });
  showWrites(cache, prepared);
  return prepared.map(({ send }) => send());
};
