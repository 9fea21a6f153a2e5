import { useApolloClient } from '@apollo/client/react';
import { normalizeCoordinates, parseGeometry } from '@libs/common/geo/readGeometry';
import { PointOfInterest } from '@libs/common/records/PointOfInterest';
import { ampli } from '@libs/data-access/ampli';
import type { FetchPoiByUuidQuery } from '@libs/data-access/generated/graphql';
import { FLOW_SITE_BY_UUID } from '@libs/data-access/operations/flowSites';
import { FETCH_POI_BY_UUID } from '@libs/data-access/operations/places';
import { isOnline } from '@libs/platform/network/connectivity';
import { ErrorToast, ToastContext } from '@libs/ui/toasts';
import type { Feature, Point } from 'geojson';
import { useCallback, useContext } from 'react';

import type { DrawerServices } from '@/map/state/drawerServices';
import { useMapStore } from '@/map/state/MapContext';
import { useMapLayersStore } from '@/map/state/MapLayersContext';
import { FLOW_STATION_TYPE_ID, getPoiKeyFromTypeId } from '@/waters/model/placeKinds';
import { getPoiCoordinates } from '@/waters/model/placePosition';
import type { WaterPlace } from '@/waters/model/Water';

import { openFromWater } from './openFromWater';

type Details = Partial<NonNullable<FetchPoiByUuidQuery['point']>>;

const pointAt = (coordinates: number[], properties: object): Feature<Point> => ({
  type: 'Feature',
  geometry: { type: 'Point', coordinates },
  properties,
});

/** Opens a place from a water's list on the map, over the water's drawer: closing it leads back there. */
export const useOpenWaterPlace = (services: Pick<DrawerServices, 'snapToIndex'>) => {
  const client = useApolloClient();
  const map = useMapStore();
  const layers = useMapLayersStore();
  const { showToast } = useContext(ToastContext);

  return useCallback(
    async (place: WaterPlace) => {
      const { uuid, name, pointOfInterestTypeId: typeId } = place;
      const listed = normalizeCoordinates(place.coordinates);
      if (!uuid || !listed) return;
      ampli.waterbodyDetailPoiTapped({
        poi_name: name ?? '',
        poi_type: getPoiKeyFromTypeId(typeId) ?? '',
      });
      if (typeId) layers.getState().setPoiVisibilities((visible) => ({ ...visible, [Number(typeId)]: true }));

      // A request would wait for the connection, and open the place at some odd moment.
      const fetchPolicy = isOnline() ? 'cache-first' : 'cache-only';
      const findFlowSite = async () => {
        const { data } = await client.query({ query: FLOW_SITE_BY_UUID, variables: { uuid }, fetchPolicy });
        const site = data?.flowSiteByUuid;
        const { onFlowSitePress } = map.getState();
        const geometry = parseGeometry(site?.geometry) as Point | undefined;
        if (!site || !onFlowSitePress) return undefined;
        const { geometry: _text, webcamUrl: _webcam, ...properties } = site;
        const feature = pointAt(geometry?.coordinates ?? listed, properties);
        return () => onFlowSitePress({ ...feature, id: site.id });
      };
      const findPoint = async () => {
        const { data } = await client.query({ query: FETCH_POI_BY_UUID, variables: { uuid }, fetchPolicy });
        // Without a connection the list knows enough to show where it is.
        const point = data?.point ?? (isOnline() ? undefined : place);
        const { onPointPress } = map.getState();
        if (!point || !onPointPress) return undefined;
        const { geometry, pointOfInterestType }: Details = point;
        const known = PointOfInterest.fromServer({
          ...point,
          uuid,
          geometry: { type: 'Point', coordinates: getPoiCoordinates({ geometry }) ?? listed },
          pointOfInterestType: pointOfInterestType ?? { id: typeId },
        });
        const feature = PointOfInterest.toGeoJSON(known);
        return feature ? () => onPointPress(known, feature) : undefined;
      };

      const from = map.getState().activeDrawer;
      try {
        const open = await (Number(typeId) === FLOW_STATION_TYPE_ID ? findFlowSite() : findPoint());
        // The user has gone on meanwhile.
        if (map.getState().activeDrawer !== from) return;
        if (!open) throw new Error(`Nothing is known about the place ${uuid}`);
        openFromWater(map, services, open);
      } catch (error) {
        console.warn('Could not open a place from a water:', error);
        showToast(<ErrorToast>{`${name || 'This place'} couldn't be opened. Please try again.`}</ErrorToast>);
      }
    },
    [client, map, layers, showToast, services],
  );
};
