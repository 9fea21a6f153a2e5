import { useEffect } from 'react';
import { useSharedValue, withTiming, type WithTimingConfig } from 'react-native-reanimated';

/** Runs from 0 to 1 when something is switched on and back when it is switched off; at its end from the start. */
export const useProgress = (isOn: boolean, { duration = 500, easing }: WithTimingConfig = {}) => {
  const progress = useSharedValue(isOn ? 1 : 0);
  useEffect(() => {
    progress.set(withTiming(isOn ? 1 : 0, { duration, easing }));
  }, [duration, easing, isOn, progress]);
  return progress;
};
