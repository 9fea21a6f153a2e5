import { useApolloClient } from '@apollo/client/react';
import { ToastContext } from '@libs/ui/toasts';
import { useNavigation } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useEffectEvent } from 'react';

import { useAppLaunch } from '@/account/model/AppLaunchFlowContext';
import { isOnMap } from '@/account/model/launchSteps';
import { useUser } from '@/account/model/UserContext';
import { mapFeatures } from '@/map/mapFeatures';
import { useFlyToParameter } from '@/map/screen/camera/useFlyToParameter';
import { useExploreFilterStore } from '@/map/state/exploreFilters/useExploreFilters';
import { useMapStore } from '@/map/state/MapContext';
import { useMapLayersStore } from '@/map/state/MapLayersContext';
import type { MapRouteParams } from '@/map/state/mapRouteParams';
import type { MapScreen } from '@/map/state/MapScreenContext';
import { VudeReelsContext } from '@/reels/model/VudeReelsContext';

import { parseClosestMapTarget } from './closestTargets';
import { followParams } from './followParams';

/** Does what the parameters of the map's route say, and then forgets them. */
export const useRouteParams = (params: MapRouteParams, screen: MapScreen) => {
  const client = useApolloClient();
  const map = useMapStore();
  const layers = useMapLayersStore();
  const filters = useExploreFilterStore();
  const reel = useContext(VudeReelsContext);
  const navigation = useNavigation();
  const { showToast } = useContext(ToastContext);
  const step = useAppLaunch().currentStep;
  const { isLoggedIn } = useUser();

  const isTooEarly = !isOnMap(step) || (step.name !== 'complete' && !!parseClosestMapTarget(params));
  const mustWait = isTooEarly || (!!params.deepLink && !isLoggedIn);

  const names = Object.keys(params).join();
  const forget = useCallback(
    () => navigation.setParams(Object.fromEntries(names.split(',').map((name) => [name, undefined]))),
    [navigation, names],
  );

  const follow = useEffectEvent((record: MapRouteParams) =>
    followParams(mapFeatures, { ...screen, map, layers, filters, client, reel, showToast, params: record }),
  );

  const hasParams = Object.values(params).some((value) => value !== undefined);
  useEffect(() => {
    if (!hasParams || mustWait) return;
    follow(params);
    forget();
  }, [params, hasParams, mustWait, forget]);

  useFlyToParameter(params);
};
