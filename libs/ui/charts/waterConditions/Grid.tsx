import { useThemeColors } from '@libs/ui/theme/useTheme';
import { G, Line, Text } from 'react-native-svg';

import type { TimeScale } from '../scales';
import { timeAxis, yLabels } from './axes';
import { offsets } from './chartModel';

interface Props {
  width: number;
  height: number;
  days: number;
  xScale: TimeScale;
  yTicks: readonly { value: number; yOffset: number }[];
}

/** The lines behind the curves, with the values at their right and the times below them. */
export const Grid = ({ width, height, days, xScale, yTicks }: Props) => {
  const colors = useThemeColors();
  const [left, right] = [offsets.left, width - offsets.right];
  const [top, bottom] = [offsets.top, height - offsets.bottom];
  const { lines, labels } = timeAxis(xScale, days);
  const values = yLabels(yTicks.map(({ value }) => value));
  const text = { fill: colors['text-neutral-03'], fontSize: 10 };
  // "3548.0" and "4193.45" would be cut off.
  const size = Math.min(10, 56 / Math.max(...values.map(({ length }) => length)));
  return (
    <G>
      <G stroke={colors['border-neutral-02']}>
        {yTicks.map(({ value, yOffset }) => (
          <Line key={value} x1={left} x2={right} y1={yOffset} y2={yOffset} opacity={0.3} />
        ))}
        {[left, right].map((x) => (
          <Line key={`edge ${x}`} x1={x} x2={x} y1={top} y2={bottom} opacity={0.3} />
        ))}
        {lines.map(({ x, extend }) => (
          <Line
            key={`time ${x}`}
            x1={x}
            x2={x}
            y1={top}
            y2={extend ? height - offsets.bottom / 2 : bottom}
            opacity={extend ? 0.3 : 0.15}
          />
        ))}
        <Line x1={left} x2={right} y1={bottom} y2={bottom} />
      </G>
      {labels.map(({ text: label, x }) => (
        <Text key={`time ${x}`} {...text} fontFamily="Figtree-Bold" x={x} y={bottom + 16}>
          {label}
        </Text>
      ))}
      {yTicks.map(({ value, yOffset }, i) => (
        <Text
          key={value}
          {...text}
          fontSize={size}
          fontFamily="Figtree-Regular"
          x={right + 2}
          y={yOffset + 3.5}
        >
          {values[i]}
        </Text>
      ))}
    </G>
  );
};
