import { normalizeCoordinates } from '@libs/common/geo/readGeometry';
import { ampli } from '@libs/data-access/ampli';
import { ErrorToast, ToastContext } from '@libs/ui/toasts';
import { useCallback, useContext } from 'react';

import type { DrawerServices } from '@/map/state/drawerServices';
import { useMapStore } from '@/map/state/MapContext';
import { useMapLayersStore } from '@/map/state/MapLayersContext';
import { createOpeners } from '@/map/state/openOnMap/createOpeners';
import { useOpenOnMap } from '@/map/state/openOnMap/openOnMap';
import { FLOW_STATION_TYPE_ID, getPoiKeyFromTypeId } from '@/waters/model/placeKinds';
import type { WaterPlace } from '@/waters/model/Water';

import { openFromWater } from './openFromWater';

/** Opens a place from a water's list on the map, over the water's drawer: closing it leads back there. */
export const useOpenWaterPlace = (services: Pick<DrawerServices, 'snapToIndex'>) => {
  const openOnMap = useOpenOnMap();
  const map = useMapStore();
  const layers = useMapLayersStore();
  const { showToast } = useContext(ToastContext);

  return useCallback(
    async (place: WaterPlace) => {
      const { uuid, name, pointOfInterestTypeId: typeId } = place;
      if (!uuid || !normalizeCoordinates(place.coordinates)) return;
      ampli.waterbodyDetailPoiTapped({
        poi_name: name ?? '',
        poi_type: getPoiKeyFromTypeId(typeId) ?? '',
      });
      if (typeId) layers.getState().setPoiVisibilities((visible) => ({ ...visible, [Number(typeId)]: true }));
      const kind = Number(typeId) === FLOW_STATION_TYPE_ID ? 'gauge' : 'place';
      const { is } = await openOnMap({ kind, id: uuid, known: place }, (found) =>
        openFromWater(map, services, () => createOpeners(map, layers).show(found)),
      );
      if (is !== 'open' && is !== 'left')
        showToast(<ErrorToast>{`${name || 'This place'} couldn't be opened. Please try again.`}</ErrorToast>);
    },
    [openOnMap, map, layers, showToast, services],
  );
};
