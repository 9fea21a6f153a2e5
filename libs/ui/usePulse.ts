import { useEffect } from 'react';
import { Easing, useSharedValue, withRepeat, withSequence, withTiming } from 'react-native-reanimated';

interface Pulse {
  /** Holds where it is while off. */
  isOn?: boolean;
  /** In milliseconds, from 0 to 1. */
  rise?: number;
  /** And back. */
  fall?: number;
}

const easing = Easing.inOut(Easing.ease);

/** Runs between 0 and 1 for as long as something loads. */
export const usePulse = ({ isOn = true, rise = 1000, fall = 1000 }: Pulse = {}) => {
  const progress = useSharedValue(0);
  useEffect(() => {
    if (isOn) {
      const beat = withSequence(
        withTiming(1, { duration: rise, easing }),
        withTiming(0, { duration: fall, easing }),
      );
      progress.set(withRepeat(beat, -1));
    } else {
      progress.set(progress.get());
    }
  }, [fall, isOn, progress, rise]);
  return progress;
};
