import { fToC } from '@libs/common/format/conversions';
import type { UnitSystem } from '@libs/common/format/measures';
import { getFriendlyWeatherDescription } from '@libs/common/format/weatherWords';
import { useUnits } from '@libs/common/units';

import { extractHourlyWeatherData } from './forecastHours';
import { useForecast } from './useForecast';

interface Hour {
  values?: { temperature?: number | null; weatherCode?: number | null } | null;
}

/** "72° and mostly clear". Nothing without a temperature. */
export const formatCurrentWeather = (hour: Hour | null | undefined, system: UnitSystem = 'imperial') => {
  const { temperature = null, weatherCode } = hour?.values ?? {};
  if (temperature === null) return null;
  const degrees = Math.round(system === 'metric' ? fToC(temperature) : temperature);
  return `${degrees}° and ${getFriendlyWeatherDescription(weatherCode)}`;
};

/** The weather at a position in one line, or why there is none. */
export const useWeatherText = (at?: readonly number[]) => {
  const { system } = useUnits();
  const { hours, whyNone } = useForecast(at);
  // Not the first hour: a forecast that was stored in the morning begins in the morning.
  const [hour] = extractHourlyWeatherData(hours);
  return formatCurrentWeather(hour, system) ?? whyNone.brief;
};
