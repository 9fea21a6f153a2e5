import { updateStorageVisibilityValues } from '@libs/data-access/storage/storage';
import { useEffect, useState } from 'react';

import { PROPERTY_LAYER_KEYS } from './catalogues/overlayVisibilities';
import { useMapLayersStore } from './MapLayersContext';
import { mapStyles } from './styles/mapStyles';

/** JSON leaves them out, so that they start off. */
const neverKept = Object.fromEntries(PROPERTY_LAYER_KEYS.map((name) => [name, undefined]));

/**
 * For the map's screen: brings back the layers and the base map of the last run, and keeps every later change.
 * The named base map counts as chosen while the user has chosen none.
 */
export const useStoredMapLayers = (defaultStyleName = 'Satellite') => {
  const [firstStyleName] = useState(defaultStyleName);
  const store = useMapLayersStore();
  useEffect(() => {
    const { getState } = store;
    const first = mapStyles.find(({ name }) => name === firstStyleName) ?? mapStyles[0];
    getState().setSelectedMapStyle(first.name);
    getState().getMapStyleObject();
    getState().getPreviousPOIVisibilities();
    getState().getPreviousSpeciesVisibilities();
    getState().getPreviousUgcVisibilities();
    getState().getPreviousOverlayVisibilities();

    return store.subscribe((now, before) => {
      if (now.poiVisibilities !== before.poiVisibilities && !now.addToMyWatersMode)
        updateStorageVisibilityValues('POI_VISIBILITIES', now.poiVisibilities);
      if (now.ugcVisibilities !== before.ugcVisibilities)
        updateStorageVisibilityValues('UGC_VISIBILITIES', now.ugcVisibilities);
      if (now.speciesVisibilities !== before.speciesVisibilities)
        updateStorageVisibilityValues('SPECIES_VISIBILITIES', now.speciesVisibilities);
      if (now.visibilities !== before.visibilities)
        updateStorageVisibilityValues('OVERLAY_VISIBILITIES', { ...now.visibilities, ...neverKept });
    });
  }, [store, firstStyleName]);
};
