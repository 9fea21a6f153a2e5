import { useThemeColors } from '@libs/ui/theme/useTheme';
import { memo, useCallback, useEffect, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { Svg } from 'react-native-svg';

import { ActiveDot, Crosshair } from '../markers';
import type { ChartPoint, ScaleType } from '../scales';
import { useChartDimensions } from '../useChartDimensions';
import { useChartScales } from '../useChartScales';
import { useChartTouch } from '../useChartTouch';
import { type AveragesSeries, chartColors, type IdealRange, offsets, SCRUB_LINGERS_MS } from './chartModel';
import { Curves } from './Curves';
import { describeChart } from './describeChart';
import { Grid } from './Grid';
import { Legend } from './Legend';

interface Props {
  /** The history, oldest first. Thin a long one with `downsampleByBucket`. */
  dataset: readonly ChartPoint[];
  forecastData?: readonly ChartPoint[];
  averagesSeries?: readonly AveragesSeries[];
  scaleType?: ScaleType;
  height?: number;
  idealRange?: IdealRange;
  /** Only screen readers hear it. */
  unit?: string;
  /** What comes after it is forecast. */
  lastHistoricalDate: Date;
  /** How long the range is, which decides about the labels. */
  days?: number;
  /** For a host that holds still meanwhile. Without it a finger that goes up or down scrolls the host. */
  onTouchStart?: () => void;
  onTouchEnd?: () => void;
  /** With each point that is touched, and with nothing when the finger lifts. */
  onScrub?: (point?: ChartPoint) => void;
}

const none = [] as const;

const Chart = ({
  dataset,
  forecastData = none,
  averagesSeries = none,
  scaleType = 'linear',
  height = 220,
  idealRange,
  unit,
  lastHistoricalDate,
  days = 7,
  onTouchStart,
  onTouchEnd,
  onScrub,
}: Props) => {
  const colors = useThemeColors();
  const { width, onLayout } = useChartDimensions();
  const points = useMemo(() => [...dataset, ...forecastData], [dataset, forecastData]);
  const covered = useMemo(() => {
    const all = [...points, ...averagesSeries.flatMap(({ data }) => data)];
    return { dates: all.map(({ date }) => date), values: all.map(({ value }) => value) };
  }, [points, averagesSeries]);
  const { xScale, yScale, yTicks } = useChartScales({
    width,
    height,
    offsets,
    ...covered,
    yPaddingPercent: 0.1,
    yTickCount: 6,
    yScaleType: scaleType,
  });
  const { xPositions, yPositions, firstForecast } = useMemo(() => {
    const index = points.findIndex(({ date }) => date > lastHistoricalDate);
    return {
      xPositions: points.map(({ date }) => xScale(date)),
      yPositions: points.map(({ value }) => yScale(value)),
      firstForecast: index < 0 ? points.length : index,
    };
  }, [points, lastHistoricalDate, xScale, yScale]);

  const wayBack = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { touchX, touchY, gesture } = useChartTouch({
    data: points,
    xPositions,
    yPositions,
    letsScroll: !onTouchStart,
    onTouchStart: () => {
      clearTimeout(wayBack.current);
      onTouchStart?.();
    },
    onTouchPoint: onScrub,
    onTouchEnd: () => {
      onScrub?.();
      onTouchEnd?.();
      wayBack.current = setTimeout(rest, SCRUB_LINGERS_MS);
    },
  });
  const [restX, restY] = [xPositions[firstForecast - 1], yPositions[firstForecast - 1]];
  const rest = useCallback(() => {
    if (restX === undefined || restY === undefined) return;
    touchX.set(restX);
    touchY.set(restY);
  }, [restX, restY, touchX, touchY]);
  useEffect(() => {
    rest();
    return () => clearTimeout(wayBack.current);
  }, [rest]);

  const description = useMemo(() => describeChart(dataset, forecastData), [dataset, forecastData]);
  const isDrawn = width > 0 && covered.dates.length > 0;
  return (
    <GestureDetector gesture={gesture} touchAction={onTouchStart ? 'none' : 'pan-y'}>
      <View collapsable={false} onLayout={onLayout}>
        <View
          accessible
          accessibilityRole="image"
          accessibilityLabel={`Chart of the last ${days} days${unit ? ` in ${unit}` : ''}${description}`}
          style={{ height, overflow: 'hidden' }}
        >
          {isDrawn && (
            <Svg width={width} height={height}>
              <Grid {...{ width, height, days, xScale, yTicks }} />
              <Curves
                {...{ width, height, points, firstForecast, idealRange, xScale, yScale }}
                averages={averagesSeries}
              />
            </Svg>
          )}
          {isDrawn && points.length > 0 && (
            <>
              <Crosshair
                touchX={touchX}
                yTop={offsets.top}
                yBottom={height - offsets.bottom}
                color={colors['border-neutral-02']}
              />
              <ActiveDot touchX={touchX} touchY={touchY} color={chartColors.ideal} />
            </>
          )}
        </View>
        <Legend averages={averagesSeries} />
      </View>
    </GestureDetector>
  );
};

/** One measure of a gauge over time: its history against the ideal range, its forecast, and what is usual. */
export const WaterConditionsChart = memo(Chart);
