import { useSyncExternalStore } from 'react';

import { getAppState, onAppStateChange } from './appState';

/** Whether nobody can see the app. A recording keeps it awake then, with all that it draws. */
export const useIsHidden = () => useSyncExternalStore(onAppStateChange, getAppState) === 'background';
