// The trip that waits for the route which is being measured. A recording knows its trip by itself.
import { PENDING_JOURNAL_FOR_ROUTE } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';

const LIFETIME_MS = 4 * 60 * 60 * 1000;

/** The route that is begun next is for it. */
let isNew = false;

export const setPending = (uuid: string) => {
  isNew = true;
  Storage.setItem(PENDING_JOURNAL_FOR_ROUTE, JSON.stringify({ uuid, ts: Date.now() }));
};

export const clearPending = () => Storage.removeItem(PENDING_JOURNAL_FOR_ROUTE);

/** The user begins a route. A trip that has waited for an earlier one waits no longer. */
export const beginRoute = () => {
  if (!isNew) clearPending();
  isNew = false;
};

export const resolvePending = (): string | null => {
  const text = Storage.getItem(PENDING_JOURNAL_FOR_ROUTE);
  if (!text) return null;
  try {
    const { uuid, ts } = JSON.parse(text);
    if (typeof uuid === 'string' && typeof ts === 'number' && Date.now() - ts <= LIFETIME_MS) return uuid;
  } catch {
    // As good as expired.
  }
  clearPending();
  return null;
};

const pendingJournal = { setPending, resolvePending, clearPending };
export const usePendingJournal = () => pendingJournal;
