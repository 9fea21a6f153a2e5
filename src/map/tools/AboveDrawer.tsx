import type { ReactNode } from 'react';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useMapStore } from '@/map/state/MapContext';

/** With less of the map in view than this share, it would run into the tools at the top. */
const LEAST_VIEW = 0.3;

interface Props {
  mapHeight: number;
  /** From the map's lower edge, and from its left. */
  bottom: number;
  left: number;
  /** How far it stays from the drawer. */
  clearance: number;
  children: ReactNode;
}

/** Stands at the left of the map, and rides on the edge of a drawer that would cover it. */
export const AboveDrawer = ({ mapHeight, bottom, left, clearance, children }: Props) => {
  const { drawerTopShared } = useMapStore().getState();
  const ride = useAnimatedStyle(() => {
    const top = drawerTopShared.get();
    return {
      transform: [{ translateY: Math.min(0, top - clearance - (mapHeight - bottom)) }],
      display: top < mapHeight * LEAST_VIEW ? 'none' : 'flex',
    };
  });
  return (
    <Animated.View pointerEvents="box-none" style={[{ position: 'absolute', bottom, left }, ride]}>
      {children}
    </Animated.View>
  );
};
