import { toDecimals } from '@libs/common/format/measures';
import { areaPath, linePath } from '@libs/ui/charts';
import { cn } from '@libs/ui/cn';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import { shadeReadableOn } from '@libs/ui/theme/contrast';
import { Fragment, memo } from 'react';
import { View } from 'react-native';
import Svg, { Defs, G, Line, LinearGradient, Path, Rect, Stop, Text } from 'react-native-svg';

import { moonGlyphOf } from '@/tides/model/sky';
import { BASELINE, CURVE_TOP, MOON_ROW_HEIGHT, PLOT_HEIGHT, type TideStrip } from '@/tides/model/tideStrip';
import { tideColors } from '@/tides/tideColors';

const SKY_HEIGHT = 170;
const MARKER_WIDTH = 24;
const label = { fontFamily: 'Rubik-SemiBold', textAnchor: 'middle' } as const;

type Shade = [color: string, opacity: number];

const gradients: Record<string, [top: Shade, bottom: Shade]> = {
  tideDay: [
    ['#FFB961', 0.18],
    ['#FFB961', 0],
  ],
  tideNight: [
    ['#090B26', 0.92],
    ['#2A3370', 0.18],
  ],
  tideWater: [
    [tideColors.water, 0.45],
    [tideColors.water, 0.05],
  ],
};

interface UprightProps {
  x: number;
  top?: number;
  dashes: string;
  stroke: string;
  opacity?: number;
  strokeWidth?: number;
}

const Upright = ({ x, top = CURVE_TOP, dashes, ...look }: UprightProps) => (
  <Line x1={x} x2={x} y1={top} y2={BASELINE} strokeDasharray={dashes} {...look} />
);

const MoonMarker = ({ x, phase, isRise }: { x: number; phase?: string; isRise: boolean }) => (
  <View
    className={cn('absolute items-center', !isRise && 'flex-col-reverse')}
    style={{ left: x - MARKER_WIDTH / 2, width: MARKER_WIDTH, height: MOON_ROW_HEIGHT }}
  >
    <MaterialCommunityIcon
      name={isRise ? 'chevron-up' : 'chevron-down'}
      size={14}
      color={isRise ? '#8B97BF' : '#2A3370'}
    />
    <View className="size-6 items-center justify-center rounded-full bg-[#171D45]/85">
      <MaterialCommunityIcon name={moonGlyphOf(phase)} size={16} color="#ECEFFB" />
    </View>
  </View>
);

const Drawing = ({ strip, nowX }: { strip: TideStrip; nowX?: number }) => {
  const { width, x, y, points, bands, days, moon, extremes } = strip;
  const curve = points.map(({ time, value }) => ({ date: time, value }));
  return (
    <View>
      <Svg width={width} height={MOON_ROW_HEIGHT + PLOT_HEIGHT}>
        <Defs>
          {Object.entries(gradients).map(([id, [top, bottom]]) => (
            <LinearGradient key={id} id={id} x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor={top[0]} stopOpacity={top[1]} />
              <Stop offset="1" stopColor={bottom[0]} stopOpacity={bottom[1]} />
            </LinearGradient>
          ))}
        </Defs>
        {bands.map(({ left, right, isNight }) => (
          <Rect
            key={left}
            x={left}
            width={right - left}
            height={SKY_HEIGHT}
            fill={isNight ? 'url(#tideNight)' : 'url(#tideDay)'}
          />
        ))}
        <G transform={`translate(0 ${MOON_ROW_HEIGHT})`}>
          {days.map((day) => (
            <Upright key={day.date} x={day.x} dashes="3 3" stroke="#FFFFFF" opacity={0.6} />
          ))}
          {moon.map(({ time, event }) => (
            <Upright key={`${event}${time}`} x={x(time)} dashes="2 3" stroke="#C8CEE4" opacity={0.35} />
          ))}
          <Path d={areaPath(curve, { x, y }, BASELINE)} fill="url(#tideWater)" />
          <Path d={linePath(curve, { x, y })} fill="none" stroke={tideColors.water} strokeWidth={2} />
          {extremes.map(({ time, localTime, value, type }) => {
            const isHigh = type === 'H';
            const color = isHigh ? tideColors.high : tideColors.low;
            const [left, top] = [x(time), y(value) - (isHigh ? 10 : 4)];
            return (
              <Fragment key={localTime}>
                <Upright x={left} top={y(value) + (isHigh ? -8 : 8)} dashes="2 2" stroke={color} />
                {/* The sky behind it is anything from white to night. */}
                <Rect x={left - 13} y={top - 10} width={26} height={13} rx={6.5} fill="#FFFFFF" />
                <Text {...label} x={left} y={top} fontSize={10} fill={shadeReadableOn('#FFFFFF', color)}>
                  {toDecimals(value, 1)}
                </Text>
              </Fragment>
            );
          })}
          {nowX !== undefined && (
            <>
              <Upright x={nowX} dashes="6 4" stroke={tideColors.now} strokeWidth={2.5} />
              <Rect x={nowX - 13} y={CURVE_TOP - 13} width={26} height={13} rx={4} fill={tideColors.now} />
              <Text {...label} x={nowX} y={CURVE_TOP - 3.5} fontSize={9} fill="#FFFFFF">
                Now
              </Text>
            </>
          )}
          <Line x1={0} x2={width} y1={BASELINE} y2={BASELINE} stroke="#B8C4C7" />
        </G>
      </Svg>
      {moon.map(({ time, event, moonPhase }) => (
        <MoonMarker key={`${event}${time}`} x={x(time)} phase={moonPhase} isRise={event === 'moonrise'} />
      ))}
    </View>
  );
};

/** The whole forecast at its full width. Moving the view and scrubbing don't draw it again. */
export const StripDrawing = memo(Drawing);
