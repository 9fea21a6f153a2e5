import { SESSION_COUNT } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { askForReview } from '@libs/platform/appStore/storeReview';
import { timeSince } from '@libs/platform/pause';

/** Moments of success, and how often each must come before it counts. */
const triggers: Record<string, number | undefined> = {
  addedSecondMyWater: 2,
  sharedWaypoint: 1,
  savedRoute: 1,
  propertyLayerOn: 1,
  intelligenceResponse: 1,
};

const FIRST_SESSION = 3;
const MOST_PROMPTS = 3;
const DAY_MS = 86_400_000;
/** The user first sees what they have achieved. */
const DELAY_MS = 2000;

const readNumber = (key: string) => Number(Storage.getItem(key)) || 0;

const mayAsk = (trigger: string) =>
  readNumber(SESSION_COUNT) >= FIRST_SESSION &&
  Storage.getItem(`REVIEW_TRIGGER_${trigger}_FIRED`) !== 'true' &&
  timeSince(readNumber('TIME_STAMP')) >= DAY_MS &&
  readNumber('PROMPT_COUNT') < MOST_PROMPTS;

/** Whether the moment has come often enough. */
const count = (trigger: string, needed: number) => {
  if (needed === 1) return true;
  const key = `REVIEW_TRIGGER_${trigger}_COUNT`;
  const times = readNumber(key) + 1;
  Storage.setItem(key, String(times));
  return times >= needed;
};

const ask = async (trigger: string) => {
  try {
    // Another moment may have asked meanwhile.
    if (!mayAsk(trigger) || !(await askForReview())) return;
    Storage.setItem(`REVIEW_TRIGGER_${trigger}_FIRED`, 'true');
    Storage.setItem('TIME_STAMP', String(Date.now()));
    Storage.setItem('PROMPT_COUNT', String(readNumber('PROMPT_COUNT') + 1));
  } catch (error) {
    console.debug('The store did not ask for a review:', error);
  }
};

/**
 * Asks users who know the app for a review in the store, when something has just gone well: once for each kind of
 * moment, never twice a day, and three times at most. Other names mean nothing.
 */
export const requestReview = (trigger: string) => {
  const needed = triggers[trigger];
  if (!needed || readNumber(SESSION_COUNT) < FIRST_SESSION) return;
  if (Storage.getItem(`REVIEW_TRIGGER_${trigger}_FIRED`) === 'true') return;
  if (count(trigger, needed)) setTimeout(() => void ask(trigger), DELAY_MS);
};
