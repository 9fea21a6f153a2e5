import { OFFLINE_TEXT } from '@libs/platform/network/failIfOffline';
import { ErrorToast } from '@libs/ui/toasts';

import type { MapStore } from '@/map/state/createMapStore';
import { isPointFeature } from '@/map/state/layerKit/isPointFeature';
import type { MapFeature, MapRequest } from '@/map/state/mapFeature';
import type { MapRouteParams } from '@/map/state/mapRouteParams';
import { createOpeners } from '@/map/state/openOnMap/createOpeners';
import { type OnMap, openOnMap, WATER_ZOOM } from '@/map/state/openOnMap/openOnMap';

const PLACE_ZOOM = 13;

/** The camera has arrived at a water by then, and its places are drawn. */
const UNTIL_DRAWN_MS = 2000;

/** For `poisInView` of the map's state, which no screen reads so far. */
const notePlacesInView = async (map: MapStore) => {
  const { mapRef, setPoisInView } = map.getState();
  const found = await mapRef.current?.queryRenderedFeaturesInRect([], undefined, ['poiData']);
  if (found) setPoisInView(found.features.filter(isPointFeature));
};

/** What a notification names. The map goes near it: a whole river may be a hundred miles long. */
const open = async (target: OnMap, { client, map, layers, showToast }: MapRequest) => {
  const show = (found: MapRouteParams) => {
    createOpeners(map, layers).show(found);
    const centre = found.selectedWater?.centerOfWater?.coordinates;
    void map.getState().flyToPoint(centre ?? found.flyToCoords, centre ? WATER_ZOOM : PLACE_ZOOM);
  };
  const outcome = await openOnMap(target, { client, map, show });
  if (outcome.is === 'offline') showToast(<ErrorToast>{OFFLINE_TEXT}</ErrorToast>, 3000);
  if (outcome.is === 'failed') throw outcome.error;
};

/** Waters, and the places and gauges along them, as other screens ask for them. */
export const placesOnMap: MapFeature = {
  params: {
    selectedWater: (water, { map, layers, params }) => {
      createOpeners(map, layers).openWater(water, { isWhole: !params.flyToCoords });
      setTimeout(() => void notePlacesInView(map).catch(() => undefined), UNTIL_DRAWN_MS);
    },
    selectedWaterId: (id, request) => open({ kind: 'water', id }, request),
    selectedPoiId: (id, request) => open({ kind: 'place', id }, request),
    selectedFlowsite: (station, { map }) => map.getState().onFlowSitePress?.(station),
    selectedPoint: (feature, { map, layers }) => createOpeners(map, layers).openPlace({ feature }),
    selectedPOI: (place, { map, layers }) => createOpeners(map, layers).openPlace(place),
  },
};
