import { waitForValidCoordinates } from '@libs/common/geo/coordinates';
import { ampli } from '@libs/data-access/ampli';
import { pause } from '@libs/platform/pause';
import { distance } from '@turf/distance';

import { LocationUtil } from '@/account/model/LocationUtil';
import type { MapStore } from '@/map/state/createMapStore';

/** Farther than this the map jumps: a flight would only show empty tiles. */
const LONGEST_FLIGHT_KM = 100;
const FLIGHT_MS = 400;

/**
 * What the locate button does, press after press: the map goes to the user, then follows them and turns with them,
 * then stays where it is.
 */
export const createLocate = (map: MapStore) => {
  let isFlying = false;

  const flyToUser = async () => {
    const { userLocationRef, mapRef, flyToPointWithOffset, setLocationButtonMode, is3D, zoomLevel } =
      map.getState();
    const user = await waitForValidCoordinates(() => userLocationRef.current?.state?.coordinates);
    if (!user) return;
    const centre = await mapRef.current?.getCenter();
    const isFar = !!centre && distance(centre, user) > LONGEST_FLIGHT_KM;
    const animationDuration = isFar ? 0 : FLIGHT_MS;
    ampli.mapGpsCenter({ map_is_3d: is3D, map_zoom_level: zoomLevel });
    map.getState().movedByUserRef.current = true;
    await flyToPointWithOffset(user, { zoom: await mapRef.current?.getZoom(), animationDuration });
    await pause(animationDuration);
    setLocationButtonMode('at-location');
  };

  const findUser = async () => {
    if (isFlying) return;
    isFlying = true;
    try {
      if (!map.getState().hasLocationPermission) {
        if (!(await LocationUtil.requestPreciseLocation())) return;
        map.getState().setHasLocationPermission(true);
      }
      await flyToUser();
    } finally {
      isFlying = false;
    }
  };

  return async () => {
    const { locationButtonMode, setLocationButtonMode, setFollowZoomLevel, mapRef } = map.getState();
    if (locationButtonMode === 'default') return findUser();
    if (locationButtonMode === 'at-location') {
      setFollowZoomLevel((await mapRef.current?.getZoom()) ?? null);
      setLocationButtonMode('heading');
    } else setLocationButtonMode('default');
  };
};
