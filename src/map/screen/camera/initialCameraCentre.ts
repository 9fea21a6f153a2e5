import { areValidCoordinates, type Coordinates } from '@libs/common/geo/coordinates';
import { JournalEntry } from '@libs/common/records/JournalEntry';

import { DEFAULT_CAMERA_COORDINATES } from '@/map/state/cameraDefaults';
import type { MapStore } from '@/map/state/createMapStore';
import type { MapRouteParams } from '@/map/state/mapRouteParams';

import { getLastKnownCameraCoords, getLastKnownRegion } from './lastKnownLocation';

/** Where a new map begins: at what it was opened for, or else where the user was last. */
export const initialCameraCentre = (
  map: MapStore,
  params: MapRouteParams,
  cameraCoords?: Coordinates | null,
) => {
  const { disableTapActions, centerCoordinates: centre } = map.getState();
  const { selectedFlowsite, selectedCatch, mapPack, selectedLocation } = params;
  const wishes: unknown[] = [
    // As a background the map stays where it was.
    disableTapActions && centre && [centre.longitude, centre.latitude],
    selectedFlowsite?.geometry.coordinates,
    selectedCatch && JournalEntry.toGeoJSON(selectedCatch)?.geometry?.coordinates,
    mapPack?.metadata.center,
    selectedLocation?.coordinates,
    cameraCoords,
    getLastKnownCameraCoords(),
    getLastKnownRegion(),
  ];
  return wishes.find(areValidCoordinates) ?? DEFAULT_CAMERA_COORDINATES;
};
