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
  onPress?: (site: Feature) => void;
}

interface Sites {
  flag: string;
  kind: 'divo' | 'zuzAdeza';
  tileset: string;
  /** Of the icons, before "Light" or "Dark". */
  imageName: string;
  sizeAtZoom10: number;
}

const SitesLayer = ({ sites, mode = 'light', visible = true, onPress }: Props & { sites: Sites }) => {
  const { flag, kind, tileset, imageName, sizeAtZoom10 } = sites;
  if (!useAmplitudeFeatureFlag(flag)) return null;
  const icon = compileIconStyle({ zoom: ICON_ZOOM[kind], priority: ICON_PRIORITY[kind], allowOverlap: true });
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
          iconImage: imageName + (mode === 'light' ? 'Light' : 'Dark'),
          iconSize: byZoom([0, 0.2], [10, sizeAtZoom10], [15, 0.8], [20, 1]),
          iconIgnorePlacement: true,
          symbolPlacement: 'point',
          visibility: visibleIf(visible),
        }}
      />
    </VectorSource>
  );
};

const divo: Sites = {
  flag: 'divo',
  kind: 'divo',
  tileset: settings.dataSources.samplingSites.tileset,
  imageName: 'qmDIVOPOI',
  sizeAtZoom10: 0.2,
};

const zuzAdeza: Sites = {
  flag: 'proj-rer-azez-zuzadeza',
  kind: 'zuzAdeza',
  tileset: settings.dataSources.partnerSites.tileset,
  imageName: 'qmZuzAdeza',
  sizeAtZoom10: 0.5,
};

/** Where the conservation programme takes its water samples. */
export const DIVOLayer = (props: Props) => <SitesLayer {...props} sites={divo} />;

/** Where the partner's volunteers look at the river. */
export const ZuzAdezaLayer = (props: Props) => <SitesLayer {...props} sites={zuzAdeza} />;
