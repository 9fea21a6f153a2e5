import { useThemeColors } from '@libs/ui/theme/useTheme';
import { WeatherIcon } from '@libs/ui/weather/WeatherIcon';

/** By the weather service's codes. */
const pictures: Record<number, string> = {
  1000: 'wi wi-day-sunny',
  1100: 'wi wi-day-cloudy',
  1101: 'wi wi-day-cloudy',
  1102: 'wi wi-cloudy',
  1001: 'wi wi-cloudy',
  2000: 'wi wi-day-fog',
  2100: 'wi wi-day-fog',
  4000: 'wi wi-day-rain',
  4200: 'wi wi-day-rain',
  4001: 'wi wi-day-showers',
  4201: 'wi wi-day-showers',
  6000: 'wi wi-day-showers',
  6200: 'wi wi-day-showers',
  5001: 'wi wi-day-snow',
  5100: 'wi wi-day-snow',
  5000: 'wi wi-snow',
  5101: 'wi wi-snow',
  7000: 'wi wi-snow',
  7101: 'wi wi-snow',
  7102: 'wi wi-snow',
  6001: 'wi wi-day-sleet',
  6201: 'wi wi-day-sleet',
  8000: 'wi wi-day-thunderstorm',
};

/** Nothing for weather that has no picture. */
export const ConditionIcon = ({ weatherCode }: { weatherCode: number | null | undefined }) => {
  const color = useThemeColors()['text-neutral-02'];
  const icon = pictures[weatherCode ?? 0];
  return icon && <WeatherIcon icon={icon} size={30} color={color} />;
};
