import { formatDateAs } from '@libs/common/format/dates';
import { useUnits } from '@libs/common/units';
import { cn } from '@libs/ui/cn';
import { FontAwesome } from '@libs/ui/icons';
import { Fragment } from 'react';
import { ScrollView, Text, View } from 'react-native';

import { extractHourlyWeatherData, type Forecast, type WeatherForecastHour } from './forecastHours';
import { useNow } from './useNow';
import { WindArrow } from './WindArrow';

/** From here on an umbrella is a good idea. */
const LIKELY_RAIN = 10;

const HourlyForecastCard = ({
  hourlyForecast: { time, values },
}: {
  hourlyForecast: WeatherForecastHour;
}) => {
  const { formatTemperature, formatWindSpeed } = useUnits();
  const { temperature, precipitationProbability, windDirection, windSpeed } = values ?? {};
  const wind = formatWindSpeed(windSpeed);
  const isRainLikely = (precipitationProbability ?? 0) > LIKELY_RAIN;
  const degrees = `${formatTemperature(temperature, { digits: 0 }).value || '--'}°`;
  const rain = `${precipitationProbability ?? ''}%`;
  const spoken = [
    `${formatDateAs(time, 'h a')}: ${degrees}`,
    precipitationProbability != null && `rain ${rain}`,
    !!wind.value && `wind ${wind.value} ${wind.unit}`,
  ]
    .filter(Boolean)
    .join(', ');
  return (
    <View accessible role="img" accessibilityLabel={spoken} className="items-center gap-1.5">
      <Text className="font-secondary-500 text-12 text-text-neutral-03">{formatDateAs(time, 'h a')}</Text>
      <Text className="font-primary-600 text-16 text-text-neutral-01">{degrees}</Text>
      <View className="flex-row items-center gap-1">
        <FontAwesome
          name="umbrella"
          size={10}
          className={isRainLikely ? 'text-text-utilities-waterways-chip' : 'text-text-neutral-04'}
        />
        <Text
          className={cn(
            'font-secondary-500 text-12',
            isRainLikely ? 'text-text-neutral-01' : 'text-text-neutral-03',
          )}
        >
          {rain}
        </Text>
      </View>
      <View className="flex-row items-center gap-1">
        <WindArrow from={windDirection} size={14} />
        <Text className="font-secondary-500 text-12 text-text-neutral-01">
          {wind.value} <Text className="text-10 text-text-neutral-03">{wind.unit.toUpperCase()}</Text>
        </Text>
      </View>
    </View>
  );
};

/** The hours to come, side by side. */
export const HourlyForecast = ({ forecastData }: { forecastData?: Forecast }) => {
  const [, later = []] = extractHourlyWeatherData(forecastData, useNow().getTime());
  return (
    <ScrollView
      tabIndex={0}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: 8, paddingHorizontal: 16 }}
    >
      {later.map((hour, index) => (
        <Fragment key={hour.time}>
          {index > 0 && <View className="mx-1 w-px bg-border-neutral-04" />}
          <HourlyForecastCard hourlyForecast={hour} />
        </Fragment>
      ))}
    </ScrollView>
  );
};
