import { reloadAppAsync } from 'expo';

/** Runs the app's script anew. False when this build can't. */
export const restartApp = () =>
  reloadAppAsync().then(
    () => true,
    () => false,
  );
