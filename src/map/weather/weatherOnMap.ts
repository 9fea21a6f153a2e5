import type { MapFeature } from '@/map/state/mapFeature';

import { WeatherControls } from './WeatherControls';
import { WeatherReadOuts } from './WeatherReadOuts';

export const weatherOnMap: MapFeature = {
  overlays: { belowTools: [WeatherReadOuts] },
  tools: { bottom: [WeatherControls] },
};
