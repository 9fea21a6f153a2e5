import { useMemo } from 'react';

import { type ScaleType, ticksOf, timeScale, valueScale } from './scales';

interface ChartOffsets {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

interface Options {
  width: number;
  height: number;
  /** Around the plot, for the labels. */
  offsets: ChartOffsets;
  dates: readonly Date[];
  values: readonly number[];
  /** 0.1 leaves a tenth of the spread free at either end. */
  yPaddingPercent?: number;
  yTickCount?: number;
  yScaleType?: ScaleType;
}

/** The scales of values over time. They stay the same as long as the lists do. */
export const useChartScales = ({
  width,
  height,
  offsets: { top, right, bottom, left },
  dates,
  values,
  yPaddingPercent: padding,
  yTickCount = 6,
  yScaleType: type,
}: Options) =>
  useMemo(() => {
    const yScale = valueScale(values, [height - bottom, top], { padding, type });
    return {
      xScale: timeScale(dates, [left, Math.max(width - right, left)]),
      yScale,
      yTicks: values.length > 0 ? ticksOf(yScale, yTickCount) : [],
    };
  }, [width, height, top, right, bottom, left, dates, values, padding, yTickCount, type]);
