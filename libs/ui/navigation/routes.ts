import { type NavigatorScreenParams, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp, NativeStackScreenProps } from '@react-navigation/native-stack';

declare global {
  /**
   * Every route by its name, with its parameters. Each feature adds its own in its `model/routes.ts`, so anybody can
   * open a screen without importing it.
   */
  interface AppRoutes {}

  namespace ReactNavigation {
    /** Types the library's own `useNavigation`. */
    interface RootParamList extends AppRoutes {}
  }
}

/** The navigators take no interface. */
export type Routes = { [Name in keyof AppRoutes]: AppRoutes[Name] };
export type RouteName = keyof Routes;

/** The routes that can be opened without parameters. */
export type PlainRoute<List = Routes> = {
  [Name in keyof List]: undefined extends List[Name] ? Name : never;
}[keyof List];

/** A route with the parameters that go with it, as the arguments of a function. */
export type Destination<List = Routes, Name extends keyof List = keyof List> = Name extends unknown
  ? undefined extends List[Name]
    ? [name: Name, params?: List[Name]]
    : [name: Name, params: List[Name]]
  : never;

/** The parameters of a route that is a navigator itself: `{ screen, params }`, or nothing for its first screen. */
export type Nested<List extends object> = NavigatorScreenParams<List> | undefined;

export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<Routes, Name>;

export type StackNavigation = NativeStackNavigationProp<Routes>;

/** `useNavigation`, with what only a stack can do: `push`, `replace`, `popTo`. */
export const useStackNavigation = () => useNavigation<StackNavigation>();

/** Those of the screen that the caller stands in. */
export const useParams = <Name extends RouteName>() => useRoute().params as Routes[Name];
