import { type ReactNode, useEffect, useState } from 'react';

import { useGetSpeciesVisibilities } from './catalogues/useGetSpeciesVisibilities';
import { createMapLayersStore } from './createMapLayersStore';
import { MapLayersContext } from './MapLayersContext';

/** Mounted once, at the root, around the map-wide state. */
export const MapLayersProvider = ({ children }: { children: ReactNode }) => {
  const [store] = useState(createMapLayersStore);
  const species = useGetSpeciesVisibilities();
  useEffect(() => store.setState(species), [store, species]);
  return <MapLayersContext value={store}>{children}</MapLayersContext>;
};
