import { MapBathymetryImg } from '@libs/ui/assets/ImageAssets';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

import { useMapContext } from '@/map/state/MapContext';

const SIDE = 44;
const RADIUS = 18;
const circumference = 2 * Math.PI * RADIUS;

const NavionicsLoadingIndicator = () => {
  const colors = useThemeColors();
  const degrees = useSharedValue(0);
  useEffect(() => {
    degrees.set(withRepeat(withTiming(360, { duration: 1000 }), -1));
    return () => cancelAnimation(degrees);
  }, [degrees]);
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${degrees.get() - 90}deg` }] }));

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Loading depth data"
      className="size-11 items-center justify-center overflow-hidden"
    >
      <Animated.View style={[{ position: 'absolute' }, turning]}>
        <Svg width={SIDE} height={SIDE}>
          <Circle
            cx={SIDE / 2}
            cy={SIDE / 2}
            r={RADIUS}
            fill="none"
            stroke={colors['background-accent-01']}
            strokeWidth={4}
            strokeLinecap="round"
            strokeDasharray={circumference}
            strokeDashoffset={circumference / 4}
          />
        </Svg>
      </Animated.View>
      <MapBathymetryImg aria-hidden style={{ width: 26, height: 26, borderRadius: 13 }} />
    </View>
  );
};

/** A ring that turns among the tools while depth charts load. */
export const DepthLoadingTool = () =>
  useMapContext((map) => map.navionicsDownloading) && <NavionicsLoadingIndicator />;
