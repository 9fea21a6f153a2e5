import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';

/** Pages that explain one layer, which they are told by its name. */
type DetailsPages = Record<string, { visibilityKey?: string } | undefined>;

export const useOpenDetails = (page: string) => {
  const navigation = useNavigation<NavigationProp<DetailsPages>>();
  return (visibilityKey: string) => navigation.navigate(page, { visibilityKey });
};

export const useVisibilityKey = () => useRoute<RouteProp<DetailsPages>>().params?.visibilityKey;
