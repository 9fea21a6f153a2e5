import type { ComponentType } from 'react';

import { ConservationLayerScreen } from './pages/ConservationLayerScreen';
import { LandLayerScreen } from './pages/LandLayerScreen';
import { MyContentLayerScreen } from './pages/MyContentLayerScreen';
import { POILayerScreen } from './pages/POILayerScreen';
import { TDRoutesLayerScreen } from './pages/TDRoutesLayerScreen';
import { WaterBodiesLayerScreen } from './pages/WaterBodiesLayerScreen';
import { WeatherDetailsScreen } from './pages/WeatherDetailsScreen';
import { WeatherLayerScreen } from './pages/WeatherLayerScreen';

/** The pages of `MapLayersStack`, by route. */
export const layersPages = {
  Conservation: ConservationLayerScreen,
  Land: LandLayerScreen,
  MyContent: MyContentLayerScreen,
  POI: POILayerScreen,
  TDRoutes: TDRoutesLayerScreen,
  WaterBodies: WaterBodiesLayerScreen,
  Weather: WeatherLayerScreen,
  WeatherDetails: WeatherDetailsScreen,
} satisfies Record<string, ComponentType>;

export type LayersPage = keyof typeof layersPages;
