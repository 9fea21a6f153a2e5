// Which of a trip's conditions are the user's own. The server doesn't know, and a later look-up must leave them be.
import { TRIP_CONDITIONS_BY_HAND } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { readRecords } from '@libs/platform/storage/readRecords';

interface Entered {
  uuid: string;
  fields: readonly string[];
}

const read = () =>
  readRecords<Entered>(Storage.getItem(TRIP_CONDITIONS_BY_HAND), ({ fields }) => Array.isArray(fields))
    .records;
const write = (all: Entered[]) => void Storage.setItem(TRIP_CONDITIONS_BY_HAND, JSON.stringify(all));
const without = (uuids: readonly string[]) => read().filter(({ uuid }) => !uuids.includes(uuid));

export const enteredByHand = (uuid: string) => read().find((trip) => trip.uuid === uuid)?.fields ?? [];

export const setEnteredByHand = (uuid: string, fields: readonly string[]) =>
  write([...without([uuid]), ...(fields.length ? [{ uuid, fields }] : [])]);

export const forgetEnteredByHand = (uuids: readonly string[]) => write(without(uuids));
