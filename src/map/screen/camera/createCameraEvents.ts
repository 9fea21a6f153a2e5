import { ampli } from '@libs/data-access/ampli';
import type { MapState } from '@libs/map-view';

import type { MapStore } from '@/map/state/createMapStore';
import { isTurnedFromNorth, signedHeading } from '@/map/state/turnedFromNorth';

/** Layers and searches follow the camera once it has been still for so long. */
const UNTIL_SETTLED_MS = 300;

/**
 * What the map does while its camera moves. These run on every frame of a gesture, so they write to React's state
 * only when the compass comes or goes, and when the camera has settled.
 */
export const createCameraEvents = (map: MapStore) => {
  let settling: ReturnType<typeof setTimeout> | undefined;
  let lastIdleHeading = 0;

  const followHeading = (heading: number) => {
    const { mapHeadingShared, compassVisibleRef, setMapHeading } = map.getState();
    mapHeadingShared.set(heading);
    const isTurned = isTurnedFromNorth(heading);
    if (isTurned === compassVisibleRef.current) return;
    compassVisibleRef.current = isTurned;
    setMapHeading(heading);
  };

  const settle = ({ zoom, center: [longitude, latitude] }: MapState['properties']) => {
    const { setZoomLevel, setCenterCoordinates } = map.getState();
    if (zoom) setZoomLevel(zoom);
    if (longitude !== undefined && latitude !== undefined) setCenterCoordinates({ longitude, latitude });
  };

  return {
    onCameraChanged: ({ properties, gestures }: MapState) => {
      followHeading(signedHeading(properties.heading));
      clearTimeout(settling);
      settling = setTimeout(() => settle(properties), UNTIL_SETTLED_MS);
      if (!gestures.isGestureActive) return;
      // The camera lets go of the user by itself when a finger moves it.
      const { movedByUserRef, locationButtonMode, setLocationButtonMode } = map.getState();
      movedByUserRef.current = true;
      if (locationButtonMode !== 'default') setLocationButtonMode('default');
    },

    onMapIdle: ({ properties }: MapState) => {
      const heading = signedHeading(properties.heading);
      if (lastIdleHeading !== 0 && heading === 0) ampli.mapCompassNorthTapped();
      lastIdleHeading = heading;
      const { headingRef, compassVisibleRef, setMapHeading } = map.getState();
      headingRef.current = heading;
      compassVisibleRef.current = isTurnedFromNorth(heading);
      setMapHeading(heading);
    },
  };
};
