import { formatDateAs } from '@libs/common/format/dates';
import { formatNumberWithCommas } from '@libs/common/format/numbers';
import {
  areaPath,
  type ChartPoint,
  linearScale,
  linePath,
  nearestPoint,
  timeScale,
  useChartDimensions,
  useChartTouch,
} from '@libs/ui/charts';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useId, useState } from 'react';
import { Text, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Svg, { Circle, ClipPath, Defs, G, Line, Path, Rect, Text as Label } from 'react-native-svg';

import { pressureDomain } from './trendSeries';

const HEIGHT = 80;
const TOP = 22;
const BOTTOM = 58;
const RED = '#E05A47';
const GREY = '#DBDBDB';

const turns: Record<string, number | undefined> = {
  'rapidly-rising': -60,
  rising: -30,
  steady: 0,
  falling: 30,
  'rapidly-falling': 60,
};

interface Props {
  /** One at least. */
  points: readonly ChartPoint[];
  /** The hour that is marked, and the one whose value stands above the chart. */
  middle: Date;
  headline: Date;
  status: string;
  metric: string;
  onTouchStart: () => void;
  onTouchEnd: () => void;
}

export const WeatherTrendChart = ({ points, middle, headline, status, metric, ...touch }: Props) => {
  const colors = useThemeColors();
  const clip = `plot${useId().replaceAll(/\W/g, '')}`;
  const { width, onLayout } = useChartDimensions();
  const [selected, setSelected] = useState<ChartPoint>();
  const marked = nearestPoint(points, middle)!;
  const x = timeScale(
    points.map(({ date }) => date),
    [0, width],
  );
  const y = linearScale(pressureDomain(points, marked.value, metric), [BOTTOM, TOP]);
  const { gesture } = useChartTouch({
    data: points,
    xPositions: points.map(({ date }) => x(date)),
    yPositions: points.map(({ value }) => y(value)),
    onTouchPoint: setSelected,
    ...touch,
  });

  const turn = turns[status];
  const rule = colors['border-neutral-02'];
  const label = { fontSize: 10, fontFamily: 'Figtree-Bold', fill: colors['text-neutral-03'] };
  const markX = x(marked.date);
  return (
    <View>
      <View className="flex-row items-center gap-2">
        <MaterialCommunityIcon name="gauge" size={28} className="text-icon-danger-01" />
        <Text className="flex-1 font-primary-700 text-24 text-text-brand-01">
          {`${nearestPoint(points, headline)!.value} ${metric}`}
        </Text>
        {turn !== undefined && (
          <View
            accessible
            role="img"
            aria-label={status.replace('-', ' ')}
            style={{ transform: [{ rotate: `${turn}deg` }] }}
          >
            <MaterialCommunityIcon name="arrow-right" size={28} className="text-icon-danger-01" />
          </View>
        )}
      </View>
      <GestureDetector gesture={gesture}>
        <View
          accessible
          role="img"
          aria-label="Air pressure around the catch"
          onLayout={onLayout}
          style={{ height: HEIGHT }}
        >
          {width > 0 && (
            <Svg width={width} height={HEIGHT} pointerEvents="none">
              <Defs>
                <ClipPath id={clip}>
                  <Rect x={0} y={TOP} width={width} height={BOTTOM - TOP} />
                </ClipPath>
              </Defs>
              {x.ticks(4).map((tick) => (
                <Label
                  key={+tick}
                  {...label}
                  x={Math.min(Math.max(x(tick), 16), width - 16)}
                  y={BOTTOM + 12}
                  textAnchor="middle"
                >
                  {formatDateAs(tick, 'h a')}
                </Label>
              ))}
              <Label {...label} x={0} y={17}>
                {metric}
              </Label>
              <Path d={`M0,${TOP}V${BOTTOM}H${width - 1}V${TOP}`} stroke={rule} fill="none" />
              <Path d={points.map(({ date }) => `M${x(date)},${TOP}V${BOTTOM}`).join('')} stroke={rule} />
              <Path d={`M0,${TOP}H${width}V${BOTTOM}`} stroke={GREY} fill="none" />
              <Line
                x1={markX}
                x2={markX}
                y1={y(marked.value)}
                y2={BOTTOM}
                stroke={RED}
                strokeWidth={2}
                strokeDasharray="4,2"
              />
              <Circle cx={markX} cy={y(marked.value)} r={6} fill={RED} stroke="#fff" strokeWidth={2} />
              {selected && (
                <Rect x={x(selected.date) - 1} y={TOP} width={2} height={BOTTOM - TOP} fill={GREY} />
              )}
              <G clipPath={`url(#${clip})`}>
                <Path d={areaPath(points, { x, y }, BOTTOM)} fill="rgba(224,90,71,0.2)" />
                <Path d={linePath(points, { x, y })} stroke={RED} strokeWidth={3} fill="none" />
              </G>
              {selected && (
                <Circle
                  cx={x(selected.date)}
                  cy={Math.min(Math.max(y(selected.value), TOP), BOTTOM)}
                  r={5}
                  fill={colors['background-brand-03']}
                />
              )}
            </Svg>
          )}
          {selected && (
            <View
              pointerEvents="none"
              className="absolute -top-4 w-21.5 items-center rounded-md bg-background-neutral-01 py-1 shadow-md"
              style={{ left: Math.max(Math.min(x(selected.date) - 40, width - 90), 0) }}
            >
              <Text className="font-secondary-500 text-10 text-text-neutral-03">
                {formatDateAs(selected.date, 'M/dd hh:mm a')}
              </Text>
              <Text className="font-secondary-700 text-12 text-text-neutral-01">
                {`${formatNumberWithCommas(selected.value)} ${metric}`}
              </Text>
            </View>
          )}
        </View>
      </GestureDetector>
    </View>
  );
};
