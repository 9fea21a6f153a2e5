// Which conditions of a trip or a catch are the user's own. The server doesn't know, and a later look-up must leave
// them be.
import { readRecords } from '@libs/platform/storage/readRecords';

import { currentJournal, recordsOf } from './client/journal';
import type { Place } from './pastConditions';
import { CONDITIONS_BY_HAND } from './storage/keys';
import { Storage } from './storage/storage';

interface Entered {
  uuid: string;
  fields: readonly string[];
  /** The record was made here. Of others, any value may be the user's. */
  isComplete?: boolean;
  /** The other values still have to be looked up: they are missing, or those of an earlier time or place. */
  isOutdated?: boolean;
  /** Until they are: the conditions as this phone knows them. What differs by then is from another phone, and stays. */
  seen?: object;
  /** Where a trip's route began when the user linked its water. */
  linkedAt?: Place;
}

const read = () =>
  readRecords<Entered>(Storage.getItem(CONDITIONS_BY_HAND), ({ fields }) => Array.isArray(fields)).records;
const write = (all: Entered[]) => void Storage.setItem(CONDITIONS_BY_HAND, JSON.stringify(all));
const without = (uuids: readonly string[]) => read().filter(({ uuid }) => !uuids.includes(uuid));

export const enteredByHand = (uuid: string): Omit<Entered, 'uuid'> =>
  read().find((record) => record.uuid === uuid) ?? { fields: [] };

/** Returns the function that takes it back, for a form that can't be saved after all. */
export const setEnteredByHand = (uuid: string, change: Partial<Omit<Entered, 'uuid'>>) => {
  const before = read().filter((record) => record.uuid === uuid);
  const entered = { ...enteredByHand(uuid), ...change, uuid };
  if (!entered.isOutdated) delete entered.seen;
  const isKnown = entered.isComplete || entered.isOutdated || entered.fields.length;
  write([...without([uuid]), ...(isKnown ? [entered] : [])]);
  return () => write([...without([uuid]), ...before]);
};

export const forgetEnteredByHand = (uuids: readonly string[]) => write(without(uuids));

/** At a sign-out. A record that still waits for its user's return keeps what is known of it. */
export const forgetAllSent = () => {
  const waiting = new Set(Object.values(currentJournal()).flatMap(recordsOf));
  write(read().filter(({ uuid }) => waiting.has(uuid)));
};
