import { useQuery } from '@apollo/client/react';
import { useUnits } from '@libs/common/units';
import { FLOW_STATION_HISTORY } from '@libs/data-access/operations/flowSeries';
import { cn } from '@libs/ui/cn';
import { FontAwesome, type FontAwesomeName } from '@libs/ui/icons';
import { type ReactNode, useMemo, useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import {
  ConditionIcon,
  daySeries,
  extractHourlyWeatherData,
  getHourlyHighAndLow,
  TwentyFourHourChart,
  useForecast,
  useNow,
  type WeatherForecastHour,
} from '@/conditions';
import { idealsOf } from '@/myWaters/model/ideals';
import {
  type FollowedCondition,
  type FollowedFlowStation,
  positionOfCondition,
  titleOfItem,
} from '@/myWaters/model/items';
import {
  formatReading,
  oldReadingText,
  type RangeStatus,
  shownRange,
  spokenStatus,
  statusOfReading,
  toSeries,
} from '@/waters';

import { FlowSparkline } from './FlowSparkline';

const outside = { box: 'bg-background-danger-01', text: 'text-text-danger-on-danger-01' };
const badges = {
  good: { box: 'bg-background-success-03', text: 'text-text-utilities-cloud-chip' },
  none: { box: 'bg-background-utilities-cloud-chip', text: 'text-text-utilities-cloud-chip' },
  above: outside,
  below: outside,
};

const StatusBadge = ({ value, unit, status }: { value: string; unit: string; status: RangeStatus }) => (
  <View className={cn('self-start rounded-lg px-2 py-1', badges[status].box)}>
    <Text className={cn('font-primary-700 text-18', badges[status].text)}>{`${value} ${unit}`}</Text>
  </View>
);

const small = 'font-secondary-500 text-12 text-text-neutral-03';

interface RowProps {
  title: string;
  accessibilityLabel: string;
  onPress?: () => void;
  chart: ReactNode;
  children: ReactNode;
}

const Row = ({ title, chart, children, ...props }: RowProps) => (
  <Pressable
    accessibilityRole="button"
    disabled={!props.onPress}
    {...props}
    className="flex-row gap-3 py-3 active:opacity-70"
  >
    <View className="flex-1 gap-1.5">
      <Text numberOfLines={2} className={cn(small, 'uppercase')}>
        {title}
      </Text>
      {children}
    </View>
    <View className="flex-1 gap-1">
      <Text className={cn(small, 'text-right')}>24h</Text>
      {chart}
    </View>
  </Pressable>
);

export const WeatherPointRow = ({
  condition,
  onPress,
}: {
  condition: FollowedCondition;
  onPress?: () => void;
}) => {
  const { formatTemperature } = useUnits();
  const now = useNow();
  const { hours } = useForecast(positionOfCondition(condition));
  const [current] = extractHourlyWeatherData(hours, now.getTime());
  const { high, low } = getHourlyHighAndLow(hours) ?? {};
  const degrees = (hour?: WeatherForecastHour, sign = '') => {
    const { raw } = formatTemperature(hour?.values?.temperature);
    return raw === null ? undefined : `${Math.round(raw)}${sign}`;
  };
  const series = daySeries(hours, 'temperature', now);
  const title = titleOfItem(condition);
  return (
    <Row
      title={title}
      accessibilityLabel={[`Weather point: ${title}`, degrees(current, ' degrees')]
        .filter(Boolean)
        .join(', ')}
      onPress={onPress}
      chart={
        series.length > 0 && (
          <TwentyFourHourChart data={series} height={50} trendLineWidth={2} currentTime={now} />
        )
      }
    >
      <View className="flex-row items-center gap-2">
        <StatusBadge value={degrees(current) ?? '--'} unit="°" status="none" />
        {current && <ConditionIcon weatherCode={current.values?.weatherCode} />}
      </View>
      <Text className={small}>{`H: ${degrees(high, '°') ?? '--'} L: ${degrees(low, '°') ?? '--'}`}</Text>
    </Row>
  );
};

const Fact = ({ icon, children }: { icon: FontAwesomeName; children: string }) => (
  <View className="flex-row items-center gap-1">
    <FontAwesome name={icon} size={11} className="text-text-neutral-03" />
    <Text className={small}>{children}</Text>
  </View>
);

const aDayAgo = () => new Date(Date.now() - 86_400_000).toISOString();

export const FlowStationRow = ({
  station,
  onPress,
}: {
  station: FollowedFlowStation;
  onPress?: () => void;
}) => {
  const units = useUnits();
  const [gt] = useState(aDayAgo);
  const { data } = useQuery(FLOW_STATION_HISTORY, {
    variables: { id: station.flowSiteId, gt },
    fetchPolicy: 'cache-and-network',
  });
  const history = useMemo(() => toSeries(data?.flowSite?.historical, 'flow', units), [data, units]);

  const age = oldReadingText(station.flowSite?.flowData, useNow());
  const { flow, gageHeight, temperature } = station.flowSite?.flowData ?? {};
  const ideal = idealsOf(station).flow;
  const [idealLow, idealHigh] = shownRange('flow', ideal, units);
  const { value, unit, formatted } = formatReading('flow', flow, units);
  const status = statusOfReading('flow', flow, ideal, units);
  const title = titleOfItem(station);
  return (
    <Row
      title={title}
      accessibilityLabel={[`Flow station: ${title}`, formatted && formatted + spokenStatus[status], age]
        .filter(Boolean)
        .join(', ')}
      onPress={onPress}
      chart={<FlowSparkline data={history} idealLow={idealLow} idealHigh={idealHigh} />}
    >
      {!!value && <StatusBadge value={value} unit={unit} status={status} />}
      <View className="flex-row flex-wrap gap-x-3">
        {!!gageHeight?.amount && (
          <Fact icon="water">{`${gageHeight.amount} ${gageHeight.unit || 'FT'}`}</Fact>
        )}
        {!!temperature?.amount && (
          <Fact icon="droplet">{`${formatReading('temperature', temperature, units).value || temperature.amount}°`}</Fact>
        )}
      </View>
      {!!age && <Text className={small}>{age}</Text>}
    </Row>
  );
};
