import { type Coordinates, hasUsableUserLocationCoordinates } from '@libs/common/geo/coordinates';
import { Storage } from '@libs/data-access/storage/storage';
import type { Position } from '@libs/platform/location/position';

import { LAST_KNOWN_LOCATION_KEY } from '@/account/model/LocationUtil';

/** Where the user was when the map last knew. Null for a record that says nothing. */
export const getLastKnownCameraCoords = (): Coordinates | null => {
  try {
    const { coords } = JSON.parse(Storage.getItem(LAST_KNOWN_LOCATION_KEY) ?? '{}') as Partial<Position>;
    const position = [coords?.longitude, coords?.latitude];
    return hasUsableUserLocationCoordinates(position) ? position : null;
  } catch {
    return null;
  }
};

export const keepLastKnownLocation = (
  { longitude, latitude }: { longitude: number; latitude: number },
  accuracy: number | null = null,
) => {
  const position: Position = {
    coords: {
      latitude,
      longitude,
      accuracy,
      altitude: null,
      heading: null,
      speed: null,
      altitudeAccuracy: null,
    },
    timestamp: new Date().toISOString(),
  };
  Storage.setItem(LAST_KNOWN_LOCATION_KEY, JSON.stringify(position));
};
