import { useUnits } from '@libs/common/units';
import { cn } from '@libs/ui/cn';
import { SelectableChip } from '@libs/ui/inputs/SelectableChip';
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';

import { Caption } from './Caption';
import { type MetricKey, metricKeys, metricOf, type Surroundings } from './conditionMetrics';
import { daySeries } from './dayChart';
import { extractHourlyWeatherData, type Forecast, getHourlyHighAndLow } from './forecastHours';
import { MetricIcon } from './MetricIcon';
import { getPressureTrendFromForecast } from './pressureTrend';
import { TwentyFourHourChart } from './TwentyFourHourChart';
import { useNow } from './useNow';

interface Props {
  /** The hours of one place. Without any it says so. */
  forecastData: Forecast;
  /** For little room: the chart beside the number, and shorter notes. */
  condensed?: boolean;
  onMetricChange?: (metric: MetricKey) => void;
}

/** The weather at a place right now, one measure at a time, and how it goes on today. */
export const CurrentConditions = ({ forecastData, condensed = false, onMetricChange }: Props) => {
  const units = useUnits();
  const [metric, setMetric] = useState<MetricKey>('Temp');
  const { field, color, unit, convert, note } = metricOf(metric);

  const now = useNow();
  const [hour] = extractHourlyWeatherData(forecastData, now.getTime());
  const extremes = getHourlyHighAndLow(forecastData);
  const around: Surroundings = {
    now: hour?.values ?? {},
    high: extremes?.high.values?.temperature,
    low: extremes?.low.values?.temperature,
    trend: getPressureTrendFromForecast(forecastData, now.getTime()),
  };
  const value = around.now[field];
  const chart = daySeries(forecastData, field, now).map((point) => ({
    ...point,
    value: convert(point.value, units),
  }));
  const explanation = note(around, units)[condensed ? 1 : 0];

  return (
    <View className="gap-3 p-3">
      {!condensed && <Caption>Current Conditions</Caption>}
      <ScrollView tabIndex={0} horizontal showsHorizontalScrollIndicator={false}>
        <View className="flex-row gap-2">
          {metricKeys.map((key) => (
            <SelectableChip
              key={key}
              label={key}
              isSelected={key === metric}
              onPress={() => {
                onMetricChange?.(key);
                setMetric(key);
              }}
            />
          ))}
        </View>
      </ScrollView>
      <View className={cn('gap-3', condensed && 'flex-row items-center')}>
        <View>
          <View
            className={cn(
              'flex-row items-center gap-2',
              condensed ? 'flex-row-reverse justify-end' : 'justify-between',
            )}
          >
            <Text className="font-primary-600 text-32 text-text-neutral-01">
              {typeof value === 'number' ? convert(value, units) : '--'}
              <Text className={unit(units).length > 1 ? 'text-16' : undefined}>
                {unit(units).length > 1 ? ` ${unit(units)}` : unit(units)}
              </Text>
            </Text>
            {hour && (
              <View className="flex-row items-center gap-1">
                <MetricIcon metric={metric} now={around.now} trend={around.trend} />
              </View>
            )}
          </View>
          {explanation !== '' && (
            <Text className="font-secondary text-14 text-text-neutral-03">{explanation}</Text>
          )}
        </View>
        {chart.length > 0 && (
          <View className={condensed ? 'flex-1' : undefined}>
            <TwentyFourHourChart
              data={chart}
              height={50}
              chartColor={color}
              trendLineWidth={2}
              currentTime={now}
              {...(metric === 'Precip' && { minValueOverride: 0, maxValueOverride: 100 })}
            />
          </View>
        )}
      </View>
    </View>
  );
};
