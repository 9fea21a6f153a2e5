import { createObservable } from '../observable';
import { simulation } from '../simulator';
import type * as phone from './appState';

const read = () => simulation.getState().appState ?? (document.hidden ? 'background' : 'active');
const state = createObservable<phone.AppStateName>(read());
const update = () => state.set(read());

document.addEventListener('visibilitychange', update);
simulation.subscribe(update);

export const getAppState: typeof phone.getAppState = state.get;
export const onAppStateChange: typeof phone.onAppStateChange = state.listen;
export const whenActive: typeof phone.whenActive = () => state.until('active');
