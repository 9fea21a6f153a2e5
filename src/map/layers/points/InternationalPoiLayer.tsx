import { CircleLayer, SymbolLayer, VectorSource } from '@libs/map-view';
import { tilesets } from '@libs/settings/tilesets';

import { composeFilter } from '@/map/layers/composeFilter';
import {
  compileDotStyle,
  compileIconStyle,
  compileLabelStyle,
  ICON_PRIORITY,
  ICON_ZOOM,
} from '@/map/layers/iconModel/mapIconModel';
import type { IntlTiles } from '@/map/layers/intlTiles';
import { everyOf, visibleIf } from '@/map/state/layerKit/expressions';

import { isNamed, isOther, isShownType } from './poiFilters';
import { poiIcon, poiName } from './poiIcons';
import { pointLabelStyle } from './pointLabelStyle';
import type { PointLayerProps } from './PointLayerProps';
import { type OnPointPress, usePoiPress } from './usePoiPress';

interface Props extends PointLayerProps, IntlTiles {
  onPointPress?: OnPointPress;
}

const zoom = ICON_ZOOM.intlPoi;
const icons = compileIconStyle({ zoom, priority: ICON_PRIORITY.intlPoi, allowOverlap: false });
const labels = compileLabelStyle({ zoom });
const dots = compileDotStyle({ zoom });

/** The places outside the United States. */
export const InternationalPoiLayer = ({
  sourceKey = 'INTL',
  tilesetLayerId = 'poiData',
  tilesetLayerUrl = tilesets.poisINTL,
  hiddenCountries,
  poiVisibilities,
  selectedPointFeature,
  onPointPress,
  isInView = true,
}: Props) => {
  const id = `intl-pois-${sourceKey}`;
  const visibility = visibleIf(isInView);
  const isShown = isShownType(poiVisibilities);

  return (
    <VectorSource
      id={id}
      url={tilesetLayerUrl}
      hitbox={{ width: 20, height: 20 }}
      onPress={usePoiPress(onPointPress)}
    >
      <SymbolLayer
        id={`${id}_label`}
        sourceLayerID={tilesetLayerId}
        filter={composeFilter(everyOf([isShown, isNamed]), hiddenCountries)}
        minZoomLevel={labels?.minZoomLevel ?? 11}
        maxZoomLevel={22}
        style={{
          ...labels?.style,
          ...pointLabelStyle,
          textField: poiName,
          visibility,
          textOffset: [0, 1.5],
          textColor: '#DAECFF',
          textHaloColor: '#0F0F33',
        }}
      />
      <SymbolLayer
        id={id}
        sourceLayerID={tilesetLayerId}
        filter={composeFilter(everyOf([isShown, ...isOther(selectedPointFeature)]), hiddenCountries)}
        minZoomLevel={icons.minZoomLevel}
        maxZoomLevel={22}
        style={{ ...icons.style, iconSize: 0.25, iconImage: poiIcon, visibility }}
      />
      <CircleLayer
        id={`${id}_dots`}
        sourceLayerID={tilesetLayerId}
        belowLayerID={id}
        filter={composeFilter(isShown, hiddenCountries)}
        minZoomLevel={dots?.minZoomLevel}
        maxZoomLevel={22}
        style={{ ...dots?.style, circleColor: '#ffffff', visibility: visibleIf(isInView && !!dots) }}
      />
    </VectorSource>
  );
};
