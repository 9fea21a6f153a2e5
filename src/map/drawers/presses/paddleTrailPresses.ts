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

  const open = (trail: Feature, startPoint: Feature<Point> | null, endPoint: Feature<Point> | null) => {
    const state = map.getState();
    state.resetDrawers(false);
    state.setSelectedWaterTrailStartPoint(startPoint);
    state.setSelectedWaterTrailEndPoint(endPoint);
    state.setSelectedFlatwaterRoute(trail);
    state.setActiveDrawer({ type: 'td-paddle-trail', startPoint, trail });
  };

  const goToStart = (trail: Feature, startPoint: Feature<Point>) => {
    const { flyToPoint, selectedWaterTrailEndPoint: end } = map.getState();
    hapticImpact();
    void flyToPoint(startPoint.geometry.coordinates, 12);
    open(trail, startPoint, end && isOfSameRoute(end)(startPoint) ? end : null);
  };

  return {
    onTDPaddleTrailPress: async (trail: Feature) => {
      if (steps.isIgnored() || steps.giveToWork()) return;
      const start = (await queryEverywhere(map, pointLayer)).find(isOfSameRoute(trail));
      if (start) goToStart(trail, start as Feature<Point>);
    },

    onTDPaddleTrailStartPress: async (startPoint: Feature<Point>) => {
      if (steps.isIgnored() || steps.giveToWork(startPoint)) return;
      const { section, trails } = await findTrails(startPoint);
      const trail = section ?? trails[0];
      if (trail) goToStart(trail, startPoint);
    },

    onTDPaddleTrailEndPress: async (endPoint: Feature<Point>) => {
      if (steps.isIgnored() || steps.giveToWork(endPoint)) return;
      const { section: trail } = await findTrails(endPoint);
      const { selectedWaterTrailStartPoint, setSelectedWaterTrailEndPoint } = map.getState();
      if (trail) open(trail, selectedWaterTrailStartPoint, endPoint);
      else setSelectedWaterTrailEndPoint(endPoint);
    },
  };
};
