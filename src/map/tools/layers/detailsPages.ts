import { useParams } from '@libs/ui/navigation/routes';
import { useNavigation } from '@react-navigation/native';

import type { DetailsPage } from '@/map/state/routes';

export const useOpenDetails = (page: DetailsPage) => {
  const navigation = useNavigation();
  return (visibilityKey: string) => navigation.navigate(page, { visibilityKey });
};

export const useVisibilityKey = () => useParams<DetailsPage>()?.visibilityKey;
