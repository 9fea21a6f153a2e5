import type { Coordinates } from '@libs/common/geo/coordinates';
import { Camera, UserTrackingMode } from '@libs/map-view';
import { type ComponentRef, type Ref, useState } from 'react';

import { START_ZOOM, TILTED } from '@/map/state/cameraDefaults';
import { useMapContext, useMapStore } from '@/map/state/MapContext';
import { isPlacing } from '@/map/state/work';

import { useFollowRecording } from './useFollowRecording';

interface Props {
  ref: Ref<ComponentRef<typeof Camera>>;
  startCentre: Coordinates;
}

/** The camera stands where the map was opened. Afterwards it follows the user, or goes where it is sent. */
export const MapCamera = ({ ref, startCentre }: Props) => {
  const map = useMapStore();
  useFollowRecording();
  const [start] = useState(() => ({
    zoomLevel: START_ZOOM,
    centerCoordinate: startCentre,
    ...(map.getState().is3D && { pitch: TILTED }),
  }));
  const { turnsWithUser, followZoomLevel, is3D, isHeld } = useMapContext((state) => ({
    turnsWithUser: state.locationButtonMode === 'heading',
    followZoomLevel: state.followZoomLevel,
    is3D: state.is3D,
    isHeld: isPlacing(state),
  }));
  return (
    <Camera
      ref={ref}
      animationDuration={0}
      animationMode="none"
      defaultSettings={start}
      followUserLocation={turnsWithUser && !isHeld}
      followUserMode={turnsWithUser ? UserTrackingMode.FollowWithHeading : undefined}
      followZoomLevel={followZoomLevel ?? undefined}
      followPitch={is3D ? TILTED : 0}
    />
  );
};
