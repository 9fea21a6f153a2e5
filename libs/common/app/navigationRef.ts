import { CommonActions, createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** The root of all navigators. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/**
 * Opens a route from outside any screen; one that already lies beneath others comes back to the top. Before the
 * first screen is there nothing happens.
 */
export const navigate = (name: string, params?: object) => {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));
  else console.warn('Navigation is not ready yet. Navigation action was ignored:', name, params);
};
