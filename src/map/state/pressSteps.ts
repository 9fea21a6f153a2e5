import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { ampli } from '@libs/data-access/ampli';
import { distance } from '@turf/distance';
import type { Feature, Point } from 'geojson';
import { Dimensions } from 'react-native';

import type { MapStore } from './createMapStore';
import { getWaypointCreateCameraPadding } from './drawerConfig';
import type { DrawerServices } from './drawerServices';
import { logMapQuery, type Tapped } from './logMapQuery';

/** What several kinds of tap do alike. */
export const createPressSteps = (map: MapStore, services: DrawerServices) => ({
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

  /** While measuring, a tapped point joins the route. The one that is already open can still be looked at. */
  addToRoute: (feature: Feature<Point>) => {
    const { measuring, selectedPointFeature, routePoints } = map.getState();
    if (!measuring || (selectedPointFeature && routePoints.length === 0)) return false;
    services.handleAddRoutePoint(feature);
    return true;
  },

  /** The form's waypoint is to be here, and in view above the form. */
  placeWaypoint: (place: Feature<Point>, origin = 'map_tool') => {
    const { setSelectedLocation, flyToPointWithOffset } = map.getState();
    ampli.mapWaypointCreateStarted({ waypoint_create_origin: origin });
    setSelectedLocation(place);
    void flyToPointWithOffset(place.geometry.coordinates, {
      padding: getWaypointCreateCameraPadding(Dimensions.get('window').height),
    });
  },

  /** The drawer in whose list the user found what opens now, if they did: it has raised the flag for this tap. */
  takeOrigin: () => {
    const { keepDrawerOpenRef, activeDrawer } = map.getState();
    const isListed = keepDrawerOpenRef.current;
    keepDrawerOpenRef.current = false;
    return (isListed && activeDrawer) || undefined;
  },
});

export type PressSteps = ReturnType<typeof createPressSteps>;
