import { hapticImpact } from '@libs/platform/device/haptics';
import { timeSince } from '@libs/platform/pause';
import { Button } from '@libs/ui/Button';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Circle } from 'react-native-svg';

import { Waves } from './Waves';

const STAY_MS = 8000;
const TICK_MS = 100;
const RADIUS = 18;
const ROUND = 2 * Math.PI * RADIUS;

const CountdownRing = ({ onEnd }: { onEnd: () => void }) => {
  const [left, setLeft] = useState(STAY_MS);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const start = Date.now();
    const ticking = setInterval(() => setLeft(Math.max(0, STAY_MS - timeSince(start))), TICK_MS);
    const ending = setTimeout(end, STAY_MS);
    return () => {
      clearInterval(ticking);
      clearTimeout(ending);
    };
  }, []);
  return (
    <View
      aria-hidden
      className="absolute right-4 size-10 items-center justify-center"
      style={{ top: useSafeAreaInsets().top + 12 }}
    >
      <Svg width={40} height={40} style={{ position: 'absolute', transform: [{ rotate: '-90deg' }] }}>
        <Circle
          cx={20}
          cy={20}
          r={RADIUS}
          fill="none"
          stroke={useThemeColors()['text-brand-01']}
          strokeWidth={3}
          strokeDasharray={`${(ROUND * left) / STAY_MS} ${ROUND}`}
        />
      </Svg>
      <Text className="font-secondary-700 text-14 text-text-brand-01">{Math.ceil(left / 1000)}</Text>
    </View>
  );
};

/** Thanks the user, and takes the form beneath with it when it goes. */
export const PhotoSubmissionSuccessView = () => {
  const navigation = useNavigation();
  const [isRolling, setRolling] = useState(false);
  useEffect(() => {
    const start = setTimeout(() => {
      hapticImpact('medium');
      setRolling(true);
    }, 500);
    return () => clearTimeout(start);
  }, []);
  // A second press, or the countdown's end during the way back, would close two more screens.
  const leave = () => navigation.isFocused() && navigation.dispatch(StackActions.pop(2));
  return (
    <View className="flex-1 justify-center bg-background-neutral-01">
      <Waves isRolling={isRolling} />
      <Pressable accessible={false} tabIndex={-1} onPress={leave} className="items-center gap-4 p-8">
        <Text
          accessibilityRole="header"
          className="text-center font-primary-700 text-[28px] text-text-neutral-01"
        >
          You&apos;re making waves!
        </Text>
        <Text className="mb-4 text-center font-secondary-500 text-16 text-text-neutral-02">
          Your photo(s) have been submitted and will be reviewed by our team.
        </Text>
        <Button variant="neutral-01" className="self-center" onPress={leave}>
          <Button.Text>Back to map</Button.Text>
        </Button>
      </Pressable>
      <CountdownRing onEnd={leave} />
    </View>
  );
};
