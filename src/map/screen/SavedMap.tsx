import { type RouteProp, useRoute } from '@react-navigation/native';

import { Map } from './Map';

/** The map within the tab "You", on the base maps that offline maps are made of. */
export const SavedMap = () => {
  const { params } = useRoute<RouteProp<{ SavedMap?: { defaultStyleName?: string } }>>();
  return <Map isOffline defaultStyleName={params?.defaultStyleName} />;
};
