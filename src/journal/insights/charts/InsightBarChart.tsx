import { linearScale, useChartDimensions } from '@libs/ui/charts';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { View } from 'react-native';
import Svg, { G, Line, Path, Text } from 'react-native-svg';

import type { Bucket } from '@/journal/insights/buckets/buckets';

const DIVISIONS = 4;
const HEAD_ROOM = 1.1;
const TOP = 8;
const LABELS_HEIGHT = 22;
export const VALUE_AXIS_WIDTH = 30;
/** Of a letter, as a share of the font's size. */
const LETTER_WIDTH = 0.68;

export const axisTopOf = (highest: number) =>
  Math.ceil((highest * HEAD_ROOM || DIVISIONS) / DIVISIONS) * DIVISIONS;

/** Smaller where labels would run into each other; where that isn't enough, only some of them. */
const fit = (labels: string[], step: number) => {
  const places = labels.flatMap((label, index) => (label ? index : []));
  const room = step * (places.length > 1 ? places[1]! - places[0]! : labels.length);
  const fitting = room / (Math.max(...labels.map(({ length }) => length), 1) * LETTER_WIDTH);
  const every = Math.ceil(8 / fitting);
  return { fontSize: Math.min(fitting * every, 12), shown: places.filter((_, index) => index % every === 0) };
};

interface Props<Bar> {
  data: readonly Bar[];
  /** An empty text leaves a bar without label. */
  labelOf?: (bar: Bar, index: number) => string;
  colors?: readonly string[];
  /** From the plot's edges to the middle of the outer bars. */
  xInsets?: number;
  barWidth?: number;
  height?: number;
  disabled?: boolean;
}

export const InsightBarChart = <Bar extends Bucket>({
  data,
  labelOf = () => '',
  colors = [],
  xInsets = 12,
  barWidth = 14,
  height = 180,
  disabled = false,
}: Props<Bar>) => {
  const theme = useThemeColors();
  const { width, onLayout } = useChartDimensions();
  const right = width - VALUE_AXIS_WIDTH;
  const floor = height - LABELS_HEIGHT;
  const top = axisTopOf(Math.max(...data.map(({ value }) => value), 0));
  const x = linearScale([0, Math.max(data.length - 1, 1)], [xInsets, right - xInsets]);
  const y = linearScale([0, top], [floor, TOP]);
  const step = x(1) - x(0);
  const half = Math.min(barWidth, step * 0.8) / 2;
  const labels = data.map(labelOf);
  const { fontSize, shown } = fit(labels, step);
  const font = {
    fontFamily: 'Figtree-Medium',
    fill: theme[disabled ? 'text-disabled-01' : 'text-neutral-03'],
  };

  const outline = (index: number, value: number) =>
    `M${x(index) - half},${floor}V${y(value) + 2}q0,-2 2,-2H${x(index) + half - 2}q2,0 2,2V${floor}Z`;
  return (
    <View
      accessible
      role="img"
      aria-label={`Catches in each bar: ${data.map(({ value }) => value).join(', ')}`}
      onLayout={onLayout}
      style={{ height }}
    >
      {width > 0 && (
        <Svg width={width} height={height}>
          {Array.from({ length: DIVISIONS + 1 }, (_, line) => (line * top) / DIVISIONS).map((tick) => (
            <G key={tick}>
              <Line
                x1={0}
                x2={right}
                y1={y(tick)}
                y2={y(tick)}
                stroke={theme['border-neutral-02']}
                strokeWidth={0.5}
              />
              <Text {...font} fontSize={12} x={right + 4} y={y(tick) + 4}>
                {String(tick)}
              </Text>
            </G>
          ))}
          {data.map(
            ({ value }, index) =>
              value > 0 && (
                <Path
                  key={index}
                  d={outline(index, value)}
                  fill={colors[index] || theme['background-brand-03']}
                  // The night's colour is nearly that of the dark screen.
                  stroke={colors[index] && theme['border-neutral-01']}
                  strokeWidth={0.75}
                />
              ),
          )}
          {shown.map((index) => (
            <Text key={index} {...font} fontSize={fontSize} x={x(index)} y={floor + 16} textAnchor="middle">
              {labels[index]}
            </Text>
          ))}
        </Svg>
      )}
    </View>
  );
};
