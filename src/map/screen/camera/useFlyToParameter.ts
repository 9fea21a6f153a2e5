import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { captureMessage } from '@libs/platform/services/crashReports';
import { useEffect } from 'react';

import { useMapStore } from '@/map/state/MapContext';
import type { MapRouteParams } from '@/map/state/mapRouteParams';

/** The screen from which the user comes slides away first. */
const UNTIL_SEEN_MS = 400;

/** Flies where another screen or a link says, once for each time that it says so. */
export const useFlyToParameter = ({ flyToCoords, flyToCoordsZoom }: MapRouteParams) => {
  const map = useMapStore();
  useEffect(() => {
    if (!flyToCoords) return;
    if (!areValidCoordinates(flyToCoords)) {
      captureMessage('Map container: fly-to coordinates are not properly defined', 'warning', {
        extra: { flyToCoords },
      });
      return;
    }
    map.getState().movedByUserRef.current = true;
    // Not stopped when the parameters are cleared, which happens at once.
    setTimeout(() => void map.getState().flyToPoint(flyToCoords, flyToCoordsZoom ?? 13), UNTIL_SEEN_MS);
  }, [map, flyToCoords, flyToCoordsZoom]);
};
