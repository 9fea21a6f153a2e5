import { hapticImpact } from '@libs/platform/device/haptics';
import { FontAwesome } from '@libs/ui/icons';
import { Text } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useMapContext, useMapStore } from '@/map/state/MapContext';
import { MapToolButton } from '@/map/state/MapToolButton';
import { isTurnedFromNorth } from '@/map/state/turnedFromNorth';

/** Shown while the map is turned, and turns it back. Its needle follows the map without being drawn again. */
export const CompassButton = () => {
  const map = useMapStore();
  const isTurned = useMapContext(({ mapHeading }) => isTurnedFromNorth(mapHeading));
  const { mapHeadingShared } = map.getState();
  const needle = useAnimatedStyle(() => ({ transform: [{ rotate: `${-mapHeadingShared.get()}deg` }] }));

  const turnNorth = () => {
    hapticImpact();
    void map.getState().moveCamera({ heading: 0, animationDuration: 300 });
  };

  if (!isTurned) return null;
  return (
    <MapToolButton accessibilityLabel="Reset map to north" onPress={turnNorth} className="rounded-full">
      <Animated.View style={[{ alignItems: 'center' }, needle]}>
        <FontAwesome name="caret-up" className="text-14 leading-none text-icon-danger-01" />
        <Text className="font-primary-700 text-14 leading-none text-text-neutral-01">N</Text>
        <FontAwesome name="minus" className="rotate-90 text-10 leading-none text-icon-neutral-03" />
      </Animated.View>
    </MapToolButton>
  );
};
