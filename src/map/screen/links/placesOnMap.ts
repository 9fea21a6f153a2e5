import { PointOfInterest } from '@libs/common/records/PointOfInterest';
import { FETCH_POI } from '@libs/data-access/operations/places';
import { FETCH_WATER } from '@libs/data-access/operations/waters';
import type { Feature, Point } from 'geojson';

import type { MapStore } from '@/map/state/createMapStore';
import { isPointFeature } from '@/map/state/layerKit/isPointFeature';
import type { MapFeature, MapRequest } from '@/map/state/mapFeature';
import type { MapTargetPending } from '@/map/state/records';
import { showPending } from '@/map/state/showPending';

import { createOpeners } from './createOpeners';

const fetchPolicy = 'network-only';

const openPoint = (feature: Feature<Point>, { presses }: MapRequest) =>
  presses.onPointPress(PointOfInterest.fromGeoJSON(feature), feature);

/** The camera has arrived at a water by then, and its places are drawn. */
const UNTIL_DRAWN_MS = 2000;

const notePlacesInView = async (map: MapStore) => {
  const { mapRef, setPoisInView } = map.getState();
  const found = await mapRef.current?.queryRenderedFeaturesInRect([], undefined, ['poiData']);
  if (found) setPoisInView(found.features.filter(isPointFeature));
};

/** In place of what the user was doing: a route that is being measured would take the place for its next point. */
const loadToOpen = (map: MapStore, target: MapTargetPending, load: () => Promise<void>) => {
  map.getState().resetDrawers(false);
  return showPending(map, target, load);
};

/** Waters, and the places and gauges along them, as other screens ask for them. */
export const placesOnMap: MapFeature = {
  params: {
    selectedWater: (water, { map, layers }) => {
      createOpeners(map, layers).openWater(water);
      setTimeout(() => void notePlacesInView(map).catch(() => undefined), UNTIL_DRAWN_MS);
    },
    selectedWaterId: (id, { map, layers, client }) =>
      loadToOpen(map, { reason: 'route-param-water', toastMessage: 'Loading waterbody…' }, async () => {
        const { data } = await client.query({ query: FETCH_WATER, variables: { id }, fetchPolicy });
        if (data?.bodyOfWater) createOpeners(map, layers).openWater(data.bodyOfWater);
      }),
    selectedPoiId: (id, { map, layers, client }) =>
      loadToOpen(map, { reason: 'route-param-poi', toastMessage: 'Loading place…' }, async () => {
        const { data } = await client.query({ query: FETCH_POI, variables: { id }, fetchPolicy });
        if (data?.point) createOpeners(map, layers).openPlace(data.point);
      }),
    selectedFlowsite: (station, { map, presses }) => {
      map.getState().resetDrawers(false);
      presses.onFlowSitePress(station);
    },
    selectedPoint: (feature, request) => {
      request.map.getState().resetDrawers(false);
      openPoint(feature, request);
    },
    selectedPOI: ({ feature }, request) => {
      request.map.getState().resetDrawers(false);
      openPoint(feature, request);
    },
  },
};
