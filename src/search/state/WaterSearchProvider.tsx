import { useApolloClient } from '@apollo/client/react';
import { forgetOnSignOut } from '@libs/data-access/storage/forget';
import { type ReactNode, useEffect, useState } from 'react';

import { LocationUtil } from '@/account/model/LocationUtil';
import { useMapStore } from '@/map/state/MapContext';

import { createWaterSearchStore } from './createWaterSearchStore';
import { WaterSearchContext } from './WaterSearchContext';

/** Mounted once, inside `MapProvider`. */
export const WaterSearchProvider = ({ children }: { children: ReactNode }) => {
  const client = useApolloClient();
  const map = useMapStore();
  const [store] = useState(() =>
    createWaterSearchStore({ client, getMapCenter: () => map.getState().centerCoordinates }),
  );

  useEffect(() => forgetOnSignOut(store.getState().forget), [store]);
  useEffect(() => {
    void LocationUtil.checkUserLocationPermissions().then(({ hasPermissions }) =>
      store.setState({ locationPermission: hasPermissions }),
    );
  }, [store]);

  return <WaterSearchContext value={store}>{children}</WaterSearchContext>;
};
