import { tellOfLoss } from '@libs/data-access/client/losses';
import { PENDING_JOURNAL_FOR_ROUTE } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { randomId } from '@libs/platform/randomId';
import { parseJson } from '@libs/platform/storage/parseJson';

import { TRACKING_STORAGE_KEY } from '@/routes/model/trackingStorageKey';

import { INITIAL_STATE, type TrackingSessionState } from './session';
import { reportTrackingError } from './trackingErrors';

export const BACKGROUND_ALERT_KEY = 'TRACKING_BACKGROUND_ALERT_SHOWN';

const olderKeys = {
  'td-route-tracking': TRACKING_STORAGE_KEY,
  TD_TRACKING_BACKGROUND_ALERT_SHOWN: BACKGROUND_ALERT_KEY,
};

export const moveOlderKeys = () => {
  for (const [older, key] of Object.entries(olderKeys)) {
    const value = Storage.getItem(older);
    if (!value || Storage.getItem(key)) continue;
    Storage.setItem(key, value);
    Storage.removeItem(older);
  }
};

export const hasStoredSession = () => !!Storage.getItem(TRACKING_STORAGE_KEY);

/**
 * Without its line: the location service keeps the positions, also those from while the app was closed. Throws when
 * there is no room.
 */
export const storeSession = ({ routeLine: _line, ...record }: TrackingSessionState) => {
  if (record.state === 'IDLE') Storage.removeItem(TRACKING_STORAGE_KEY);
  else Storage.setItemOrThrow(TRACKING_STORAGE_KEY, JSON.stringify(record));
};

/** Earlier versions noted the trip by itself, right after the start. */
const tripNotedAt = (startedAt: string) => {
  const noted = parseJson(Storage.getItem(PENDING_JOURNAL_FOR_ROUTE)) as { uuid: string; ts: number } | null;
  return noted && Math.abs(noted.ts - Date.parse(startedAt)) < 5000 ? noted.uuid : undefined;
};

/** One that can't be read is reported and removed. */
export const readStoredSession = (): TrackingSessionState | undefined => {
  const text = Storage.getItem(TRACKING_STORAGE_KEY);
  if (!text) return undefined;
  try {
    const record = JSON.parse(text);
    if (
      !['RECORDING', 'PAUSED', 'SAVING'].includes(record.state) ||
      Number.isNaN(Date.parse(record.startedAt))
    )
      throw new Error('The stored recording has no state or no start.');
    return { ...INITIAL_STATE, routeUuid: randomId(), tripUuid: tripNotedAt(record.startedAt), ...record };
  } catch (error) {
    console.error('Failed to parse tracking state:', error);
    reportTrackingError('recovery_parse', error, 'parse');
    tellOfLoss("The route that you were recording couldn't be read, and is lost.");
    Storage.removeItem(TRACKING_STORAGE_KEY);
    return undefined;
  }
};
