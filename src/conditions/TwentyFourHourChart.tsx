import { type ChartPoint, useChartDimensions } from '@libs/ui/charts';
import { useId } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Circle, Defs, Line, LinearGradient, Path, Stop, Svg, Text } from 'react-native-svg';

import { layOutDayChart } from './dayChart';

interface Props {
  /** At least one. */
  data: readonly ChartPoint[];
  /** Without it the chart is as wide as its place. */
  width?: number;
  height: number;
  chartColor?: string;
  minValueOverride?: number;
  maxValueOverride?: number;
  /** Marked on the line. */
  currentTime?: Date;
  trendLineWidth?: number;
}

/** One value over a day. */
export const TwentyFourHourChart = ({
  data,
  width: fixedWidth,
  height,
  chartColor = '#03C674',
  minValueOverride,
  maxValueOverride,
  currentTime,
  trendLineWidth = 1,
}: Props) => {
  const shade = useId();
  const window = useWindowDimensions();
  const { width: laidOut, onLayout } = useChartDimensions();
  const width = fixedWidth ?? (laidOut || window.width);
  const chart = layOutDayChart(data, { width, height, min: minValueOverride, max: maxValueOverride });
  const mark = currentTime && chart.markAt(currentTime);
  return (
    <View aria-hidden style={{ height }} onLayout={onLayout}>
      <Svg width={width} height={height}>
        <Defs>
          <LinearGradient id={shade} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={chartColor} stopOpacity={0.95} />
            <Stop offset="1" stopColor={chartColor} stopOpacity={0.1} />
          </LinearGradient>
        </Defs>
        {chart.hours.map(({ x, bottom }) => (
          <Line
            key={x}
            x1={x}
            x2={x}
            y1={0}
            y2={bottom}
            stroke="#B9C9C4"
            strokeWidth={1}
            strokeOpacity={0.4}
          />
        ))}
        <Path d={chart.area} fill={`url(#${shade})`} />
        <Path d={chart.line} stroke={chartColor} strokeWidth={trendLineWidth} fill="none" />
        {chart.hours.map(
          ({ x, label }) =>
            label && (
              <Text
                key={x}
                x={x + 4}
                y={height - 2}
                fill="#839E96"
                fontSize={9}
                fontFamily="Figtree-SemiBold"
              >
                {label}
              </Text>
            ),
        )}
        {mark && <Circle cx={mark.x} cy={mark.y} r={4} fill="#FFFFFF" stroke={chartColor} strokeWidth={1} />}
      </Svg>
    </View>
  );
};
