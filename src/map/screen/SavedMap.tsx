import { useParams } from '@libs/ui/navigation/routes';

import { Map } from './Map';

/** The map within the tab "You", on the base maps that offline maps are made of. */
export const SavedMap = () => {
  const params = useParams<'SavedMap'>();
  return <Map isOffline defaultStyleName={params?.defaultStyleName} />;
};
