// Which conditions of a trip or a catch are the user's own. The server doesn't know, and a later look-up must leave
// them be.
import { readRecords } from '@libs/platform/storage/readRecords';

import { CONDITIONS_BY_HAND } from './storage/keys';
import { Storage } from './storage/storage';

interface Entered {
  uuid: string;
  fields: readonly string[];
}

const read = () =>
  readRecords<Entered>(Storage.getItem(CONDITIONS_BY_HAND), ({ fields }) => Array.isArray(fields)).records;
const write = (all: Entered[]) => void Storage.setItem(CONDITIONS_BY_HAND, JSON.stringify(all));
const without = (uuids: readonly string[]) => read().filter(({ uuid }) => !uuids.includes(uuid));

/** Nothing for a record that this phone hasn't saved: any of its values may be the user's. */
export const enteredByHand = (uuid: string) => read().find((record) => record.uuid === uuid)?.fields;

export const setEnteredByHand = (uuid: string, fields: readonly string[]) =>
  write([...without([uuid]), { uuid, fields }]);

export const forgetEnteredByHand = (uuids: readonly string[]) => write(without(uuids));
