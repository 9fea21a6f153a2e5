import { useUnits } from '@libs/common/units';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { type ChartPoint, type IdealRange, type ScaleType, WaterConditionsChart } from '@libs/ui/charts';
import { cn } from '@libs/ui/cn';
import { LoadNotice } from '@libs/ui/display/LoadNotice';
import { ListRows } from '@libs/ui/sheets/list/drawerListKit';
import { useCallback, useMemo, useRef, useState } from 'react';
import { Text, View } from 'react-native';

import {
  type AverageKey,
  AVERAGES,
  averagesSummary,
  firstRangeIndex,
  SCALES,
  TIME_RANGES,
} from './chartOptions';
import { MetricChips, OptionRow, RangeButton } from './controls';
import { CurrentValue, type Scrubbing } from './CurrentValue';
import { chipLabel, firstMetric, formatReading, type GaugeMetric, type Readings } from './gaugeMetrics';
import { shownRange } from './rangeStatus';
import { SelectDrawer, TimeRangeDrawer } from './SelectDrawer';
import { type GaugeIds, useGaugeSeries } from './useGaugeSeries';
import { useStoredAverages } from './useStoredAverages';

interface Props extends GaugeIds {
  currentFlowData?: Readings | null;
  /** As they are stored: CFS, feet and °F. */
  idealFlow?: IdealRange;
  idealGageHeight?: IdealRange;
  idealTemp?: IdealRange;
  hideOptions?: boolean;
  /** Drawn in place of those that the user chose. */
  averagesOverride?: readonly AverageKey[];
  compact?: boolean;
  /** Without the chips: `metric` says what is shown. */
  hideHeader?: boolean;
  /** Given, these two decide; otherwise the section keeps its own choice. */
  metric?: GaugeMetric;
  timeRangeIndex?: number;
  onMetricChange?: (metric: GaugeMetric) => void;
  onTimeRangeIndexChange?: (index: number) => void;
  /** For what scrolls around it, which should hold still meanwhile. */
  onChartTouchStart?: () => void;
  onChartTouchEnd?: () => void;
}

const HEIGHT = 220;

const useChoice = <Value,>(first: () => Value, given?: Value, onChange?: (value: Value) => void) => {
  const [own, setOwn] = useState(first);
  const choose = (value: Value) => {
    setOwn(value);
    onChange?.(value);
  };
  return [given ?? own, choose] as const;
};

type Request = ReturnType<typeof useGaugeSeries>['request'];

const NoChart = ({ loading, error, retry, label }: Request & { label: string }) => {
  const waiting = useIsOnline()
    ? 'Loading chart data...'
    : "You're offline. The chart will show once you're connected again.";
  // Not in the middle, where the footer of a half-open drawer would cover its button.
  if (error && !loading)
    return (
      <View style={{ height: HEIGHT }}>
        <LoadNotice what="the details of this station" loading={false} error={error} retry={retry} />
      </View>
    );
  return (
    <View className="items-center justify-center px-6" style={{ height: HEIGHT }}>
      <Text className="text-center font-secondary text-14 text-text-neutral-03">
        {loading ? waiting : `No ${label} data for this station`}
      </Text>
    </View>
  );
};

/** What a gauge reads now, and its chart. */
export const WaterConditionsSection = (props: Props) => {
  const { currentFlowData: readings, compact = false, hideHeader = false, hideOptions = false } = props;
  const units = useUnits();
  const [metric, setMetric] = useChoice(() => firstMetric(readings), props.metric, props.onMetricChange);
  const [rangeIndex, setRangeIndex] = useChoice(
    () => firstRangeIndex(readings),
    props.timeRangeIndex,
    props.onTimeRangeIndexChange,
  );
  const [scale, setScale] = useState<ScaleType>('linear');
  const [averages, toggleAverage] = useStoredAverages();
  const [openSheet, setOpenSheet] = useState<'range' | 'scale' | 'averages'>();
  const sheet = (name: typeof openSheet) => ({
    isOpen: openSheet === name,
    // One that is still closing leaves the next one open.
    onClose: () => setOpenSheet((open) => (open === name ? undefined : open)),
  });

  const range = TIME_RANGES[rangeIndex] ?? TIME_RANGES[0];
  const { series, request } = useGaugeSeries(props, metric, range.days, props.averagesOverride ?? averages);
  const ideals = { flow: props.idealFlow, gageHeight: props.idealGageHeight, temperature: props.idealTemp };
  const [low, high] = shownRange(metric, ideals[metric], units);
  const idealRange = useMemo(() => [low, high] as const, [low, high]);
  const value = useRef<Scrubbing>(null);
  const onScrub = useCallback((point?: ChartPoint) => value.current?.scrub(point), []);

  const rangeButton = (
    <RangeButton label={range.label} small={hideHeader} onPress={() => setOpenSheet('range')} />
  );
  return (
    <View className={compact ? 'gap-3' : 'gap-5'}>
      <View className={cn('rounded-lg bg-background-neutral-02', compact ? 'gap-1 p-2' : 'gap-2 p-3')}>
        {!hideHeader && (
          <View className="flex-row flex-wrap items-center justify-between gap-2">
            <MetricChips metric={metric} onChange={setMetric} />
            {rangeButton}
          </View>
        )}
        <View className="flex-row items-start justify-between gap-2">
          <CurrentValue
            key={metric}
            ref={value}
            metric={metric}
            readings={readings}
            idealRange={idealRange}
          />
          {hideHeader && rangeButton}
        </View>
        {series.dataset.length + series.averagesSeries.length > 0 ? (
          <WaterConditionsChart
            {...series}
            scaleType={scale}
            height={HEIGHT}
            idealRange={idealRange}
            unit={formatReading(metric, null, units).unit}
            days={range.days}
            onTouchStart={props.onChartTouchStart}
            onTouchEnd={props.onChartTouchEnd}
            onScrub={onScrub}
          />
        ) : (
          <NoChart {...request} label={chipLabel(metric, units)} />
        )}
      </View>
      {!hideOptions && (
        <View className="gap-2">
          <Text accessibilityRole="header" className="font-primary-600 text-16 text-text-neutral-01">
            Options
          </Text>
          <View className="rounded-lg bg-background-neutral-02 px-3">
            <ListRows>
              <OptionRow
                label="Scale"
                value={SCALES.find(({ key }) => key === scale)!.label}
                onPress={() => setOpenSheet('scale')}
              />
              <OptionRow
                label="Averages"
                value={averagesSummary(averages)}
                onPress={() => setOpenSheet('averages')}
              />
            </ListRows>
          </View>
        </View>
      )}
      <TimeRangeDrawer
        {...sheet('range')}
        options={TIME_RANGES}
        selectedIndex={rangeIndex}
        onSelect={setRangeIndex}
      />
      <SelectDrawer
        {...sheet('scale')}
        mode="single"
        title="Scale"
        options={SCALES}
        selected={scale}
        onSelect={setScale}
      />
      <SelectDrawer
        {...sheet('averages')}
        mode="multi"
        title="Averages"
        options={AVERAGES}
        selected={averages}
        onToggle={toggleAverage}
      />
    </View>
  );
};
