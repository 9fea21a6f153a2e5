import { watchPosition } from '@libs/platform/position';
import type { Location } from '@rnmapbox/maps';

/** Calls back with the user's position, now and whenever it changes. Returns how to stop. */
export const watchUserPosition = (listener: (location: Location) => void) =>
  watchPosition(({ coords, timestamp }) =>
    listener({
      coords: {
        longitude: coords.longitude,
        latitude: coords.latitude,
        accuracy: coords.accuracy ?? undefined,
        altitude: coords.altitude ?? undefined,
        heading: coords.heading ?? undefined,
        course: coords.heading ?? undefined,
        speed: coords.speed ?? undefined,
      },
      timestamp: Date.parse(timestamp),
    }),
  );
