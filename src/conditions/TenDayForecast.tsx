import { formatDateAs } from '@libs/common/format/dates';
import { useUnits } from '@libs/common/units';
import type { WeatherForecastsQuery } from '@libs/data-access/generated/graphql';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import { ListRows } from '@libs/ui/sheets/list/drawerListKit';
import { Text, View } from 'react-native';

import { Caption } from './Caption';
import { ConditionIcon } from './ConditionIcon';
import { TemperatureGradient } from './TemperatureGradient';
import { WindArrow } from './WindArrow';

type Day = NonNullable<NonNullable<WeatherForecastsQuery['tenDayWeatherForecast']>[number]>;

const DailyForecastItem = ({ dayForecast: { time, values } }: { dayForecast: Day }) => {
  const { formatTemperature, formatWindSpeed } = useUnits();
  const degrees = (temperature?: number | null) =>
    `${formatTemperature(temperature, { digits: 0 }).value || '--'}°`;
  const wind = formatWindSpeed(values?.windSpeed);
  const gust = formatWindSpeed(values?.windGust);
  return (
    <View className="min-h-11 flex-row items-center gap-1 py-1">
      <Text className="w-9 font-primary-600 text-14 text-text-neutral-01">{formatDateAs(time, 'EEE')}</Text>
      <View className="w-8 items-center">
        <ConditionIcon weatherCode={values?.weatherCode} />
      </View>
      <Text className="w-8 text-right font-secondary-500 text-14 text-text-neutral-03">
        {degrees(values?.temperatureMin)}
      </Text>
      <TemperatureGradient
        low={values?.temperatureMin ?? undefined}
        high={values?.temperatureMax ?? undefined}
        style={{ flex: 1 }}
      />
      <Text className="w-8 font-secondary-600 text-14 text-text-neutral-01">
        {degrees(values?.temperatureMax)}
      </Text>
      <View className="w-18 flex-row items-center justify-end gap-1">
        <WindArrow from={values?.windDirection} size={14} />
        <Text className="font-secondary-500 text-13 text-text-neutral-01">
          {wind.value} <Text className="text-11 text-text-neutral-03">{wind.unit}</Text>
        </Text>
      </View>
      <View
        accessible
        accessibilityLabel={`Gusts ${gust.formatted || 'unknown'}`}
        className="w-9 flex-row items-center justify-end gap-0.5"
      >
        <Text className="font-secondary-500 text-13 text-text-neutral-03">{gust.value}</Text>
        <MaterialCommunityIcon name="weather-windy" size={12} color="#8A9AC5" />
      </View>
    </View>
  );
};

export const TenDayForecast = ({ tenDayForecast }: { tenDayForecast?: readonly Day[] }) => (
  <View className="px-3">
    <Caption>10-Day Forecast</Caption>
    <ListRows>
      {tenDayForecast?.slice(0, 10).map((day) => (
        <DailyForecastItem key={day.time} dayForecast={day} />
      ))}
    </ListRows>
  </View>
);
