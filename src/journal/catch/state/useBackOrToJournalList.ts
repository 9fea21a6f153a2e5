import { CommonActions, type NavigationState, StackActions, useNavigation } from '@react-navigation/native';

import type { CatchRoutes } from './routes';

/** Back to the list or to an insight. A screen that was opened from elsewhere gives its place to the list. */
export const backOrToList = ({ routes, index, key }: NavigationState) => {
  const below = routes[index - 1]?.name ?? '';
  const goesBack = below === 'List' || below.includes('Insight');
  return {
    ...(goesBack ? CommonActions.goBack() : StackActions.replace('List' satisfies keyof CatchRoutes)),
    target: key,
  };
};

/** How every screen of the catch journal is left. */
export const useBackOrToJournalList = () => {
  const navigation = useNavigation();
  return () => {
    const state = navigation.getState();
    // The second of two quick taps would close the screen beneath.
    if (state && navigation.isFocused()) navigation.dispatch(backOrToList(state));
  };
};
