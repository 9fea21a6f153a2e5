import { createEvent } from '@libs/platform/observable';

import { changeJournal, currentJournal, type PersistedOperation, writeOf } from './journal';
import { tellOfLossOrThrow } from './losses';

const REFUSED = "The server didn't accept one of your changes. Please make it again.";

/**
 * Sent while the write is still in the journal, so that what waits for it doesn't go out in between. A listener that
 * throws keeps it there: it is sent again later, and given up then.
 */
export const givenUpWrites = createEvent<PersistedOperation>();

/** Where the server gives no reason. */
export const UNKNOWN = 'Unknown error';
/** The reason follows a text that ends with ": ". */
export const refusalText = (text: string, reason = UNKNOWN) => (text.endsWith(': ') ? text + reason : text);

/**
 * Takes a refused write out of the journal, with those that follow it, and tells its author: `told`, or else the
 * write's own text.
 */
export const giveUp = (id: string, reason?: string, told?: string) => {
  const refused = currentJournal()[id];
  if (!refused) return;
  givenUpWrites.send(refused);
  // Before the journal forgets it: if the app ends in between, it is refused again, and not lost without a word.
  const text = told ?? writeOf(refused).context.refusedText ?? REFUSED;
  tellOfLossOrThrow(refusalText(text, reason), refused.owner);
  changeJournal((journal) => {
    for (const operation of Object.values(journal))
      if (operation.id === id || writeOf(operation).context.follows === id) delete journal[operation.id];
  });
};
