import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useEffect } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';

const CREST = 36;

interface WaveProps {
  isRolling: boolean;
  /** Of the screen's height. */
  share: number;
  duration: number;
}

/** Two screens wide, so that it ends its way as it began. */
const Wave = ({ isRolling, share, duration }: WaveProps) => {
  const { width, height: screenHeight } = useWindowDimensions();
  const height = screenHeight * share;
  const progress = useSharedValue(0);
  useEffect(() => {
    if (isRolling) progress.set(withRepeat(withTiming(1, { duration, easing: Easing.linear }), -1));
  }, [isRolling, duration, progress]);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: -width * progress.get() }] }));
  const swell = `q${width / 4} ${-CREST} ${width / 2} 0${` t${width / 2} 0`.repeat(3)}`;
  return (
    <Animated.View style={[{ position: 'absolute', left: 0, bottom: 0 }, moved]}>
      <Svg width={width * 2} height={height}>
        <Path
          d={`M0 ${CREST} ${swell} V${height} H0 Z`}
          fill={useThemeColors()['text-brand-01']}
          opacity={0.2}
        />
      </Svg>
    </Animated.View>
  );
};

export const Waves = ({ isRolling }: { isRolling: boolean }) => (
  <View aria-hidden pointerEvents="none" className="absolute inset-0 overflow-hidden">
    <Wave isRolling={isRolling} share={0.32} duration={7000} />
    <Wave isRolling={isRolling} share={0.25} duration={4600} />
    <Wave isRolling={isRolling} share={0.17} duration={3200} />
  </View>
);
