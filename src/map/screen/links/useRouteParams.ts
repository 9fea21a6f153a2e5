import { useApolloClient } from '@apollo/client/react';
import { PointOfInterest } from '@libs/common/records/PointOfInterest';
import { FETCH_POI } from '@libs/data-access/operations/places';
import { FETCH_WATER } from '@libs/data-access/operations/waters';
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import { useAppLaunch } from '@/account/model/AppLaunchFlowContext';
import { useFlyToParameter } from '@/map/screen/camera/useFlyToParameter';
import { useMapStore } from '@/map/state/MapContext';
import { useMapLayersStore } from '@/map/state/MapLayersContext';
import type { MapRouteParams } from '@/map/state/mapRouteParams';
import { showPending } from '@/map/state/showPending';

import { parseClosestMapTarget } from './closestTargets';
import { createOpeners } from './createOpeners';
import { useClosestTarget } from './useClosestTarget';

/** Does what the parameters of the map's route say, and then forgets them. */
export const useRouteParams = (params: MapRouteParams) => {
  const client = useApolloClient();
  const map = useMapStore();
  const layers = useMapLayersStore();
  const navigation = useNavigation();
  const [openers] = useState(() => createOpeners(map, layers));
  const step = useAppLaunch().currentStep.name;
  const isInside = step === 'complete' || step === 'simpleTooltipPrompt';

  const names = Object.keys(params).join();
  const forget = useCallback(
    () =>
      navigation.setParams(Object.fromEntries(names.split(',').map((name) => [name, undefined])) as never),
    [navigation, names],
  );

  /** The map waits with what it has while something it must show is loading. */
  const load = async (reason: string, toastMessage: string, open: () => Promise<unknown>) => {
    try {
      await showPending(map, { reason, toastMessage }, open);
    } catch (error) {
      console.warn('What a link names could not be opened:', error);
    }
  };
  const loadWater = (id: string) =>
    load('route-param-water', 'Loading waterbody…', async () => {
      const { data } = await client.query({
        query: FETCH_WATER,
        variables: { id },
        fetchPolicy: 'network-only',
      });
      if (data?.bodyOfWater) openers.openWater(data.bodyOfWater);
    });
  const loadPlace = (id: string) =>
    load('route-param-poi', 'Loading place…', async () => {
      const { data } = await client.query({
        query: FETCH_POI,
        variables: { id },
        fetchPolicy: 'network-only',
      });
      if (data?.point) openers.openPlace(data.point);
    });

  const follow = useEffectEvent((record: MapRouteParams) => {
    const { selectedWater, selectedWaterId, selectedPoiId, selectedFlowsite, selectedPoint } = record;
    const { resetDrawers, onFlowSitePress, onPointPress } = map.getState();
    if (record.resetDrawers) resetDrawers();
    if (selectedWater) openers.openWater(selectedWater);
    if (selectedWaterId) void loadWater(selectedWaterId);
    if (selectedPoiId) void loadPlace(selectedPoiId);
    if (selectedFlowsite) onFlowSitePress?.(selectedFlowsite);
    if (selectedPoint) onPointPress?.(PointOfInterest.fromGeoJSON(selectedPoint), selectedPoint);
  });

  const closest = parseClosestMapTarget(params);
  const hasParams = Object.values(params).some((value) => value !== undefined);
  useEffect(() => {
    if (!hasParams || !isInside) return;
    follow(params);
    // The search for what is nearest takes longer, and forgets them itself.
    if (!closest) forget();
  }, [params, hasParams, isInside, closest, forget]);

  useFlyToParameter(params);
  useClosestTarget({ target: closest, openers, onDone: forget });
};
