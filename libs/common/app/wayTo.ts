import type { NavigationState, PartialState } from '@react-navigation/native';

import { navigate, navigationRef } from './navigationRef';

type State = NavigationState | PartialState<NavigationState> | undefined;

const knows = (state: State, screen: string): boolean =>
  !!state?.routeNames?.includes(screen) || !!state?.routes.some((route) => knows(route.state, screen));

/**
 * Opens a screen that another feature may bring. Undefined while no navigator has it: whoever offers the way then
 * offers nothing.
 */
export const wayTo = (screen: string) =>
  navigationRef.isReady() && knows(navigationRef.getRootState(), screen)
    ? (params?: object) => navigate(screen, params)
    : undefined;
