import { timeSince } from '@libs/platform/pause';
import { useThemeColors } from '@libs/ui/UiKit';
import { useEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { Circle, Svg } from 'react-native-svg';

const SIZE = 120;
const WIDTH = 10;
const GLIDE = 300;
const circle = { cx: SIZE / 2, cy: SIZE / 2, r: (SIZE - WIDTH) / 2, strokeWidth: WIDTH, fill: 'none' };
const around = 2 * Math.PI * circle.r;

/** In React's state, since the number in the middle moves with the ring. */
const useGliding = (target: number) => {
  const [value, setValue] = useState(target);
  const reached = useRef(target);
  useEffect(() => {
    const [from, start] = [reached.current, Date.now()];
    let frame = requestAnimationFrame(function step() {
      const done = Math.min(timeSince(start) / GLIDE, 1);
      reached.current = from + (target - from) * done;
      setValue(reached.current);
      if (done < 1) frame = requestAnimationFrame(step);
    });
    return () => cancelAnimationFrame(frame);
  }, [target]);
  return value;
};

export const ProgressRing = ({ percent, label }: { percent: number; label: string }) => {
  const colors = useThemeColors();
  const shown = useGliding(percent);
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuenow={Math.round(percent)}
      className="items-center justify-center"
    >
      <Svg width={SIZE} height={SIZE} style={{ transform: [{ rotate: '-90deg' }] }}>
        <Circle {...circle} stroke={colors['background-neutral-04']} />
        <Circle
          {...circle}
          stroke={colors['background-brand-03']}
          strokeLinecap="round"
          strokeDasharray={[(around * shown) / 100, around]}
        />
      </Svg>
      <Text className="absolute font-primary-700 text-lg text-text-neutral-01">{`${Math.round(shown)}%`}</Text>
    </View>
  );
};
