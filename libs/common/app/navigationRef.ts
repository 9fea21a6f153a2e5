import type { Destination, RouteName, Routes } from '@libs/ui/navigation/routes';
import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';

/** The root of all navigators. */
export const navigationRef = createNavigationContainerRef<Routes>();

/**
 * Opens a route from outside any screen; one that already lies beneath others comes back to the top. Before the
 * first screen is there nothing happens.
 */
export const navigate = <Name extends RouteName>(...[name, params]: Destination<Routes, Name>) => {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));
  else console.warn('Navigation is not ready yet. Navigation action was ignored:', name, params);
};
