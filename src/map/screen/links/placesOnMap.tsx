import { OFFLINE_TEXT } from '@libs/platform/network/failIfOffline';
import { ErrorToast } from '@libs/ui/toasts';

import type { MapStore } from '@/map/state/createMapStore';
import { isPointFeature } from '@/map/state/layerKit/isPointFeature';
import type { MapFeature, MapRequest } from '@/map/state/mapFeature';
import { createOpeners } from '@/map/state/openOnMap/createOpeners';
import { type OnMap, openOnMap } from '@/map/state/openOnMap/openOnMap';

/** The camera has arrived at a water by then, and its places are drawn. */
const UNTIL_DRAWN_MS = 2000;

const notePlacesInView = async (map: MapStore) => {
  const { mapRef, setPoisInView } = map.getState();
  const found = await mapRef.current?.queryRenderedFeaturesInRect([], undefined, ['poiData']);
  if (found) setPoisInView(found.features.filter(isPointFeature));
};

const open = async (target: OnMap, { client, map, layers, showToast }: MapRequest) => {
  const outcome = await openOnMap(target, { client, map, show: createOpeners(map, layers).show });
  if (outcome.is === 'offline') showToast(<ErrorToast>{OFFLINE_TEXT}</ErrorToast>, 3000);
  if (outcome.is === 'failed') throw outcome.error;
};

/** Waters, and the places and gauges along them, as other screens ask for them. */
export const placesOnMap: MapFeature = {
  params: {
    selectedWater: (water, { map, layers }) => {
      createOpeners(map, layers).openWater(water);
      setTimeout(() => void notePlacesInView(map).catch(() => undefined), UNTIL_DRAWN_MS);
    },
    selectedWaterId: (id, request) => open({ kind: 'water', id }, request),
    selectedPoiId: (id, request) => open({ kind: 'place', id }, request),
    selectedFlowsite: (station, { map }) => map.getState().onFlowSitePress?.(station),
    selectedPoint: (feature, { map, layers }) => createOpeners(map, layers).openPlace({ feature }),
    selectedPOI: (place, { map, layers }) => createOpeners(map, layers).openPlace(place),
  },
};
