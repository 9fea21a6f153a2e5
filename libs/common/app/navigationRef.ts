import type { Destination, RouteName, Routes } from '@libs/ui/navigation/routes';
import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';

import { leadTo } from './unfinished';

/** The root of all navigators. */
export const navigationRef = createNavigationContainerRef<Routes>();

/**
 * Opens a route from outside any screen; one that already lies beneath others comes back to the top, once the user
 * agrees to lose what is unfinished over it. Before the first screen is there nothing happens.
 */
export const navigate = <Name extends RouteName>(...[name, params]: Destination<Routes, Name>) => {
  if (navigationRef.isReady())
    leadTo({ screen: name, params, pop: true }, navigationRef.getRootState(), () =>
      navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true })),
    );
  else console.warn('Navigation is not ready yet. Navigation action was ignored:', name, params);
};
