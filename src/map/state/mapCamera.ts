import { areValidCoordinates } from '@libs/common/geo/coordinates';
import type { CameraPadding } from '@libs/map-view';
import { captureMessage } from '@libs/platform/services/crashReports';
import type { BBox } from 'geojson';
import { Dimensions } from 'react-native';

import { type DrawerType, getDrawerCameraPadding } from './drawerConfig';
import type { MapRefs } from './mapRefs';

/** Nearer than this the user finds their way; from farther off a flight comes down to it. */
const LOWEST_ZOOM = 10;

interface Flight {
  zoom?: number;
  padding?: Partial<CameraPadding>;
  animationDuration?: number;
}

interface Fit {
  /** Where the drawer rests, if not where it opens. */
  snapIndex?: number;
  /** The height of what lies over the map's upper edge. */
  below?: number;
}

const noPadding: CameraPadding = { paddingTop: 0, paddingRight: 0, paddingBottom: 0, paddingLeft: 0 };

/** Space around a box that the camera shows whole. */
const BOX_PADDING = 50;

export const createCameraMoves = (
  { cameraRef, mapRef }: MapRefs,
  getOpenDrawer: () => DrawerType | undefined,
) => {
  /** Keeps what the camera goes to out from under the drawer that opens with it. */
  const aboveDrawer = (snapIndex?: number) => {
    const drawer = getOpenDrawer();
    return drawer && getDrawerCameraPadding(drawer, Dimensions.get('window').height, snapIndex);
  };
  const fly = async (caller: string, coordinates: unknown, flight: Flight) => {
    const { zoom, animationDuration = 500 } = flight;
    if (!areValidCoordinates(coordinates)) {
      if (coordinates)
        captureMessage(`${caller}: received malformed coordinates`, 'warning', {
          extra: { coords: coordinates },
        });
      return;
    }
    if (!cameraRef.current) return;
    const current = (await mapRef.current?.getZoom()) ?? 0;
    const padding = flight.padding ?? aboveDrawer();
    // A drawer that opens in the same step is laid out first.
    if (flight.padding) await new Promise(requestAnimationFrame);
    cameraRef.current?.setCamera({
      centerCoordinate: [coordinates[0], coordinates[1]],
      zoomLevel: zoom ?? Math.max(current, LOWEST_ZOOM),
      animationDuration,
      ...(padding && { padding: { ...noPadding, ...padding } }),
    });
  };
  return {
    /** Positions come from tiles, texts and links: one that is none leaves the camera where it is. */
    flyToPoint: (coordinates: unknown, zoom?: number) => fly('flyToPoint', coordinates, { zoom }),
    /** Keeps the point clear of what lies over the map. */
    flyToPointWithOffset: (coordinates: unknown, flight: Flight = {}) =>
      fly('flyToPointWithOffset', coordinates, flight),
    /** Shows a whole water or route: west, south, east, north. */
    fitCameraToBox: ([west, south, east, north]: BBox, { snapIndex, below = 0 }: Fit = {}) => {
      const bottom = aboveDrawer(snapIndex)?.paddingBottom ?? 0;
      const sides = [BOX_PADDING + below, BOX_PADDING, BOX_PADDING + bottom, BOX_PADDING];
      cameraRef.current?.fitBounds([east!, north!], [west, south], sides, 500);
    },
  };
};
