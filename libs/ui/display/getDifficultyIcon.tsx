import { normalize } from '@libs/ui/theme/normalize';
import { Rect, Svg } from 'react-native-svg';

/** Three rising bars: one is filled for the easiest level, all three for the two hardest. */
export const getDifficultyIcon = (level: number, fill: string, size = 18) => {
  const filled = level === 1 ? 1 : [4, 5].includes(level) ? 3 : 2;
  return (
    <Svg width={normalize(size)} height={normalize(size)} viewBox="0 0 18 18">
      {[1, 2, 3].map((bar) => (
        <Rect
          key={bar}
          x={bar * 6 - 5}
          y={17 - bar * 5}
          width={4}
          height={bar * 5}
          rx={1}
          fill={fill}
          opacity={bar <= filled ? 1 : 0.25}
        />
      ))}
    </Svg>
  );
};
