import { reloadAppAsync } from 'expo';

import { keyValueStore } from '../storage/keyValueStore';

const key = 'isRestart';

/**
 * Runs the app's script anew. False when this build can't. `isNews`: what the app was opened with has yet to be followed.
 * Nothing is stored then, as a store that was opened too early, on a locked phone, takes nothing.
 */
export const restartApp = async (isNews = false) => {
  try {
    if (!isNews) keyValueStore.set(key, 'yes');
    await reloadAppAsync();
    return true;
  } catch {
    keyValueStore.delete(key);
    return false;
  }
};

/** Whether this start is one of ours, once: the phone still gives it what the app had first been opened with. */
export const takeRestart = () => {
  const isRestart = !!keyValueStore.getString(key);
  if (isRestart) keyValueStore.delete(key);
  return isRestart;
};
