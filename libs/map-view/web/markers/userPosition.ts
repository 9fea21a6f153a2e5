import type { Location } from '@rnmapbox/maps';

/** Calls back with the user's position, now and whenever it changes. Returns how to stop. */
export const watchUserPosition = (listener: (location: Location) => void) => {
  const watch = navigator.geolocation.watchPosition(
    ({ coords, timestamp }) =>
      listener({
        coords: {
          longitude: coords.longitude,
          latitude: coords.latitude,
          accuracy: coords.accuracy,
          altitude: coords.altitude ?? undefined,
          heading: coords.heading ?? undefined,
          course: coords.heading ?? undefined,
          speed: coords.speed ?? undefined,
        },
        timestamp,
      }),
    () => undefined, // refused or unknown: the map just shows no position
    { enableHighAccuracy: true },
  );
  return () => navigator.geolocation.clearWatch(watch);
};
