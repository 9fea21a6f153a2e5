import { clamp } from '@libs/common/format/numbers';
import { ampli } from '@libs/data-access/ampli';
import { useSheetMargin } from '@libs/ui/sheets/sheetFrame';
import { useEffect, useMemo, useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { DAY, formatStationDay } from '@/tides/model/stationTime';
import { layOutStrip, nowPosition, type TideForecast } from '@/tides/model/tideStrip';

import { ChartLegend, ChartTimeControls, LiveBadge, type Step } from './controls';
import { MobileDayRuler } from './MobileDayRuler';
import { Scrubber } from './Scrubber';
import { StripDrawing } from './StripDrawing';

/** Of the drawer and of the card, on both sides. */
const MARGINS = 56;

/** A day and a half of the forecast. A finger on it reads it: only the buttons and the ruler move it. */
export const TideForecastChart = (props: TideForecast & { now: Date }) => {
  const { station, moonPhaseDays, beginDate, endDate } = props;
  const now = props.now.getTime();
  const viewWidth = Math.max(1, useWindowDimensions().width - 2 * useSheetMargin() - MARGINS);
  const strip = useMemo(
    () => layOutStrip({ station, moonPhaseDays, beginDate, endDate }, viewWidth),
    [station, moonPhaseDays, beginDate, endDate, viewWidth],
  );
  const nowX = nowPosition(strip, now);
  const home = (nowX ?? 0) - viewWidth / 2;
  const [view, setView] = useState({ offset: home, glides: false });
  const offset = clamp(view.offset, 0, strip.lastOffset);

  const shift = useSharedValue(-offset);
  useEffect(() => {
    shift.set(view.glides ? withTiming(-offset) : -offset);
  }, [shift, offset, view.glides]);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }));

  const step = (direction: Step) => {
    setView({ offset: offset + (direction === 'next' ? 1 : -1) * strip.dayWidth, glides: true });
    ampli.tideStationChartDayChanged({ direction });
  };
  const dayOf = (ms: number) => formatStationDay(ms, station.timezonecorr);
  const centerDay = dayOf(strip.x.invert(offset + viewWidth / 2));
  return (
    <View className="gap-3 rounded-2xl bg-[#F7FAFA] px-3 pt-4 pb-2">
      <View className="flex-row items-start justify-between">
        <View>
          <Text accessibilityRole="header" className="font-primary-700 text-16 text-[#0A2229]">
            Tide & Moon Forecast
          </Text>
          {!!beginDate && !!endDate && (
            <Text className="font-secondary-500 text-13 text-[#4F6469]">
              {`${dayOf(strip.start)} – ${dayOf(strip.end - DAY)}`}
            </Text>
          )}
        </View>
        <LiveBadge />
      </View>
      <View className="flex-row items-center justify-between">
        <ChartLegend />
        <ChartTimeControls
          otherDay={centerDay === dayOf(now) ? undefined : centerDay}
          onStep={step}
          onToday={() => setView({ offset: home, glides: true })}
        />
      </View>
      <View>
        <View className="overflow-hidden rounded-lg" style={{ width: viewWidth }}>
          <Animated.View
            accessible
            role="img"
            accessibilityLabel={`Chart of the tide around ${centerDay}`}
            style={[{ width: strip.width }, moved]}
          >
            <StripDrawing strip={strip} nowX={nowX} />
          </Animated.View>
          <Scrubber strip={strip} offset={offset} now={now} />
        </View>
        <MobileDayRuler
          strip={strip}
          offset={offset}
          onDrag={(to) => setView({ offset: to, glides: false })}
        />
      </View>
    </View>
  );
};
