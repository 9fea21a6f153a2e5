import { toDecimals } from '@libs/common/format/measures';
import { clamp } from '@libs/common/format/numbers';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';

import { moonGlyphOf } from '@/tides/model/sky';
import { formatStationTs } from '@/tides/model/stationTime';
import {
  BASELINE,
  CURVE_TOP,
  MOON_ROW_HEIGHT,
  PLOT_HEIGHT,
  scrubAt,
  type ScrubPoint,
  type TideStrip,
} from '@/tides/model/tideStrip';
import { tideColors } from '@/tides/tideColors';

import { useDrag } from './useDrag';

const TOOLTIP_WIDTH = 160;
const MARGIN = 8;

const eventLabels = {
  sunrise: { text: 'Sunrise', color: '#FFD68A' },
  sunset: { text: 'Sunset', color: '#FA9F4B' },
  now: { text: 'Now', color: tideColors.now },
  moonrise: { text: 'Moonrise', color: '#C8CEE4' },
  moonset: { text: 'Moonset', color: '#C8CEE4' },
};
const turnLabels = { H: { text: 'High', color: '#39e290' }, L: { text: 'Low', color: '#ff7b8c' } };
const clock = {
  weekday: 'short',
  month: 'short',
  day: 'numeric',
  hour: 'numeric',
  minute: '2-digit',
} as const;

const Word = ({ text, color }: { text: string; color: string }) => (
  <Text className="font-secondary-700 text-12" style={{ color }}>
    {text}
  </Text>
);

const TideScrubTooltip = ({ point, left, tz }: { point: ScrubPoint; left: number; tz: number }) => (
  <View
    testID="tideTooltip"
    className="absolute top-1.5 gap-0.5 rounded-lg bg-[#0A2229] px-2 py-1.5"
    style={{ left, width: TOOLTIP_WIDTH }}
  >
    <Text className="font-secondary-600 text-[9px] text-[#A9CBD1] uppercase">
      {`${formatStationTs(point.time, tz, clock)} LST/LDT`}
    </Text>
    <View className="flex-row items-center gap-1">
      <View className="size-2.5 rounded-full border-2 border-[#14505E] bg-[#4FD1E8]" />
      <Text className="font-primary-700 text-16 text-white">{toDecimals(point.value, 2)}</Text>
      <Text className="flex-1 font-secondary-500 text-12 text-[#A9CBD1]">ft</Text>
      <Word text="Tide" color="#A9CBD1" />
      {point.type && <Word {...turnLabels[point.type === 'H' ? 'H' : 'L']} />}
    </View>
    {point.event && (
      <View className="flex-row items-center gap-1">
        {!!point.moonPhase && (
          <MaterialCommunityIcon name={moonGlyphOf(point.moonPhase)} size={13} color="#ECEFFB" />
        )}
        <Word {...eventLabels[point.event]} />
      </View>
    )}
  </View>
);

/** Lies over the visible part of the strip, which begins at `offset`, and tells what is under a finger. */
export const Scrubber = ({ strip, offset, now }: { strip: TideStrip; offset: number; now: number }) => {
  const [point, setPoint] = useState<ScrubPoint>();
  const read = ({ x }: { x: number }) => setPoint(scrubAt(strip, offset + clamp(x, 0, strip.viewWidth), now));
  const gesture = useDrag({ onBegin: read, onMove: read, onEnd: () => setPoint(undefined) });
  const left = point ? strip.x(point.time) - offset : 0;
  return (
    <>
      <GestureDetector gesture={gesture}>
        <View
          testID="tidePlot"
          collapsable={false}
          className="absolute right-0 left-0"
          style={{ top: MOON_ROW_HEIGHT, height: PLOT_HEIGHT }}
        />
      </GestureDetector>
      {point && (
        <View pointerEvents="none" className="absolute inset-0">
          <View
            className="absolute w-px bg-[#0A2229]"
            style={{ left, top: MOON_ROW_HEIGHT + CURVE_TOP, height: BASELINE - CURVE_TOP }}
          />
          <View
            className="absolute size-2.5 rounded-full border-2 border-white"
            style={{
              left: left - 5,
              top: MOON_ROW_HEIGHT + strip.y(point.value) - 5,
              backgroundColor: tideColors.water,
            }}
          />
          <TideScrubTooltip
            point={point}
            tz={strip.timezonecorr}
            left={clamp(left - TOOLTIP_WIDTH / 2, MARGIN, strip.viewWidth - TOOLTIP_WIDTH - MARGIN)}
          />
        </View>
      )}
    </>
  );
};
