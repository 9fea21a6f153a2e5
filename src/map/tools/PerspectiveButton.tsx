import { ampli } from '@libs/data-access/ampli';
import { hapticImpact } from '@libs/platform/device/haptics';
import { useRef } from 'react';
import { Text } from 'react-native';

import { TILTED } from '@/map/state/cameraDefaults';
import { useMapContext, useMapStore } from '@/map/state/MapContext';
import { MapToolButton } from '@/map/state/MapToolButton';

const TILT_MS = 1500;

/** Tilts the map to look ahead, or back to look down on it. */
export const PerspectiveButton = () => {
  const map = useMapStore();
  const is3D = useMapContext((state) => state.is3D);
  const isTilting = useRef(false);

  const toggle = () => {
    if (isTilting.current) return;
    isTilting.current = true;
    hapticImpact();
    const { zoomLevel, moveCamera, setIs3D, locationButtonMode, poseRef } = map.getState();
    ampli.map3DToggled({ map_is_3d: !is3D, map_zoom_level: zoomLevel });
    const pitchOf = (ahead: boolean) => (ahead ? TILTED : 0);
    const tilt = (ahead: boolean) => void moveCamera({ pitch: pitchOf(ahead), animationDuration: TILT_MS });
    tilt(!is3D);
    setTimeout(
      () => {
        isTilting.current = false;
        // What the button says and what the map shows stay the same thing.
        if (!setIs3D(!is3D)) return tilt(is3D);
        // A finger on the map stops it half-way.
        const { pitch = pitchOf(!is3D) } = poseRef.current;
        if (Math.abs(pitch - pitchOf(!is3D)) > 5) tilt(!is3D);
      },
      // A camera that follows the user takes no order. It tilts by `is3D`.
      locationButtonMode === 'heading' ? 0 : TILT_MS,
    );
  };

  return (
    <MapToolButton
      accessibilityLabel={is3D ? 'Switch to 2D map.' : 'Switch to 3D map.'}
      testID="MAP.PERSPECTIVE"
      hidesUnder={48}
      onPress={toggle}
    >
      <Text className="font-primary-700 text-16 text-icon-neutral-01">{is3D ? '2D' : '3D'}</Text>
    </MapToolButton>
  );
};
