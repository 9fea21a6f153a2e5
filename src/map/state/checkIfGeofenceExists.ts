import type { Feature } from 'geojson';

/** Whether a place or waypoint has an alert. A geofence's id begins with that of what it watches, and a blank. */
export const checkIfGeofenceExists = (poiId: string | number = -1, geofences: Feature[] = []) =>
  geofences.some(({ properties }) => String(properties?.id ?? '').split(' ')[0] === String(poiId));
