import { areValidCoordinates, type Coordinates } from '@libs/common/geo/coordinates';
import type { CameraPadding, CameraStop } from '@libs/map-view';
import { timeSince } from '@libs/platform/pause';
import { captureMessage } from '@libs/platform/services/crashReports';
import type { BBox } from 'geojson';
import { Dimensions } from 'react-native';

import { centreShowing, fitBox, type MapPose } from './cameraMath';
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

/** From one position of the user to the next. */
const STEP_MS = 500;

/** Space around a box that the camera shows whole. */
const BOX_PADDING = 50;

export const createCameraMoves = (
  { cameraRef, mapRef, poseRef }: MapRefs,
  getOpenDrawer: () => DrawerType | undefined,
  /** Whether the camera followed the user by itself until now. */
  letGoOfUser: (stop: CameraStop) => boolean,
) => {
  let underWay: CameraStop = {};
  let sentAt = 0;
  /** A move cuts off the one before it, so it takes over what that hasn't finished, such as a tilt. */
  const send = (stop: CameraStop) => {
    const isMoving = timeSince(sentAt) < (underWay.animationDuration ?? 0);
    underWay = { ...(isMoving && underWay), ...stop };
    sentAt = Date.now();
    cameraRef.current?.setCamera(underWay);
  };
  const moveCamera = async (stop: CameraStop) => {
    if (letGoOfUser(stop)) await new Promise(requestAnimationFrame);
    send(stop);
  };
  /** Keeps what the camera goes to out from under the drawer that opens with it. */
  const aboveDrawer = (snapIndex?: number) => {
    const drawer = getOpenDrawer();
    return drawer && getDrawerCameraPadding(drawer, Dimensions.get('window').height, snapIndex);
  };
  const pose = (): MapPose => ({ ...Dimensions.get('window'), heading: 0, pitch: 0, ...poseRef.current });
  const show = (place: Coordinates, zoomLevel: number, padding: CameraPadding, animationDuration: number) =>
    moveCamera({
      centerCoordinate: centreShowing(place, zoomLevel, padding, pose()),
      zoomLevel,
      animationDuration,
    });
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
    const place: Coordinates = [coordinates[0], coordinates[1]];
    await show(
      place,
      zoom ?? Math.max(current, LOWEST_ZOOM),
      { ...noPadding, ...padding },
      animationDuration,
    );
  };
  return {
    /** A camera that follows the user takes no other order, so it lets go of them first. */
    moveCamera,
    /** For who takes the map along with the user, and so lets go of nobody. */
    keepUp: (centerCoordinate: Coordinates) => send({ centerCoordinate, animationDuration: STEP_MS }),
    /** Positions come from tiles, texts and links: one that is none leaves the camera where it is. */
    flyToPoint: (coordinates: unknown, zoom?: number) => fly('flyToPoint', coordinates, { zoom }),
    /** Keeps the point clear of what lies over the map. */
    flyToPointWithOffset: (coordinates: unknown, flight: Flight = {}) =>
      fly('flyToPointWithOffset', coordinates, flight),
    /** Shows a whole water or route: west, south, east, north. */
    fitCameraToBox: (box: BBox, { snapIndex, below = 0 }: Fit = {}) => {
      const padding = {
        paddingTop: BOX_PADDING + below,
        paddingRight: BOX_PADDING,
        paddingBottom: BOX_PADDING + (aboveDrawer(snapIndex)?.paddingBottom ?? 0),
        paddingLeft: BOX_PADDING,
      };
      const { middle, zoom } = fitBox(box, padding, pose());
      if (areValidCoordinates(middle)) void show(middle, zoom, padding, 500);
    },
  };
};
