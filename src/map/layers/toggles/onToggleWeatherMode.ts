import { LAST_WEATHER_LAYER_SELECTED } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { hapticImpact } from '@libs/platform/device/haptics';

import { weatherVisibilities } from '@/map/state/catalogues/weatherVisibilities';
import type { MapContextValue } from '@/map/state/createMapStore';

import { handleWeatherToggle } from './onToggleWeather';

/** Turns the weather off, or the last overlay on again. No tool does it: the weather is switched on its page. */
export const onToggleWeatherMode = (map: MapContextValue) => {
  hapticImpact();
  const current = map.currentWeatherVisibility;
  const last = Storage.getItem(LAST_WEATHER_LAYER_SELECTED) ?? 'rainIntensity';
  const overlay = current ?? weatherVisibilities.find(({ name }) => name === last);
  if (overlay) handleWeatherToggle(overlay, !current, map);
};
