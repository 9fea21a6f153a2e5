import { PointOfInterest } from '@libs/common/records/PointOfInterest';
import { FETCH_POI } from '@libs/data-access/operations/places';
import { FETCH_WATER } from '@libs/data-access/operations/waters';
import type { Feature, Point } from 'geojson';

import type { MapFeature, MapRequest } from '@/map/state/mapFeature';
import { showPending } from '@/map/state/showPending';

import { createOpeners } from './createOpeners';

const fetchPolicy = 'network-only';

const openPoint = (feature: Feature<Point>, { presses }: MapRequest) =>
  presses.onPointPress(PointOfInterest.fromGeoJSON(feature), feature);

/** Waters, and the places and gauges along them, as other screens ask for them. */
export const placesOnMap: MapFeature = {
  params: {
    selectedWater: (water, { map, layers }) => createOpeners(map, layers).openWater(water),
    selectedWaterId: (id, { map, layers, client }) =>
      showPending(map, { reason: 'route-param-water', toastMessage: 'Loading waterbody…' }, async () => {
        const { data } = await client.query({ query: FETCH_WATER, variables: { id }, fetchPolicy });
        if (data?.bodyOfWater) createOpeners(map, layers).openWater(data.bodyOfWater);
      }),
    selectedPoiId: (id, { map, layers, client }) =>
      showPending(map, { reason: 'route-param-poi', toastMessage: 'Loading place…' }, async () => {
        const { data } = await client.query({ query: FETCH_POI, variables: { id }, fetchPolicy });
        if (data?.point) createOpeners(map, layers).openPlace(data.point);
      }),
    selectedFlowsite: (station, { presses }) => presses.onFlowSitePress(station),
    selectedPoint: openPoint,
    selectedPOI: ({ feature }, request) => openPoint(feature, request),
  },
};
