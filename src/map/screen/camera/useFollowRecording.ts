import { hasUsableUserLocationCoordinates } from '@libs/common/geo/coordinates';
import { useEffect } from 'react';

import { useMapContext, useMapStore } from '@/map/state/MapContext';

const START_MS = 800;
const STEP_MS = 500;

/**
 * Takes the map to the user when a recording begins, and keeps it with them. A finger on the map ends that until the
 * locate button is pressed. The SDK's own following would refuse every flight meanwhile, also to a tapped place.
 */
export const useFollowRecording = () => {
  const map = useMapStore();
  const canFollow = useMapContext(
    (state) => state.isTrackingActive && hasUsableUserLocationCoordinates(state.userLocationCoords),
  );

  useEffect(() => {
    if (!canFollow) return undefined;
    const { cameraRef, userLocationRef, userLocationCoords, setLocationButtonMode } = map.getState();
    cameraRef.current?.setCamera({
      centerCoordinate: userLocationRef.current?.state?.coordinates ?? userLocationCoords!,
      zoomLevel: 15,
      animationDuration: START_MS,
    });
    setLocationButtonMode((mode) => (mode === 'default' ? 'at-location' : mode));

    const arrival = Date.now() + START_MS;
    return map.subscribe(({ liveCoords, locationButtonMode, activeDrawer }, before) => {
      if (!liveCoords || liveCoords === before.liveCoords || Date.now() < arrival) return;
      if (locationButtonMode === 'at-location' && !activeDrawer)
        cameraRef.current?.setCamera({ centerCoordinate: liveCoords, animationDuration: STEP_MS });
    });
  }, [map, canFollow]);
};
