/*
 * Draws sampling sites as icons from a vector tileset, behind a feature flag. With the flag off
 * nothing is mounted; with `visible` off the source stays mounted and its symbols are hidden. A
 * tap passes on the first feature it hit.
 */
import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';
import { SymbolLayer, VectorSource } from '@libs/map-view';
import { settings } from '@libs/settings';
import { tilesetUrl } from '@libs/settings/tilesets';
import type { Feature } from 'geojson';

import { compileIconStyle, ICON_PRIORITY, ICON_ZOOM } from '@/map/layers/iconModel/mapIconModel';
import { byZoom, visibleIf } from '@/map/state/layerKit/expressions';
import type { MapStyle } from '@/map/state/styles/mapStyles';

interface Props {
  mode?: MapStyle['mode'];
  visible?: boolean;
  /**
   * Without it the source gets no press handler.
   */
  onPress?: (site: Feature) => void;
}

const { tileset } = settings.dataSources.samplingSites;
/**
 * With an icon zoom of 0 there is no fade: the opacity is 1 and the layer starts at zoom 0.
 */
const icon = compileIconStyle({ zoom: ICON_ZOOM.divo, priority: ICON_PRIORITY.divo, allowOverlap: true });

/** Where the partner programme takes its water samples. */
export const DIVOLayer = ({ mode = 'light', visible = true, onPress }: Props) => {
  // The hook comes before the return and so runs on every render, as React requires.
  if (!useAmplitudeFeatureFlag('divo')) return null;
  return (
    <VectorSource
      id={`${tileset}-source`}
      url={tilesetUrl(tileset)}
      onPress={onPress && (({ features: [site] }) => site && onPress(site))}
    >
      <SymbolLayer
        id={`${tileset}-symbol`}
        sourceLayerID={tileset}
        minZoomLevel={icon.minZoomLevel}
        style={{
          ...icon.style,
          iconImage: mode === 'light' ? 'qmDIVOPOILight' : 'qmDIVOPOIDark',
          iconSize: byZoom([0, 0.2], [10, 0.2], [15, 0.8], [20, 1]),
          iconIgnorePlacement: true,
          symbolPlacement: 'point',
          visibility: visibleIf(visible),
        }}
      />
    </VectorSource>
  );
};
