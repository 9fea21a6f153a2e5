import { useUnits } from '@libs/common/units';
import { WaterConditionsChart } from '@libs/ui/charts';
import { choiceState } from '@libs/ui/choiceState';
import { cn } from '@libs/ui/cn';
import { SubSection } from '@libs/ui/forms/SubSection';
import { useMemo, useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { useFlowHistories } from '@/journal/catch/state/useFlowHistories';
import type { Catch } from '@/journal/model/catches';
import { readingsOf } from '@/journal/model/flowHistory';

import { type FlowKind, flowSeries, pressureSeries } from './trendSeries';
import { WeatherTrendChart } from './WeatherTrendChart';

interface Props {
  data: Catch;
  /** The page holds still while a finger is on a chart. */
  touch: { onTouchStart: () => void; onTouchEnd: () => void };
}

const Pill = ({ text, isSelected, onPress }: { text: string; isSelected: boolean; onPress?: () => void }) => (
  <Pressable
    {...(onPress && { accessibilityRole: 'button', ...choiceState(isSelected), onPress, hitSlop: 8 })}
    className={cn(
      'rounded-full px-3 py-1.5',
      isSelected ? 'bg-background-brand-01' : 'bg-background-neutral-01',
    )}
  >
    <Text
      className={cn(
        'font-secondary-700 text-12',
        isSelected ? 'text-text-brand-on-brand-01' : 'text-text-neutral-01',
      )}
    >
      {text}
    </Text>
  </Pressable>
);

const kinds = ['flow', 'gageHeight', 'temperature'] as const;

/** What the gauge read in the days before the catch. */
export const FlowTrendDataSection = ({ data, touch }: Props) => {
  const { system } = useUnits();
  const flowData = readingsOf(data, useFlowHistories(useMemo(() => [data], [data])));
  const series = useMemo(
    () => ({
      flow: flowSeries(flowData, 'flow', system),
      gageHeight: flowSeries(flowData, 'gageHeight', system),
      temperature: flowSeries(flowData, 'temperature', system),
    }),
    [flowData, system],
  );
  /** It holds for the readings that it was made on. */
  const [choice, setChoice] = useState<{ kind?: FlowKind; flowData: unknown }>();
  const first = kinds.find((kind) => series[kind].latest);
  if (!first) return null;

  const selected = choice?.flowData === flowData ? choice.kind : first;
  const shown = selected && series[selected];
  const own = { flow: data.flowAmount, gageHeight: data.gageHeight, temperature: data.waterTemperature };
  const others = (['gageHeight', 'flow', 'temperature'] as const)
    .map((kind) => shown && kind !== selected && series[kind].latest)
    .filter(Boolean);
  return (
    <SubSection className="gap-2 p-3">
      <View className="flex-row gap-2">
        {kinds
          .filter((kind) => series[kind].latest || (own[kind] ?? null) !== null)
          .map((kind) => (
            <Pill
              key={kind}
              text={kind === 'temperature' ? 'Water Temp' : series[kind].unit}
              isSelected={kind === selected}
              onPress={() => setChoice({ kind: kind === selected ? undefined : kind, flowData })}
            />
          ))}
      </View>
      <View>
        <Text className="font-primary-700 text-[28px] text-text-success-01">
          {shown ? shown.latest : 'No Data'}
        </Text>
        <Text className="font-secondary-500 text-14 text-text-neutral-03">{others.join(' • ')}</Text>
      </View>
      {shown && shown.points.length > 0 && (
        <WaterConditionsChart
          dataset={shown.points}
          height={220}
          unit={shown.unit}
          lastHistoricalDate={shown.points.at(-1)!.date}
          days={shown.days}
          {...touch}
        />
      )}
    </SubSection>
  );
};

/** The air pressure from twelve hours before the catch to twelve after. */
export const WeatherTrendDataSection = ({ data, touch }: Props) => {
  const { system, formatPressure } = useUnits();
  const series = useMemo(() => pressureSeries(data, system), [data, system]);
  if (!series) return null;
  return (
    <SubSection className="gap-2 p-3">
      <View className="flex-row">
        <Pill text="Pressure" isSelected />
      </View>
      {series.points.length === 0 ? (
        <View className="h-55 items-center justify-center">
          <Text className="font-secondary-500 text-14 text-text-neutral-03">
            No data available at this time
          </Text>
        </View>
      ) : (
        <WeatherTrendChart
          key={system}
          {...series}
          status={data.airPressureTrendStatus ?? 'steady'}
          metric={formatPressure(0).unit}
          {...touch}
        />
      )}
    </SubSection>
  );
};
