import { createEvent } from '@libs/platform/observable';

import { changeJournal, currentJournal, type PersistedOperation, writeOf } from './journal';
import { tellOfLossOrThrow } from './losses';

const REFUSED = "The server didn't accept one of your changes. Please make it again.";

/**
 * Sent while the write is still in the journal, so that what waits for it doesn't go out in between. A listener that
 * throws keeps it there: it is sent again later, and given up then.
 */
export const givenUpWrites = createEvent<PersistedOperation>();

/**
 * Takes a refused write out of the journal, with those that follow it, and tells its author: `told`, or else the
 * write's own text.
 */
export const giveUp = (id: string, reason = 'Unknown error', told?: string) => {
  const refused = currentJournal()[id];
  if (!refused) return;
  givenUpWrites.send(refused);
  // Before the journal forgets it: if the app ends in between, it is refused again, and not lost without a word.
  const text = told ?? writeOf(refused).context.refusedText ?? REFUSED;
  tellOfLossOrThrow(text.endsWith(': ') ? text + reason : text, refused.owner);
  changeJournal((journal) => {
    for (const operation of Object.values(journal))
      if (operation.id === id || writeOf(operation).context.follows === id) delete journal[operation.id];
  });
};
