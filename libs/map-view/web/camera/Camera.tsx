import type { Camera as PhoneCamera, CameraStop } from '@rnmapbox/maps';
import {
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  type ComponentProps,
  type Ref,
} from 'react';

import { useMap } from '../MapContext';
import { createCameraHandle, moveCamera, type CameraHandle } from './cameraHandle';
import { useFollowedUser } from './useFollowedUser';

type Props = Omit<ComponentProps<typeof PhoneCamera>, 'ref'> & { ref?: Ref<CameraHandle> };

export const Camera = ({ ref, ...props }: Props) => {
  const { map } = useMap();
  const isFollowing = !!props.followUserLocation;
  useImperativeHandle(ref, () => createCameraHandle(map, isFollowing), [map, isFollowing]);

  const { minZoomLevel, maxZoomLevel } = props;
  useLayoutEffect(() => {
    map.setMinZoom(minZoomLevel);
    map.setMaxZoom(maxZoomLevel);
  }, [map, minZoomLevel, maxZoomLevel]);

  const isPlaced = useRef(false);
  const moveTo = useEffectEvent((stop: CameraStop) => {
    const { animationDuration, animationMode, defaultSettings, followUserLocation } = props;
    // Bounds decide both centre and zoom.
    if (!isPlaced.current)
      moveCamera(map, { ...(!stop.bounds && defaultSettings), ...stop, animationDuration: 0 });
    else if (!followUserLocation && Object.keys(stop).length > 0)
      moveCamera(map, { ...stop, animationDuration, animationMode });
    isPlaced.current = true;
  });
  // Compared as text, since callers write new arrays and objects at every render.
  const { bounds, centerCoordinate, heading, padding, pitch, zoomLevel } = props;
  const stop = JSON.stringify({ bounds, centerCoordinate, heading, padding, pitch, zoomLevel });
  useLayoutEffect(() => moveTo(JSON.parse(stop) as CameraStop), [stop]);

  useFollowedUser(map, props);
  return null;
};
