import { getNavigationBarHeight, getScreenHeight } from '@libs/platform/device/screenSize';
import { useSheetBottom } from '@libs/ui/sheets/sheetFrame';
import { normalize } from '@libs/ui/theme/normalize';
import { Dimensions, useWindowDimensions } from 'react-native';

import { type ReelsZoomLevel, zoomToMiles } from './reelChoices';

export const reelWidthPercentage = 0.85;
export const positionReelDrawerHeight = 270;
/** So much of the map lies behind the drawer's round corners. */
export const positionReelDrawerPadding = 20;
/** With its foot a reel is higher than wide. */
const HEIGHT_BY_DIAMETER = 1.222196811820546;

/** The sizes of the reel on this screen, in points, above a drawer that ends so far from its lower edge. */
export const reelLayout = (drawerBottom: number) => {
  const screenHeight = getScreenHeight();
  const aboveDrawer = screenHeight - positionReelDrawerHeight - getNavigationBarHeight() - drawerBottom;
  const mapHeight = Math.max(0, Math.floor(aboveDrawer + positionReelDrawerPadding));
  // In a wide window the reel would reach out of the map.
  const width = Math.round(Math.min(Dimensions.get('window').width, mapHeight || Infinity));
  const diameter = width * reelWidthPercentage;
  const height = Math.round(diameter * HEIGHT_BY_DIAMETER + normalize(4));
  return { screenHeight, mapHeight, diameter, picture: { width, height } };
};

export type ReelLayout = ReturnType<typeof reelLayout>;

export const useReelLayout = () => {
  useWindowDimensions();
  return reelLayout(useSheetBottom());
};

const METRES_PER_MILE = 1609.34;
const EQUATOR_METRES = 40_075_016.686;
const TILE_POINTS = 512;

/** The map's zoom at which the reel spans so many miles. */
export const calculateZoomLevel = (latitude: number, miles: number, diameter: number) => {
  const parallel = EQUATOR_METRES * Math.cos((latitude * Math.PI) / 180);
  return Math.round(Math.log2((diameter * parallel) / (TILE_POINTS * miles * METRES_PER_MILE)) * 100) / 100;
};

export const calculateZooms = (latitude: number, diameter: number) =>
  Object.fromEntries(
    Object.entries(zoomToMiles).map(([level, miles]) => [
      level,
      calculateZoomLevel(latitude, miles, diameter),
    ]),
  ) as Record<ReelsZoomLevel, number>;
