import { BodyOfWater } from '@libs/common/records/BodyOfWater';
import { hapticImpact } from '@libs/platform/device/haptics';
import type { Feature, Point } from 'geojson';

import { useMapStore } from '@/map/state/MapContext';
import { useMapScreen } from '@/map/state/MapScreenContext';

/** Opens the one route, or lets the user choose among those that begin at a point. */
export const useOpenWaterbodyRoutes = () => {
  const map = useMapStore();
  const { steps } = useMapScreen();
  return (routes: Feature[], start?: Feature<Point>) => {
    const [route] = routes;
    if (!route || steps.isIgnored() || steps.giveToWork(start)) return;
    const state = map.getState();
    hapticImpact();
    state.resetDrawers(false);
    state.setSelectedWaterBodyStartPoint(start ?? null);
    if (routes.length > 1) {
      state.setSelectedPotentialWaterBodyRoutes(routes);
      state.setActiveDrawer({ type: 'waterbody-route-selector', routes });
    } else {
      state.setUserSelectedHydrologyWater(BodyOfWater.fromGeoJSON(route));
      state.setSelectedWaterBodyRoute(route);
      state.setActiveDrawer({ type: 'waterbody-route', route });
    }
  };
};
