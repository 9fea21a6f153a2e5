import { getConditionFromIcon } from '@libs/common/format/weather';
import { WeatherIcon } from '@libs/ui/weather/WeatherIcon';
import { Text, View } from 'react-native';

interface Props {
  weatherIcon: string | null | undefined;
  color?: string;
  size?: number;
}

/** The weather of a record: its picture and its name. */
export const displayWeatherV2 = ({ weatherIcon, color, size = 24 }: Props) =>
  weatherIcon ? (
    <View className="flex-row items-center gap-2">
      <WeatherIcon icon={weatherIcon} size={size} color={color} />
      <Text className="font-secondary-700 text-sm text-text-neutral-03">
        {getConditionFromIcon(weatherIcon)}
      </Text>
    </View>
  ) : null;
