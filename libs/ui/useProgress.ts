import { useEffect } from 'react';
import { Easing, useSharedValue, withTiming, type WithTimingConfig } from 'react-native-reanimated';

/** Reanimated's own: it fails where it is given none. */
const usualEasing = Easing.inOut(Easing.quad);

/** Runs from 0 to 1 when something is switched on and back when it is switched off; at its end from the start. */
export const useProgress = (
  isOn: boolean,
  { duration = 500, easing = usualEasing }: WithTimingConfig = {},
) => {
  const progress = useSharedValue(isOn ? 1 : 0);
  useEffect(() => {
    progress.set(withTiming(isOn ? 1 : 0, { duration, easing }));
  }, [duration, easing, isOn, progress]);
  return progress;
};
