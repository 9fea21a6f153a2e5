import { createEvent } from '@libs/platform/observable';

import { changeJournal, currentJournal, ownOperations, type PersistedOperation } from './journal';
import { takeBackLoss, tellOfLoss } from './losses';

const LATE =
  "The server can't take one of your changes right now. It's safe on this phone and will be sent later.";

/** The server keeps failing on a write. It stays, and its author hears of it: once for all that wait by now. */
export const tellOfDelay = (id: string) => {
  const late = currentJournal()[id];
  if (!late || late.isToldLate) return;
  tellOfLoss(LATE, late.owner);
  try {
    changeJournal((journal) => {
      for (const operation of ownOperations()) journal[operation.id] = { ...operation, isToldLate: true };
    });
  } catch {
    // The store is full: it is said again.
  }
};

/** Sends the text that is no longer true. */
export const endedDelays = createEvent<string>();

/** To call when a write waits no more. */
export const endDelay = ({ isToldLate, owner }: PersistedOperation) => {
  if (!isToldLate || ownOperations().some((each) => each.isToldLate)) return;
  takeBackLoss(LATE, owner);
  endedDelays.send(LATE);
};
