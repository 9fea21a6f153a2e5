import { areValidCoordinates, type Coordinates } from '@libs/common/geo/coordinates';
import { ampli } from '@libs/data-access/ampli';
import { distance } from '@turf/distance';
import type { Feature, Point } from 'geojson';
import { Dimensions } from 'react-native';

import type { MapStore } from './createMapStore';
import { getHazardReportCameraPadding, getWaypointCreateCameraPadding } from './drawerConfig';
import type { DrawerServices } from './drawerServices';
import { logMapQuery, type Tapped } from './logMapQuery';
import { drawerInHand, workInHand } from './work';

/** What several kinds of tap do alike. */
export const createPressSteps = (map: MapStore, services: DrawerServices) => {
  /** The form's waypoint is to be here, and in view above the form. */
  const placeWaypoint = (place: Feature<Point>, origin = 'map_tool') => {
    const { setSelectedLocation, flyToPointWithOffset } = map.getState();
    ampli.mapWaypointCreateStarted({ waypoint_create_origin: origin });
    setSelectedLocation(place);
    void flyToPointWithOffset(place.geometry.coordinates, {
      padding: getWaypointCreateCameraPadding(Dimensions.get('window').height),
    });
  };

  /**
   * While the user makes something, a tap gives its place to that, if it waits for one, and opens nothing. Every
   * handler of taps asks this first.
   */
  const giveToWork = (tapped?: Feature) => {
    const state = map.getState();
    const work = workInHand(state);
    if (!work || tapped?.geometry?.type !== 'Point') return !!work;
    const place = tapped as Feature<Point>;
    const { coordinates } = place.geometry;
    if (work === 'route') services.handleAddRoutePoint(place);
    if (work === 'waypoint-create') placeWaypoint(place);
    if (work === 'waypoint-edit') {
      state.setSelectedLocation(place);
      void state.flyToPoint(coordinates);
    }
    const drawer = drawerInHand(state.activeDrawer);
    if (drawer?.type === 'hazard-report') {
      state.setActiveDrawer({ ...drawer, coordinates: coordinates as Coordinates });
      void state.flyToPointWithOffset(coordinates, {
        padding: getHazardReportCameraPadding(Dimensions.get('window').height),
      });
    }
    return true;
  };

  return {
    isIgnored: () => !map.getState().mapRef.current || map.getState().disableTapActions,

    logMapQuery: (tapped: Tapped) => logMapQuery(map, tapped),

    /** How far the user is from what they tapped. A measured route has a distance of its own. */
    noteDistance: ({ geometry }: Feature<Point>) => {
      const { userLocationRef, measuring, setUserToPointDistance } = map.getState();
      const user = userLocationRef.current?.state?.coordinates;
      if (!areValidCoordinates(user)) setUserToPointDistance(null);
      else if (!measuring)
        setUserToPointDistance(distance(user, geometry.coordinates, { units: 'miles' }).toFixed(2));
    },

    placeWaypoint,

    giveToWork,

    /** The same for a point. The one that was open when measuring began can still be looked at. */
    givePointToWork: (tapped: Feature<Point>) => {
      const { measuring, selectedPointFeature, routePoints } = map.getState();
      return !(measuring && selectedPointFeature && routePoints.length === 0) && giveToWork(tapped);
    },

    /** The drawer in whose list the user found what opens now, if they did: it has raised the flag for this tap. */
    takeOrigin: () => {
      const { keepDrawerOpenRef, activeDrawer } = map.getState();
      const isListed = keepDrawerOpenRef.current;
      keepDrawerOpenRef.current = false;
      return (isListed && activeDrawer) || undefined;
    },
  };
};

export type PressSteps = ReturnType<typeof createPressSteps>;
