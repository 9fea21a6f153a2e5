import { createObservable } from '../observable';
import { simulation } from '../simulator';
import type * as phone from './connectivity';

const read = () => simulation.getState().online ?? navigator.onLine;
const online = createObservable(read());
const update = () => online.set(read());

window.addEventListener('online', update);
window.addEventListener('offline', update);
simulation.subscribe(update);

export const isOnline: typeof phone.isOnline = online.get;
export const onConnectivityChange: typeof phone.onConnectivityChange = online.listen;
export const whenOnline: typeof phone.whenOnline = () => online.until(true);
