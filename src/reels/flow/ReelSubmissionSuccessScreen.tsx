import { hapticImpact } from '@libs/platform/device/haptics';
import { Text } from '@libs/ui/Text';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { normalize } from '@libs/ui/UiKit';
import { useEffect, useEffectEvent } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import Animated, {
  createAnimatedComponent,
  Easing,
  type SharedValue,
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Circle, Svg } from 'react-native-svg';

const UNTIL_CELEBRATION_MS = 500;
const SHOWN_MS = 8000;
const RIPPLE_MS = 3000 / 1.2;
const RING = { size: 40, stroke: 4, radius: 18 };
const RING_LENGTH = 2 * Math.PI * RING.radius;

const AnimatedCircle = createAnimatedComponent(Circle);
const steadily = (duration: number) => withTiming(1, { duration, easing: Easing.linear });

/** Spreads over the screen as from a rising fish. */
const Ripple = ({ time, lag }: { time: SharedValue<number>; lag: number }) => {
  const { width, height } = useWindowDimensions();
  const side = Math.hypot(width, height);
  const borderColor = useStyledTheme().colors.primary;
  const spreading = useAnimatedStyle(() => {
    const part = (time.get() + lag) % 1;
    return { opacity: time.get() ? 0.3 * (1 - part) : 0, transform: [{ scale: part }] };
  });
  const ring = { width: side, height: side, borderRadius: side / 2, borderWidth: 24, borderColor };
  return <Animated.View pointerEvents="none" style={[{ position: 'absolute' }, ring, spreading]} />;
};

/**
 * Thanks for a design, and goes back by itself. No screen shows it: after a design is sent comes
 * `ReviewSubmissionView`.
 */
export const ReelSubmissionSuccessScreen = ({ navigation }: { navigation: { goBack: () => void } }) => {
  const { colors } = useStyledTheme();
  const time = useSharedValue(0);
  const spent = useSharedValue(0);
  const leave = useEffectEvent(() => navigation.goBack());
  useEffect(() => {
    spent.set(steadily(SHOWN_MS));
    const celebrate = () => {
      hapticImpact('medium');
      time.set(withRepeat(steadily(RIPPLE_MS), -1));
    };
    const timers = [setTimeout(celebrate, UNTIL_CELEBRATION_MS), setTimeout(() => leave(), SHOWN_MS)];
    return () => timers.forEach(clearTimeout);
  }, [spent, time]);
  const countdown = useAnimatedProps(() => ({ strokeDashoffset: RING_LENGTH * spent.get() }));

  return (
    <View className="flex-1 items-center justify-center overflow-hidden bg-background-neutral-01">
      {[0, 1 / 3, 2 / 3].map((lag) => (
        <Ripple key={lag} time={time} lag={lag} />
      ))}
      <Pressable role="button" className="max-w-100 gap-4 p-6" onPress={() => navigation.goBack()}>
        <Text
          type="h1"
          color="alwaysPrimary"
          center
          style={{ fontSize: normalize(40), lineHeight: normalize(45) }}
        >
          Get ready to start Rivanet!
        </Text>
        <Text type="h1" color="gray" center>
          Your reel is being reviewed. You will receive a confirmation email shortly.
        </Text>
      </Pressable>
      <View className="absolute -rotate-90" style={{ top: normalize(75, 'height'), right: normalize(40) }}>
        <Svg aria-hidden width={RING.size} height={RING.size}>
          <AnimatedCircle
            cx={RING.size / 2}
            cy={RING.size / 2}
            r={RING.radius}
            fill="none"
            stroke={colors.primary}
            strokeWidth={RING.stroke}
            strokeDasharray={[RING_LENGTH]}
            animatedProps={countdown}
          />
        </Svg>
      </View>
    </View>
  );
};
