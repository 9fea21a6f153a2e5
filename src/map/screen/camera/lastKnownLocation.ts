import { type Coordinates, hasUsableUserLocationCoordinates } from '@libs/common/geo/coordinates';
import { Storage } from '@libs/data-access/storage/storage';
import type { Position } from '@libs/platform/location/position';

import { LAST_KNOWN_LOCATION_KEY, lastKnownLocationKept } from '@/account/model/LocationUtil';

/** Roughly where the phone's address lay. It has a key of its own, so that nobody takes it for the user's position. */
const LAST_KNOWN_REGION_KEY = 'lastKnownRegion';

const readPosition = (key: string): Coordinates | null => {
  try {
    const { coords } = JSON.parse(Storage.getItem(key) ?? '{}') as Partial<Position>;
    const position = [coords?.longitude, coords?.latitude];
    return hasUsableUserLocationCoordinates(position) ? position : null;
  } catch {
    return null;
  }
};

/** Where the user was when the map last knew. Null for a record that says nothing. */
export const getLastKnownCameraCoords = () => readPosition(LAST_KNOWN_LOCATION_KEY);

export const getLastKnownRegion = () => readPosition(LAST_KNOWN_REGION_KEY);
export const keepLastKnownRegion = (coords: { longitude: number; latitude: number }) =>
  Storage.setItem(LAST_KNOWN_REGION_KEY, JSON.stringify({ coords }));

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
  lastKnownLocationKept.send();
};
