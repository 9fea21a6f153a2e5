import type { ApolloClient } from '@apollo/client';
import { useEffect } from 'react';

import { updaterOf } from '../updaters/updaterOf';
import { changeJournal, loadOperationsFromStorage, type PersistedOperation } from './journal';
import { isUnderWay } from './links/PersistedOperationsLink';
import { onSignedInUserChange, signedInUser } from './session';

/** The records of this user, oldest first. Those without an owner become theirs. */
const operationsOf = (user: string) => {
  changeJournal((journal) => {
    for (const operation of Object.values(journal)) operation.owner ??= user;
  });
  return Object.values(loadOperationsFromStorage())
    .filter((operation) => operation.owner === user && !isUnderWay(operation))
    .toSorted((a, b) => a.calledAt - b.calledAt);
};

const restore = async (client: ApolloClient, operation: PersistedOperation) => {
  const { id, name, queryJSON, variablesJSON, contextJSON } = operation;
  try {
    await client.mutate({
      ...updaterOf(name)?.(client),
      mutation: JSON.parse(queryJSON),
      variables: JSON.parse(variablesJSON),
      context: { ...JSON.parse(contextJSON), tracked: true, trackerId: id, isReplay: true },
    });
  } catch (error) {
    console.warn(`Failed to restore operation ${name}:`, error);
  }
};

/**
 * Sends what the signed-in user made in an earlier run and the server hasn't answered. All of it shows at once;
 * it goes out one after the other, in the order in which it was made, and before newer writes of the same key.
 */
const restoreAll = (client: ApolloClient) => {
  const user = signedInUser();
  if (user) for (const operation of operationsOf(user)) void restore(client, operation);
};

/** From now on, at each sign-in and for the user who is signed in already. Returns the function that ends it. */
export const restorePersistedOperations = (client: ApolloClient) => {
  restoreAll(client);
  return onSignedInUserChange(() => restoreAll(client));
};

export const useRestorePersistedOperations = (client?: ApolloClient) =>
  useEffect(() => client && restorePersistedOperations(client), [client]);
