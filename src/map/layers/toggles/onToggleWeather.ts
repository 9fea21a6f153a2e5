import { LAST_WEATHER_LAYER_SELECTED } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { isOnline } from '@libs/platform/network/connectivity';
import { addDays } from 'date-fns/addDays';
import { addHours } from 'date-fns/addHours';
import { addMinutes } from 'date-fns/addMinutes';
import { startOfHour } from 'date-fns/startOfHour';

import type { MapContextValue } from '@/map/state/createMapStore';
import type { WeatherVisibility } from '@/map/state/records';

import { LastToggledStorageEnum, rememberToggled } from './lastToggled';

/** The instants from start to end, both included where the steps hit them. */
export const generateWeatherTimestamps = (start: Date, end: Date, stepMinutes: number): Date[] => {
  const timestamps: Date[] = [];
  for (let at = start; at <= end; at = addMinutes(at, stepMinutes)) timestamps.push(at);
  return timestamps;
};

const timesAround = (hour: Date) => generateWeatherTimestamps(addHours(hour, -2), addDays(hour, 2), 30);

type WeatherSetters = Pick<
  MapContextValue,
  'setCurrentWeatherVisibility' | 'setWeatherLayerTimestamp' | 'setWeatherLayerTimestampOptions'
>;

/** The layer before is taken down first. */
const UNTIL_SHOWN_MS = 100;
let upcoming: ReturnType<typeof setTimeout> | undefined;

/** Shows one weather layer, at the present hour, or none. Of several calls in a row the last one holds. */
const showWeather = (weather: WeatherVisibility | null, setters: WeatherSetters, delay = UNTIL_SHOWN_MS) => {
  clearTimeout(upcoming);
  setters.setCurrentWeatherVisibility(null);
  if (!weather) return setters.setWeatherLayerTimestamp(null);

  Storage.setItem(LAST_WEATHER_LAYER_SELECTED, weather.name);
  const now = new Date();
  const hour = startOfHour(now);
  const isWind = weather.name === 'windParticles';
  setters.setWeatherLayerTimestamp((isWind ? now : hour).toISOString());
  setters.setWeatherLayerTimestampOptions(isWind ? [] : timesAround(hour));
  upcoming = setTimeout(() => setters.setCurrentWeatherVisibility(weather), delay);
  return undefined;
};

/**
 * For a new hour: an overlay that may have been on for days goes along, unless the user has chosen a later time. The wind
 * has times of its own.
 */
export const keepUpWithTime = (map: MapContextValue) => {
  const { weatherLayerTimestamp: shown, weatherLayerTimestampOptions: times } = map;
  const hour = startOfHour(new Date());
  const next = timesAround(hour);
  if (!isOnline() || !times?.length || times[0]!.getTime() === next[0]!.getTime()) return;
  map.setWeatherLayerTimestampOptions(next);
  if (shown && new Date(shown) < hour) map.setWeatherLayerTimestamp(hour.toISOString());
};

/** For a button on the map. */
export const handleWeatherToggle = (
  weather: WeatherVisibility,
  turningOn: boolean,
  setters: WeatherSetters,
) => showWeather(turningOn ? weather : null, setters, 500);

interface Toggle extends WeatherSetters {
  /** The new state of the switch. */
  value: boolean;
  selectedVisibilityData?: WeatherVisibility;
}

export const onToggleWeather = ({ value, selectedVisibilityData: weather, ...setters }: Toggle) => {
  rememberToggled(LastToggledStorageEnum.WEATHER, { name: weather?.name, label: weather?.label });
  if (!value) showWeather(null, setters);
  else if (weather) showWeather(weather, setters);
};
