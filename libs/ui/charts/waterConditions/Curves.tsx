import { clamp } from '@libs/common/format/numbers';
import { useId, useMemo } from 'react';
import { ClipPath, Defs, G, Path, Rect } from 'react-native-svg';

import { linePath } from '../paths';
import type { ChartPoint, TimeScale, ValueScale } from '../scales';
import { type AveragesSeries, chartColors, type IdealRange, offsets, styleForSeries } from './chartModel';

interface Props {
  width: number;
  height: number;
  /** The history, and from `firstForecast` on the forecast. */
  points: readonly ChartPoint[];
  firstForecast: number;
  averages: readonly AveragesSeries[];
  idealRange?: IdealRange;
  xScale: TimeScale;
  yScale: ValueScale;
}

export const Curves = ({
  width,
  height,
  points,
  firstForecast,
  averages,
  idealRange: [low, high] = [null, null],
  xScale: x,
  yScale: y,
}: Props) => {
  // In a browser all charts of a page share their names.
  const id = useId();
  const paths = useMemo(() => {
    const ahead = points.slice(Math.max(firstForecast - 1, 0));
    return {
      history: linePath(points.slice(0, firstForecast), { x, y }),
      forecast: ahead.length > 1 ? linePath(ahead, { x, y }) : '',
      averages: averages
        .map(({ key, data }) => ({ key, d: linePath(data, { x, y }) }))
        .filter(({ d }) => !!d),
    };
  }, [points, firstForecast, averages, x, y]);

  const [top, bottom] = [offsets.top, height - offsets.bottom];
  const inPlot = (at: number) => clamp(at, top, bottom);
  const strip = (from: number, to: number) => ({
    x: offsets.left,
    width: width - offsets.right - offsets.left,
    y: from,
    height: Math.max(to - from, 0),
  });
  const band =
    typeof low === 'number' && typeof high === 'number'
      ? ([inPlot(y(high)), inPlot(y(low))] as const)
      : undefined;
  const zones = band
    ? [
        { name: 'dcClipGood', box: strip(...band), color: chartColors.ideal },
        { name: 'dcClipAbove', box: strip(top, band[0]), color: chartColors.outside },
        { name: 'dcClipBelow', box: strip(band[1], bottom), color: chartColors.outside },
      ]
    : [{ name: 'dcClipGood', box: strip(top, bottom), color: chartColors.ideal }];

  return (
    <G fill="none">
      <Defs>
        {[{ name: 'dcClipChart', box: strip(top, bottom) }, ...zones].map(({ name, box }) => (
          <ClipPath key={name} id={name + id}>
            <Rect {...box} />
          </ClipPath>
        ))}
      </Defs>
      {band && <Rect {...strip(...band)} fill={chartColors.ideal} opacity={0.08} />}
      {!!paths.history &&
        zones
          .filter(({ box }) => box.height > 0)
          .map(({ name, color }) => (
            <G key={name} clipPath={`url(#${name}${id})`}>
              <Path d={paths.history} stroke={color} strokeWidth={2.5} strokeLinejoin="round" />
            </G>
          ))}
      <G clipPath={`url(#dcClipChart${id})`}>
        {!!paths.forecast && (
          <Path d={paths.forecast} stroke={chartColors.ideal} strokeWidth={3.5} strokeDasharray="2,2" />
        )}
        {paths.averages.map(({ key, d }) => (
          <Path key={key} d={d} stroke={chartColors.averages} strokeWidth={1.5} {...styleForSeries(key)} />
        ))}
      </G>
    </G>
  );
};
