import { formatDateAs } from '@libs/common/format/dates';
import { linePath, useChartDimensions, useChartTouch } from '@libs/ui/charts';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Svg, { Circle, Defs, G, Line, LinearGradient, Path, Rect, Stop, Text } from 'react-native-svg';

import { EMERGENCE, PLOT, plotDays, type SoilDay } from './soilTemperatures';

const RED = '#EF4444';
const dashed = { strokeDasharray: '6,4', strokeWidth: 2 };
const fontFamily = 'Figtree-Bold';

interface Props {
  data: SoilDay[];
  /** Both count in `data`. */
  selectedIdx: number;
  onSelect: (index: number) => void;
}

/** Two weeks of soil temperatures against the one at which cicadas emerge. A finger picks a day. */
export const CicadaSoilTempChart = ({ data, selectedIdx, onSelect }: Props) => {
  const colors = useThemeColors();
  const { width, onLayout } = useChartDimensions();
  const { points, y, ticks, redAt } = plotDays(data, width);
  const heights = points.map((point) => point.y);
  const { gesture } = useChartTouch({
    data: points,
    xPositions: points.map(({ x }) => x),
    yPositions: heights,
    onTouchPoint: ({ index }) => onSelect(index),
  });

  const across = (value: number) => ({ x1: PLOT.left, x2: width - PLOT.right, y1: y(value), y2: y(value) });
  const curve = linePath(points, { x: (date) => points.find((point) => point.date === date)!.x, y });
  const marked = points.find(({ index }) => index === selectedIdx);
  const label = { fill: colors['text-neutral-03'], fontFamily };

  return (
    <GestureDetector gesture={gesture}>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel="Chart of the soil temperature over two weeks"
        collapsable={false}
        style={{ height: 162 }}
        onLayout={onLayout}
      >
        {width > 0 && points.length > 0 && (
          <Svg width={width} height={150}>
            <Defs>
              {/* In points, with one to spare: a flat curve has no height for shares to run over. */}
              <LinearGradient
                id="cicadaLineGradient"
                gradientUnits="userSpaceOnUse"
                x1={0}
                x2={0}
                y1={Math.min(...heights) - 1}
                y2={Math.max(...heights) + 1}
              >
                <Stop offset="0%" stopColor="#F59E42" />
                <Stop offset={`${redAt}%`} stopColor={RED} />
                <Stop offset="100%" stopColor="#3B82F6" />
              </LinearGradient>
            </Defs>
            {ticks.map((tick) => (
              <G key={tick}>
                <Line
                  {...across(tick)}
                  stroke={colors['border-neutral-03']}
                  {...(tick === EMERGENCE && dashed)}
                />
                <Text {...label} x={width - 22} y={y(tick) + 4} fontSize={10}>
                  {tick}
                </Text>
              </G>
            ))}
            {points.map(({ x, date, index }, place) => (
              <G key={index}>
                <Line x1={x} x2={x} y1={PLOT.top} y2={PLOT.bottom} stroke={colors['border-neutral-04']} />
                {place % 2 === 0 && (
                  <Text {...label} x={x} y={123} fontSize={9} textAnchor="middle">
                    {formatDateAs(date, 'M/d')}
                  </Text>
                )}
              </G>
            ))}
            <Path d={curve} fill="none" stroke="url(#cicadaLineGradient)" strokeWidth={3} />
            <Line {...across(EMERGENCE)} {...dashed} stroke={RED} />
            {marked && (
              <G>
                <Circle cx={marked.x} cy={marked.y} r={8} fill="white" />
                <Circle cx={marked.x} cy={marked.y} r={6} fill={RED} />
                <Rect x={PLOT.left} y={y(EMERGENCE) - 14} width={35} height={20} rx={8} fill={RED} />
                <Text
                  x={28}
                  y={y(EMERGENCE)}
                  fill="white"
                  fontFamily={fontFamily}
                  fontSize={12}
                  textAnchor="middle"
                >{`${EMERGENCE}°`}</Text>
              </G>
            )}
          </Svg>
        )}
      </View>
    </GestureDetector>
  );
};
