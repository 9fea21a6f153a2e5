import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { settings } from '@libs/settings';
import { normalize } from '@libs/ui/theme/normalize';

import type { Water } from './Water';

/** The address of a square picture of the map around a water's centre. None for a water without one. */
export const stillPictureOf = (
  { centerOfWater }: Pick<Water, 'centerOfWater'>,
  style: 'satellite-v9' | 'streets-v11',
  zoom: number,
) => {
  const center = centerOfWater?.coordinates;
  if (!areValidCoordinates(center)) return undefined;
  const side = Math.round(normalize(400));
  const view = `${center[0]},${center[1]},${zoom},0/${side}x${side}`;
  return `${settings.mapApi}/styles/v1/mapbox/${style}/static/${view}?access_token=${settings.mapToken}`;
};
