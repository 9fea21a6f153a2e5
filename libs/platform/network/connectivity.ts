import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

import { createObservable } from '../observable';

// Online until the phone says otherwise: a request that fails is tried again, one never sent isn't.
const online = createObservable(true);
const update = (state: NetworkState) => online.set(state.isConnected !== false);

addNetworkStateListener(update);
getNetworkStateAsync().then(update, () => undefined);

export const isOnline = online.get;
export const onConnectivityChange = online.listen;
export const whenOnline = () => online.until(true);
