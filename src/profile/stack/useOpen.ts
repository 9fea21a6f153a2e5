import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

export type Navigation = NativeStackNavigationProp<ParamListBase>;

/**
 * Makes the press that opens a route of this stack, or returns to it. There is none for a route that the stack
 * doesn't have, and so no row.
 */
export const useOpen = () => {
  const navigation = useNavigation<Navigation>();
  return (route: string, params?: object) =>
    navigation.getState().routeNames.includes(route)
      ? () => navigation.navigate(route, params, { pop: true })
      : undefined;
};
