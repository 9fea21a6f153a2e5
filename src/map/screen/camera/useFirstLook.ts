import { hasUsableUserLocationCoordinates } from '@libs/common/geo/coordinates';
import { getLatLonFromPublicIp } from '@libs/platform/location/publicIpPosition';
import { settings } from '@libs/settings';
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

import { useAppLaunch } from '@/account/model/AppLaunchFlowContext';
import { START_ZOOM, TILTED } from '@/map/state/cameraDefaults';
import { useMapContext, useMapStore } from '@/map/state/MapContext';

import { getLastKnownCameraCoords, keepLastKnownRegion } from './lastKnownLocation';

/**
 * Brings a new map to where the user is, unless they have moved it already or it was opened to show something.
 * Returns what to do once the map has loaded.
 */
export const useFirstLook = (isOpenedFor: boolean) => {
  const map = useMapStore();
  const isFocused = useIsFocused();
  const isLaunching = useAppLaunch().currentStep.name !== 'complete';
  const isDone = useRef(false);
  const isTilted = useRef(false);

  /** False before there is a camera. Where the user is busy the look is over too, or it would come when they move. */
  const lookAt = useCallback(
    (centerCoordinate: [number, number]) => {
      const { cameraRef, movedByUserRef, activeDrawer } = map.getState();
      if (!movedByUserRef.current && !activeDrawer)
        cameraRef.current?.setCamera({ centerCoordinate, zoomLevel: START_ZOOM, animationDuration: 0 });
      return !!cameraRef.current;
    },
    [map],
  );

  const userLocationCoords = useMapContext((state) => state.userLocationCoords);
  useEffect(() => {
    if (isDone.current || !isFocused || isOpenedFor) return;
    if (hasUsableUserLocationCoordinates(userLocationCoords)) isDone.current = lookAt(userLocationCoords);
  }, [userLocationCoords, isFocused, isOpenedFor, lookAt]);

  /** While a new user is still being asked for their position, the phone's address tells the region, for later starts too. */
  const lookAtRegion = useCallback(async () => {
    try {
      const region = await getLatLonFromPublicIp(settings.backend);
      if (!region) return;
      keepLastKnownRegion(region);
      if (!getLastKnownCameraCoords()) lookAt([region.longitude, region.latitude]);
    } catch {
      // Without a network the map stays where it starts.
    }
  }, [lookAt]);

  return useCallback(() => {
    const { is3D, cameraRef } = map.getState();
    if (is3D && !isTilted.current) {
      isTilted.current = true;
      cameraRef.current?.setCamera({ pitch: TILTED, animationDuration: 0 });
    }
    if (isLaunching && !isOpenedFor && !getLastKnownCameraCoords()) void lookAtRegion();
  }, [map, isLaunching, isOpenedFor, lookAtRegion]);
};
