import { platformName } from '@libs/platform/device/platformName';
import { Camera as SdkCamera } from '@rnmapbox/maps';
import { type ComponentProps, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';

type Props = ComponentProps<typeof SdkCamera> & { ref?: Ref<SdkCamera> };

export type Camera = SdkCamera;

/**
 * Android moves to the start before it zooms in. At zoom 0 the whole world is in view, so the camera keeps the
 * longitude and lands on the equator. A second time the zoom is there.
 */
export const Camera = ({ ref, ...props }: Props) => {
  const camera = useRef<SdkCamera>(null);
  // After each drawing, since the SDK then gives another handle.
  useImperativeHandle(ref, () => camera.current!);

  const startAgain = useEffectEvent(() => {
    const { defaultSettings: start, bounds, centerCoordinate } = props;
    const goesElsewhere = !!bounds || !!centerCoordinate;
    if (platformName !== 'android' || !start || goesElsewhere) return;
    camera.current?.setCamera({ ...start, animationDuration: 0, animationMode: 'none' });
  });
  useEffect(() => startAgain(), []);
  return <SdkCamera {...props} ref={camera} />;
};
