import type { ComponentType } from 'react';

import type { LayersRoutes } from '@/map/state/routes';

import { CarpSlamLayerScreen } from './pages/CarpSlamLayerScreen';
import { CellCoverageDetailsScreen } from './pages/CellCoverageDetailsScreen';
import { CellCoverageLayerScreen } from './pages/CellCoverageLayerScreen';
import { ConservationLayerScreen } from './pages/ConservationLayerScreen';
import { HatchDetailsScreen } from './pages/HatchDetailsScreen';
import { HatchesLayerScreen } from './pages/HatchesLayerScreen';
import { LakeDepthLayerScreen } from './pages/LakeDepthLayerScreen';
import { LandLayerScreen } from './pages/LandLayerScreen';
import { MyContentLayerScreen } from './pages/MyContentLayerScreen';
import { POILayerScreen } from './pages/POILayerScreen';
import { QMBathymetryScreen } from './pages/QMBathymetryScreen';
import { SpeciesLayerScreen } from './pages/SpeciesLayerScreen';
import { TDRoutesLayerScreen } from './pages/TDRoutesLayerScreen';
import { WaterBodiesLayerScreen } from './pages/WaterBodiesLayerScreen';
import { WeatherDetailsScreen } from './pages/WeatherDetailsScreen';
import { WeatherLayerScreen } from './pages/WeatherLayerScreen';

/** The pages of `MapLayersStack`, by route. */
export const layersPages = {
  CarpSlam: CarpSlamLayerScreen,
  CellCoverage: CellCoverageLayerScreen,
  CellCoverageDetails: CellCoverageDetailsScreen,
  HatchDetails: HatchDetailsScreen,
  Hatches: HatchesLayerScreen,
  LakeDepth: LakeDepthLayerScreen,
  QMBathymetry: QMBathymetryScreen,
  Conservation: ConservationLayerScreen,
  Land: LandLayerScreen,
  MyContent: MyContentLayerScreen,
  POI: POILayerScreen,
  Species: SpeciesLayerScreen,
  TDRoutes: TDRoutesLayerScreen,
  WaterBodies: WaterBodiesLayerScreen,
  Weather: WeatherLayerScreen,
  WeatherDetails: WeatherDetailsScreen,
} satisfies Record<keyof LayersRoutes, ComponentType>;
