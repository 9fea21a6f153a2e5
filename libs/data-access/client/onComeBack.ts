import { onAppStateChange } from '@libs/platform/device/appState';
import { onConnectivityChange } from '@libs/platform/network/connectivity';

/** When the user or the connection comes back: phones keep an app for days. Returns the function that ends it. */
export const onComeBack = (listener: () => void) => {
  const stops = [
    onAppStateChange((state) => state === 'active' && listener()),
    onConnectivityChange((isOnline) => isOnline && listener()),
  ];
  return () => stops.forEach((stop) => stop());
};
