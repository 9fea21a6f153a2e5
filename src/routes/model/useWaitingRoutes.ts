import type { Route } from '@libs/common/records/Route';
import { currentJournal, type Journal, onJournalChange, writeOf } from '@libs/data-access/client/journal';
import { onSignedInUserChange, signedInUser } from '@libs/data-access/client/session';
import { useMemo, useSyncExternalStore } from 'react';

const waitingIn = (journal: Journal, user: string | null | undefined) => {
  const created = new Map<string, Route>();
  const hidden = new Set<string>();
  for (const operation of Object.values(journal)) {
    const { name, owner, calledAt } = operation;
    if (owner !== user || !/^(Create|Update|Delete)Route$/.test(name)) continue;
    const sent = writeOf(operation).variables as unknown as Route & { uuid: string };
    const { uuid } = sent;
    if (name === 'DeleteRoute') created.delete(uuid);
    else if (name === 'CreateRoute' || created.has(uuid))
      created.set(uuid, { createdOn: String(calledAt), ...created.get(uuid), ...sent });
    if (name === 'DeleteRoute' || sent.isVisible === false) hidden.add(uuid);
    else if (sent.isVisible) hidden.delete(uuid);
  }
  return { created: [...created.values()], hidden: [...hidden] };
};

/**
 * What the user has done to their routes and the server hasn't heard of: the new ones, and the uuids of those that
 * have left the map. It comes from the journal, as the phone may never have had the list of all routes.
 */
export const useWaitingRoutes = () => {
  const journal = useSyncExternalStore(onJournalChange, currentJournal);
  const user = useSyncExternalStore(onSignedInUserChange, signedInUser);
  return useMemo(() => waitingIn(journal, user), [journal, user]);
};
