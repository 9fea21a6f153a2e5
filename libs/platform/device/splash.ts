import { hideAsync, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

/** Call it while the app loads, or the phone takes the splash screen away by itself. */
export const keepSplash = () => {
  setOptions({ fade: true });
  preventAutoHideAsync().catch(() => undefined);
};

export const hideSplash = () => hideAsync();
