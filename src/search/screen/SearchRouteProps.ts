import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

/** What the stack gives the search's screen and its header. */
export interface SearchRouteProps {
  navigation: NativeStackNavigationProp<ParamListBase>;
  route: { params?: { prevScreen?: 'Map' | 'List' } };
}
