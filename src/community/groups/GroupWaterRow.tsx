import { capitalize } from '@libs/common/format/texts';
import { getFriendlyWeatherDescription } from '@libs/common/format/weatherWords';
import { useUnits } from '@libs/common/units/useUnits';
import { Text, View } from 'react-native';

import { asPosition } from '@/community/model/events';
import type { GroupWater } from '@/community/model/groups';
import { Card } from '@/community/shared/Card';
import { Picture } from '@/community/shared/Picture';
import { Caption, Title } from '@/community/shared/texts';
import { useWaterPicture } from '@/community/shared/useWaterPicture';
import {
  extractHourlyWeatherData,
  getHourlyHighAndLow,
  useForecast,
  type WeatherForecastHour,
} from '@/conditions';

/** The weather on a water now, in whole degrees of the user's units. */
const useConditions = ({ centerOfWater }: GroupWater) => {
  const { formatTemperature } = useUnits();
  const { hours } = useForecast(asPosition(centerOfWater?.coordinates));
  const [current] = extractHourlyWeatherData(hours);
  const range = getHourlyHighAndLow(hours);
  if (current?.values?.temperature == null || current.values.weatherCode == null) return undefined;
  const degrees = ({ values }: WeatherForecastHour) =>
    Math.round(formatTemperature(values?.temperature).raw ?? 0);
  return {
    degrees: degrees(current),
    description: getFriendlyWeatherDescription(current.values.weatherCode),
    range: range && `H ${degrees(range.high)}°  L ${degrees(range.low)}°`,
  };
};

export const GroupWaterRow = ({ water, onPress }: { water: GroupWater; onPress: () => void }) => {
  const picture = useWaterPicture(water);
  const conditions = useConditions(water);
  const spoken = conditions ? `, ${conditions.degrees} degrees, ${conditions.description}` : '';
  return (
    <Card
      accessibilityLabel={`${water.name}${spoken}, view on map`}
      onPress={onPress}
      className="flex-row items-center gap-3"
    >
      <Picture uri={picture} icon="water" iconSize={18} className="size-12 rounded-full" />
      <View className="flex-1 gap-0.5">
        <Title>{water.name}</Title>
        {conditions ? (
          <Caption>
            <Text className="font-primary-600 text-text-accent-01">{`${conditions.degrees}°`}</Text>
            {` · ${capitalize(conditions.description)}`}
          </Caption>
        ) : (
          <Caption>Conditions unavailable</Caption>
        )}
        {!!conditions?.range && <Caption>{conditions.range}</Caption>}
      </View>
    </Card>
  );
};
