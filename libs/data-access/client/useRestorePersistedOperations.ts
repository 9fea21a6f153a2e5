import type { ApolloClient } from '@apollo/client';
import { onAppStateChange } from '@libs/platform/device/appState';
import { onConnectivityChange } from '@libs/platform/network/connectivity';
import { useEffect } from 'react';

import { changeJournal, loadOperationsFromStorage, type PersistedOperation } from './journal';
import { isHandled } from './links/PersistedOperationsLink';
import { sendRecorded } from './sendRecorded';
import { onSignedInUserChange, signedInUser } from './session';

/** The records of this user, oldest first. Those without an owner become theirs. */
const operationsOf = (user: string) => {
  const ownerless = Object.values(loadOperationsFromStorage()).filter(({ owner }) => !owner);
  if (ownerless.length)
    changeJournal((journal) => {
      for (const operation of ownerless) journal[operation.id] = { ...operation, owner: user };
    });
  return Object.values(loadOperationsFromStorage())
    .filter((operation) => operation.owner === user && !isHandled(operation))
    .toSorted((a, b) => a.calledAt - b.calledAt);
};

const parse = ({ id, queryJSON, variablesJSON, contextJSON }: PersistedOperation) => ({
  id,
  mutation: JSON.parse(queryJSON),
  variables: JSON.parse(variablesJSON),
  context: JSON.parse(contextJSON),
});

/**
 * Sends what the signed-in user made and the server hasn't answered, in an earlier run or for too long in this one. All of it shows at once;
 * it goes out one after the other, in the order in which it was made, and before newer writes.
 */
const restoreAll = (client: ApolloClient) => {
  const user = signedInUser();
  if (!user) return;
  try {
    const operations = operationsOf(user);
    if (!operations.length) return;
    sendRecorded(client, operations.map(parse)).forEach((answered, index) =>
      answered.catch((error) =>
        console.warn(`Failed to restore operation ${operations[index]!.name}:`, error),
      ),
    );
  } catch (error) {
    // Signing in must still succeed.
    console.error('Failed to restore persisted operations:', error);
  }
};

/**
 * Now, at each sign-in, and whenever the user or the connection comes back: phones keep an app for days. Returns
 * the function that ends it.
 */
export const restorePersistedOperations = (client: ApolloClient) => {
  const restore = () => restoreAll(client);
  restore();
  const stops = [
    onSignedInUserChange(restore),
    onAppStateChange((state) => state === 'active' && restore()),
    onConnectivityChange((isOnline) => isOnline && restore()),
  ];
  return () => stops.forEach((stop) => stop());
};

export const useRestorePersistedOperations = (client?: ApolloClient) =>
  useEffect(() => client && restorePersistedOperations(client), [client]);
