import type { Coordinates } from '@libs/common/geo/coordinates';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

/** Of "SelectLocation", when any point will do. Without them the user chooses one of the programme's sites. */
export interface FreePlaceParams {
  context: 'Conservation';
  toastMessage: string;
  coords?: Coordinates;
}

/** The selectors' routes come from the programme's record. */
export const useFormNavigation = () => useNavigation<NativeStackNavigationProp<ParamListBase>>();
