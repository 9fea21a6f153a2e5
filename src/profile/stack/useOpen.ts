import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

export type Navigation = NativeStackNavigationProp<ParamListBase>;

/** Makes the press that opens a route of this stack, or returns to it. */
export const useOpen = () => {
  const navigation = useNavigation<Navigation>();
  return (route: string, params?: object) => () => navigation.navigate(route, params, { pop: true });
};
