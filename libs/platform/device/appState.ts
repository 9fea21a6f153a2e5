import { AppState } from 'react-native';

import { createObservable } from '../observable';

export type AppStateName = 'active' | 'inactive' | 'background';

const nameOf = (state: string | null): AppStateName =>
  state === 'background' || state === 'inactive' ? state : 'active';
const state = createObservable(nameOf(AppState.currentState));
AppState.addEventListener('change', (next) => state.set(nameOf(next)));

export const getAppState = state.get;
/** Called with the new state, each time that it differs from the one before. */
export const onAppStateChange = state.listen;
export const whenActive = () => state.until('active');
