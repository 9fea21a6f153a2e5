import type { CameraStop } from '@libs/map-view';

import type { MapContextValue } from './createMapStore';
import { isPlacing } from './work';

/** How the map goes on with the user once the camera has been sent somewhere. */
export const followingAfter = (
  { centerCoordinate, pitch }: CameraStop,
  state: MapContextValue,
): MapContextValue['locationButtonMode'] => {
  const { locationButtonMode: mode, isTrackingActive } = state;
  // A form only borrows the map.
  if (centerCoordinate) return isPlacing(state) ? mode : 'default';
  // A camera that turns with the user tilts by `is3D`, and takes no other order.
  if (mode !== 'heading' || pitch !== undefined) return mode;
  return isTrackingActive ? 'at-location' : 'default';
};
