import { hapticImpact } from '@libs/platform/device/haptics';
import type { Feature, Point } from 'geojson';

import type { PressSteps } from '@/map/state/pressSteps';

import type { PressHost } from './PressHost';
import { queryAround, queryEverywhere } from './queryMap';

const pointLayer = ['finalTrailPoints'];
const lineLayer = ['smoothedRoutes-912tv6'];

const isOfSameRoute = (one: Feature) => (other: Feature) =>
  one.properties?.route_id === other.properties?.route_id;

/** A paddle trail has several sections, each with a start and an end. A section's line names it with a flag. */
export const createPaddleTrailPresses = ({ map }: PressHost, steps: PressSteps) => {
  const findTrails = async (point: Feature<Point>) => {
    const trails = (await queryAround(map, point, lineLayer)).filter(isOfSameRoute(point));
    return { trails, section: trails.find(({ properties }) => properties?.[point.properties?.sub_id]) };
  };

  const open = (trail: Feature, startPoint: Feature<Point>) => {
    const state = map.getState();
    hapticImpact();
    state.setSelectedWaterTrailStartPoint(startPoint);
    void state.flyToPoint(startPoint.geometry.coordinates, 12);
    state.setSelectedFlatwaterRoute(trail);
    state.setActiveDrawer({ type: 'td-paddle-trail', startPoint, trail });
  };

  return {
    onTDPaddleTrailPress: async (trail: Feature) => {
      if (steps.isIgnored() || steps.giveToWork()) return;
      const start = (await queryEverywhere(map, pointLayer)).find(isOfSameRoute(trail));
      if (start) open(trail, start as Feature<Point>);
    },

    onTDPaddleTrailStartPress: async (startPoint: Feature<Point>) => {
      if (steps.isIgnored() || steps.giveToWork(startPoint)) return;
      const { section, trails } = await findTrails(startPoint);
      const trail = section ?? trails[0];
      if (!trail) return;
      const { selectedWaterTrailEndPoint: end, setSelectedWaterTrailEndPoint } = map.getState();
      if (end && !isOfSameRoute(end)(startPoint)) setSelectedWaterTrailEndPoint(null);
      open(trail, startPoint);
    },

    onTDPaddleTrailEndPress: async (endPoint: Feature<Point>) => {
      if (steps.isIgnored() || steps.giveToWork(endPoint)) return;
      const { section: trail } = await findTrails(endPoint);
      const state = map.getState();
      state.setSelectedWaterTrailEndPoint(endPoint);
      if (!trail) return;
      state.setSelectedFlatwaterRoute(trail);
      state.setActiveDrawer({
        type: 'td-paddle-trail',
        startPoint: state.selectedWaterTrailStartPoint,
        trail,
      });
    },
  };
};
