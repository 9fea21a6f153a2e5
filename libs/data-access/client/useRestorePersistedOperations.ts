import type { ApolloClient } from '@apollo/client';
import { useEffect } from 'react';

import { changeJournal, loadOperationsFromStorage, writeOf } from './journal';
import { isHandled } from './links/PersistedOperationsLink';
import { onComeBack } from './onComeBack';
import { sendRecorded } from './sendRecorded';
import { deletedAccounts, onSignedInUserChange, signedInUser } from './session';

/** The records of this user, oldest first. Those without an owner become theirs. */
const operationsOf = (user: string) => {
  const ownerless = Object.values(loadOperationsFromStorage()).filter(({ owner }) => !owner);
  if (ownerless.length)
    changeJournal((journal) => {
      for (const operation of ownerless) journal[operation.id] = { ...operation, owner: user };
    });
  return Object.values(loadOperationsFromStorage()).filter(
    (operation) => operation.owner === user && !isHandled(operation),
  );
};

const forgetOperationsOf = (user: string) =>
  changeJournal((journal) => {
    for (const { id, owner } of Object.values(journal)) if (owner === user) delete journal[id];
  });

/** Shows and sends what the signed-in user made in an earlier run or session, and the server hasn't answered. */
const restoreAll = (client: ApolloClient) => {
  const user = signedInUser();
  if (!user) return;
  try {
    const operations = operationsOf(user);
    if (!operations.length) return;
    // Each may have left the phone before.
    const writes = operations.map(writeOf).map((write) => ({
      ...write,
      context: { ...write.context, isRepeat: true },
    }));
    sendRecorded(client, writes).forEach((answered, index) =>
      answered.catch((error) =>
        console.warn(`Failed to restore operation ${operations[index]!.name}:`, error),
      ),
    );
  } catch (error) {
    // Signing in must still succeed.
    console.error('Failed to restore persisted operations:', error);
  }
};

/** Now, at each sign-in, and for what another tab has left behind. Returns the function that ends it. */
export const restorePersistedOperations = (client: ApolloClient) => {
  const restore = () => restoreAll(client);
  restore();
  const stops = [
    onSignedInUserChange(restore),
    onComeBack(restore),
    deletedAccounts.listen(forgetOperationsOf),
  ];
  return () => stops.forEach((stop) => stop());
};

export const useRestorePersistedOperations = (client?: ApolloClient) =>
  useEffect(() => client && restorePersistedOperations(client), [client]);
