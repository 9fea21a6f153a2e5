import type { ReactNode } from 'react';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useMapStore } from '@/map/state/MapContext';

interface Props {
  mapHeight: number;
  /** Where the tools above it end. */
  top: number;
  /** Its own. */
  height: number;
  /** From the map's lower edge, and from its left. */
  bottom: number;
  left: number;
  /** How far it stays from the drawer. */
  clearance: number;
  children: ReactNode;
}

/** Stands at the left of the map, and rides on the edge of a drawer that would cover it. Without room it goes. */
export const AboveDrawer = ({ mapHeight, top, height, bottom, left, clearance, children }: Props) => {
  const { drawerTopShared } = useMapStore().getState();
  const ride = useAnimatedStyle(() => {
    const rest = mapHeight - bottom;
    const end = Math.min(rest, drawerTopShared.get() - clearance);
    return {
      transform: [{ translateY: end - rest }],
      display: end - height < top ? 'none' : 'flex',
    };
  });
  return (
    <Animated.View pointerEvents="box-none" style={[{ position: 'absolute', bottom, left }, ride]}>
      {children}
    </Animated.View>
  );
};
