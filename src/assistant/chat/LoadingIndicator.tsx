import { Spinner } from '@libs/ui/display/Spinner';
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { getLoaderFacts, getRandomFact } from './loaderFacts';

const TIP_MS = 8000;
const FADE_MS = 300;

const anyTip = () => getRandomFact(getLoaderFacts());

/** Something to read while an answer is being worked on. */
export const LoadingIndicator = () => {
  const [tip, setTip] = useState(anyTip);
  const opacity = useSharedValue(1);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useEffect(() => {
    let swap: ReturnType<typeof setTimeout>;
    const timer = setInterval(() => {
      opacity.set(withTiming(0, { duration: FADE_MS }));
      swap = setTimeout(() => {
        setTip(anyTip());
        opacity.set(withTiming(1, { duration: FADE_MS }));
      }, FADE_MS);
    }, TIP_MS);
    return () => {
      clearInterval(timer);
      clearTimeout(swap);
    };
  }, [opacity]);

  return (
    <View className="gap-3 pb-4">
      <View role="status" className="flex-row items-center gap-2">
        <Spinner label="Please wait" />
        <Text className="font-secondary-600 text-15 text-text-neutral-02">Analyzing the latest data...</Text>
      </View>
      <View className="gap-1 rounded-xl bg-background-neutral-02 p-4">
        <Text className="font-secondary-700 text-14 text-text-accent-01">Paddling tip:</Text>
        <Animated.View style={fading}>
          <Text className="font-secondary text-16 text-text-neutral-02">{tip}</Text>
        </Animated.View>
      </View>
      <Text className="text-center font-secondary text-12 text-text-neutral-03">
        This may take up to a minute...
      </Text>
    </View>
  );
};
