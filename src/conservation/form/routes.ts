import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { ObservationFormRoutes } from '@/conservation/model/routes';

export const useFormNavigation = () => useNavigation<NativeStackNavigationProp<ObservationFormRoutes>>();
