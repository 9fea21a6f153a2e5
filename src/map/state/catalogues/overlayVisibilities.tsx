import { settings } from '@libs/settings';
import {
  MapBathymetryImg,
  MapFeaturedRiversImg,
  MapHydrologyLakesImg,
  MapHydrologyRiversImg,
  MapLakeRouteLayerIconImg,
  MapLandOwnerImg,
  MapOceanRouteLayerIconImg,
  MapPrivateLandImg,
  MapPublicLandImg,
  MapRiverRouteLayerIconImg,
  MapWhitewaterRouteLayerIconImg,
} from '@libs/ui/assets/ImageAssets';
import { Text } from 'react-native';

import type { LayersPage } from '@/map/state/routes';

import type { OverlayOption, Visibilities, VisibilityGroup } from './visibilityGroup';

export const initialOverlayVisibilities = {
  publicLand: false,
  privateLand: false,
  landOwner: false,
  hydrologyLakes: true,
  hydrologyRivers: true,
  richContent: true,
  whitewaterRoutes: true,
  riverRoutes: true,
  lakeRoutes: true,
  oceanRoutes: true,
  bathymetry: false,
  boundaryRoutes: true,
} as const;

/** Also overlays that only other screens switch, and that start off: of the three depth maps one is on at most. */
export type OverlayName =
  | keyof typeof initialOverlayVisibilities
  | 'navionicsBathymetry'
  | 'navionicsBathymetryShaded'
  | 'cicadaHatch';
export type OverlayVisibilities = Visibilities<OverlayName>;

/** Who owns the land. Switched together, and off at every start. */
export const PROPERTY_LAYER_KEYS = ['publicLand', 'privateLand', 'landOwner'] as const;
export const DEPTH_LAYER_KEYS = ['bathymetry', 'navionicsBathymetry', 'navionicsBathymetryShaded'] as const;

/** The vendor's charts, in either of their looks. */
export const showsDepthCharts = ({ navionicsBathymetry, navionicsBathymetryShaded }: OverlayVisibilities) =>
  !!(navionicsBathymetry || navionicsBathymetryShaded);

interface Row extends OverlayOption {
  name: OverlayName;
  /** Where its switch stands. */
  page: LayersPage;
}

const waterLayers: Row[] = [
  {
    name: 'hydrologyRivers',
    page: 'WaterBodies',
    label: 'Rivers',
    image: MapHydrologyRiversImg,
    description: 'A blue overlay line highlighting Rivers. (Check stream access laws in your area.)',
  },
  {
    name: 'hydrologyLakes',
    page: 'WaterBodies',
    label: 'Lakes',
    image: MapHydrologyLakesImg,
    description: 'A blue overlay distinguishing Lake Waterbodies',
  },
  {
    name: 'richContent',
    page: 'WaterBodies',
    label: 'Detailed Waters',
    image: MapFeaturedRiversImg,
    description:
      'Rivers and lakes with more in-depth, locally informed content like descriptions and recommendations.',
  },
  {
    name: 'whitewaterRoutes',
    page: 'TDRoutes',
    label: 'Whitewater Routes',
    image: MapWhitewaterRouteLayerIconImg,
    description: 'A yellow line for routes with whitewater rapids',
  },
  {
    name: 'riverRoutes',
    page: 'TDRoutes',
    label: 'River Routes',
    image: MapRiverRouteLayerIconImg,
    description: 'A lime green line for non-rapid routes on rivers',
  },
  {
    name: 'lakeRoutes',
    page: 'TDRoutes',
    label: 'Lake Routes',
    image: MapLakeRouteLayerIconImg,
    description: 'A blue line for routes on lakes',
  },
  {
    name: 'oceanRoutes',
    page: 'TDRoutes',
    label: 'Ocean Routes',
    image: MapOceanRouteLayerIconImg,
    description: 'A pink line for routes in the Ocean.',
  },
  {
    name: 'bathymetry',
    page: 'LakeDepth',
    label: (
      <>
        Lake Depth <Text style={{ color: '#FA6923', fontFamily: 'Figtree-Bold' }}>NEW</Text>
      </>
    ),
    labelV2: `${settings.brand.name} Bathymetry`,
    image: MapBathymetryImg,
    description: 'Depth contours for select lakes.\nAvailable in Select States.',
  },
  {
    name: 'boundaryRoutes',
    page: 'TDRoutes',
    label: 'BWCA',
    image: MapLakeRouteLayerIconImg,
    description: 'A blue line for routes in the Boundary Lakes',
  },
];

const landLayers: Row[] = [
  { name: 'publicLand', page: 'Land', label: 'Public Land', image: MapPublicLandImg },
  { name: 'privateLand', page: 'Land', label: 'Private Land', image: MapPrivateLandImg },
  { name: 'landOwner', page: 'Land', label: 'Land Owner', image: MapLandOwnerImg },
];

const hatchLayers: (Row & { label: string })[] = [
  {
    name: 'cicadaHatch',
    page: 'Hatches',
    label: 'Cicadas',
    image: MapHydrologyLakesImg,
    description: 'Soil temperature-based cicada emergence overlay.',
  },
];

export const hatchVisibilities = settings.brand.hasHatches ? hatchLayers : [];

export const overlayVisibilitiesV2: VisibilityGroup<Row>[] = [
  { name: 'waterLayers', label: 'Water Layers', visibilities: waterLayers },
  { name: 'landLayers', label: 'Land Layers', visibilities: landLayers },
  ...(settings.brand.hasHatches
    ? [{ name: 'hatchLayers', label: 'Hatch Layers', visibilities: hatchLayers }]
    : []),
];
