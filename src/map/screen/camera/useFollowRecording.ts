import { hasUsableUserLocationCoordinates } from '@libs/common/geo/coordinates';
import { useEffect } from 'react';

import { useMapContext, useMapStore } from '@/map/state/MapContext';

/**
 * Takes the map to the user when a recording begins, and keeps it with them. Who moves it elsewhere, with a finger or a
 * search, ends that until they press the locate button. The SDK's own following would refuse every flight meanwhile,
 * also to a tapped place.
 */
export const useFollowRecording = () => {
  const map = useMapStore();
  const canFollow = useMapContext(
    (state) => state.isTrackingActive && hasUsableUserLocationCoordinates(state.userLocationCoords),
  );

  useEffect(() => {
    if (!canFollow) return undefined;
    const { userLocationRef, userLocationCoords, locationButtonMode, moveCamera, setLocationButtonMode } =
      map.getState();
    // After a restart the map's first look at the user would cut off the flight.
    map.getState().movedByUserRef.current = true;
    if (locationButtonMode !== 'heading') {
      void moveCamera({
        centerCoordinate: userLocationRef.current?.state?.coordinates ?? userLocationCoords!,
        zoomLevel: 15,
        animationDuration: 800,
      });
      setLocationButtonMode('at-location');
    }
    return map.subscribe(({ liveCoords, locationButtonMode: mode, activeDrawer, keepUp }, before) => {
      if (liveCoords && liveCoords !== before.liveCoords && mode === 'at-location' && !activeDrawer)
        keepUp(liveCoords);
    });
  }, [map, canFollow]);
};
