import type { Destination, RouteName, Routes } from '@libs/ui/navigation/routes';
import { CommonActions, useNavigation } from '@react-navigation/native';

/** Makes the press that opens a route of this stack, or returns to it. */
export const useOpen = () => {
  const navigation = useNavigation();
  return <Name extends RouteName>(...[name, params]: Destination<Routes, Name>) =>
    () =>
      navigation.dispatch(CommonActions.navigate(name, params, { pop: true }));
};
