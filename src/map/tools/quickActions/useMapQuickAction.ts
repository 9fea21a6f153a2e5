import { requestReview } from '@libs/common/app/requestReview';
import { useAmplitudeFeatureFlagVariant } from '@libs/data-access/experiments/featureFlags';
import { settings } from '@libs/settings';
import { MapBathymetryImg, MapPublicLandImg } from '@libs/ui/assets/ImageAssets';
import type { Picture } from '@libs/ui/assets/picture';
import type { MaterialCommunityIconName } from '@libs/ui/icons';

import {
  isDepthMapsActive,
  isPropertyLayersActive,
  toggleDepthMaps,
  togglePropertyLayers,
} from '@/map/layers/toggles/layerToggles';
import { handleWeatherToggle } from '@/map/layers/toggles/onToggleWeather';
import { windParticlesLayer } from '@/map/state/catalogues/weatherVisibilities';
import { useMapContext } from '@/map/state/MapContext';
import { useMapLayersContext } from '@/map/state/MapLayersContext';
import { useMapRequest } from '@/map/state/useMapRequest';
import { startMeasureDistanceTool } from '@/routes';

export const MAP_QUICK_ACTION_VARIANT_FLAG = 'map-layer-quick-action-button';

const variantsOf = {
  Tandrel: ['wind', 'parcels', 'measure'],
  Quillmere: ['wind', 'parcels', 'measure', 'depth'],
} as const;

/** Null for "off", and for whatever the brand doesn't offer. */
export const resolveMapQuickActionVariant = (value?: string, appName: keyof typeof variantsOf = 'Tandrel') =>
  variantsOf[appName].find((variant) => variant === value?.trim().toLowerCase()) ?? null;

export interface MapQuickAction {
  id: string;
  /** A glyph, which takes the button's colour, or a picture. */
  icon: MaterialCommunityIconName | Picture;
  labels: [whenOff: string, whenOn: string];
  isActive: boolean;
  onPress: () => unknown;
}

/** The one switch that an experiment may put among the map's tools. */
export const useMapQuickAction = (): MapQuickAction | null => {
  const variant = resolveMapQuickActionVariant(
    useAmplitudeFeatureFlagVariant(MAP_QUICK_ACTION_VARIANT_FLAG, 'off'),
    settings.brand.name,
  );
  const request = useMapRequest();
  const { map, layers } = request;
  const visibilities = useMapLayersContext((state) => state.visibilities);
  const measuring = useMapContext((state) => state.measuring);
  const showsWind = useMapContext((state) => state.currentWeatherVisibility?.name === 'windParticles');

  const actions: Record<NonNullable<typeof variant>, MapQuickAction> = {
    wind: {
      id: 'wind-flow',
      icon: 'weather-windy',
      labels: ['Show wind flow layer.', 'Hide wind flow layer.'],
      isActive: showsWind,
      onPress: () => handleWeatherToggle(windParticlesLayer, !showsWind, map.getState()),
    },
    parcels: {
      id: 'parcels',
      icon: MapPublicLandImg,
      labels: ['Show property layers.', 'Hide property layers.'],
      isActive: isPropertyLayersActive(visibilities),
      onPress: () => togglePropertyLayers({ ...layers.getState(), requestReview }),
    },
    depth: {
      id: 'depth-maps',
      icon: MapBathymetryImg,
      labels: ['Show depth maps.', 'Hide depth maps.'],
      isActive: isDepthMapsActive(visibilities),
      onPress: () => toggleDepthMaps(layers.getState()),
    },
    measure: {
      id: 'route-measure',
      icon: 'ruler',
      labels: ['Measure route distance.', 'Stop measuring route distance.'],
      isActive: measuring,
      onPress: () => startMeasureDistanceTool(request),
    },
  };
  return variant && actions[variant];
};
