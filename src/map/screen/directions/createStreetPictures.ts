import { areValidCoordinates, type Coordinates } from '@libs/common/geo/coordinates';
import { getGeometryAnyFormat, parseGeometry } from '@libs/common/geo/readGeometry';
import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { fetchJson } from '@libs/platform/network/fetchJson';
import { settings } from '@libs/settings';

import type { ActiveDrawer } from '@/map/state/activeDrawer';
import type { MapContextValue, MapStore } from '@/map/state/createMapStore';

const placeOfDrawer = (drawer: ActiveDrawer | null): unknown => {
  switch (drawer?.type) {
    case 'waypoint-view':
    case 'waypoint-edit':
      return drawer.waypoint.geometry;
    case 'journal-entry':
      return { coordinates: getGeometryAnyFormat(drawer.journalEntry.location) };
    case 'flow-site':
      return drawer.flowSite.geometry;
    case 'poi-v2':
      return drawer.poi.geometry;
    case 'location':
      return { coordinates: drawer.coordinates };
    default:
      return undefined;
  }
};

/** What the user has chosen on the map, as a position. */
const selectedPlace = (map: MapContextValue): Coordinates | null => {
  const { selectedPoint, selectedWaypoint, activeDrawer, selectedLocation } = map;
  const geometries = [
    selectedPoint?.geometry,
    selectedWaypoint?.geometry,
    placeOfDrawer(activeDrawer),
    selectedLocation?.geometry,
  ];
  for (const geometry of geometries) {
    const { coordinates } = (parseGeometry(geometry) ?? {}) as { coordinates?: unknown };
    if (areValidCoordinates(coordinates)) return coordinates;
  }
  return null;
};

/** Pictures taken from the street at what is selected on the map. */
export const createStreetPictures = (map: MapStore) => {
  /** Latitude first, as the pictures' service has it. */
  const findPlace = () => {
    const place = selectedPlace(map.getState());
    return place && `${place[1]},${place[0]}`;
  };
  return {
    checkStreetViewAvailability: async () => {
      const location = findPlace();
      if (!location) return false;
      const { host, key } = settings.dataSources.streetPictures;
      try {
        const { status } = await fetchJson<{ status?: string }>(
          `${host}/maps/api/streetview/metadata?${new URLSearchParams({ location, key })}`,
        );
        return status === 'OK';
      } catch {
        return false;
      }
    },
    openStreetView: () => {
      const viewpoint = findPlace();
      if (!viewpoint) return;
      const query = new URLSearchParams({ api: '1', map_action: 'pano', viewpoint });
      void openInAppBrowser(`https://www.google.com/maps/@?${query}`);
    },
  };
};
