import { useSyncExternalStore } from 'react';

import { isOnline, onConnectivityChange } from './connectivity';

export const useIsOnline = () => useSyncExternalStore(onConnectivityChange, isOnline);
