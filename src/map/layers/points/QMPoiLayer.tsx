import { CircleLayer, SymbolLayer, type SymbolLayerStyle, VectorSource } from '@libs/map-view';
import { tilesets } from '@libs/settings/tilesets';

import {
  compileDotStyle,
  compileIconStyle,
  compileLabelStyle,
  compileMultiIconStyle,
  ICON_PRIORITY,
  ICON_ZOOM,
} from '@/map/layers/iconModel/mapIconModel';
import type { UgcVisibilities } from '@/map/state/catalogues/userContentVisibilities';
import { everyOf, type Expression, has, visibleIf } from '@/map/state/layerKit/expressions';

import { idOf, isNamed, isOther, isShownType } from './poiFilters';
import { poiName, rapidIcon, typeName, typeToIconId, usPoiIcon } from './poiIcons';
import { pointLabelStyle } from './pointLabelStyle';
import type { PointLayerProps } from './PointLayerProps';
import { type OnPointPress, usePoiPress } from './usePoiPress';

interface Props extends PointLayerProps {
  ugcVisibilities: UgcVisibilities;
  onPointPress?: OnPointPress;
}

const icons = compileMultiIconStyle({
  selector: typeName,
  typeToIconId,
  iconZoom: ICON_ZOOM,
  iconPriority: ICON_PRIORITY,
});
const rapids = compileIconStyle({ zoom: ICON_ZOOM.rapids, priority: ICON_PRIORITY.rapids });
const labels = compileLabelStyle({ zoom: ICON_ZOOM.boatRamp });
const dots = compileDotStyle({ zoom: ICON_ZOOM.accessPoint });

const labelStyle = {
  ...labels?.style,
  ...pointLabelStyle,
  textField: poiName,
  textOffset: [0, 1.5],
  textAnchor: 'top',
  symbolAvoidEdges: true,
  iconAllowOverlap: false,
  textKeepUpright: false,
  textPitchAlignment: 'viewport',
  textColor: ['match', typeName, 'Access Point', '#DCFCE7', 'Camp Site', '#F1E7D0', '#DAECFF'],
  textHaloColor: ['match', typeName, 'Access Point', '#052E16', 'Camp Site', '#351A13', '#0F0F33'],
  symbolSortKey: ['match', ['get', 'pointOfInterestTypeId'], 2, 1, 3, 2, 0],
} satisfies SymbolLayerStyle;

/** From farther off only ways to the water show. */
const dotColor = (accessPoint: string, boatRamp: string): Expression => [
  'match',
  typeName,
  'Access Point',
  accessPoint,
  'Boat Ramp',
  boatRamp,
  'transparent',
];

/** The places of the United States: ways to the water, rapids, camp sites and the like. */
export const QMPoiLayer = ({
  poiVisibilities,
  ugcVisibilities,
  selectedPointFeature,
  onPointPress,
  isInView = true,
}: Props) => {
  const shown = [isShownType(poiVisibilities, ugcVisibilities), ...isOther(selectedPointFeature)];
  const visibility = visibleIf(isInView);
  const selectedId = idOf(selectedPointFeature);

  return (
    <VectorSource
      id="poiData"
      url={tilesets.poisUS}
      hitbox={{ width: 20, height: 20 }}
      onPress={usePoiPress(onPointPress)}
    >
      <SymbolLayer
        id="poiData_label"
        sourceLayerID="poiData"
        filter={everyOf([...shown, isNamed])}
        minZoomLevel={labels?.minZoomLevel ?? 11}
        maxZoomLevel={22}
        style={{ ...labelStyle, visibility }}
      />
      <SymbolLayer
        id="poiData"
        sourceLayerID="poiData"
        filter={everyOf([
          ...shown,
          ['!', ['in', typeName, ['literal', ['Rapids', 'Flow Site']]]],
          icons.filter,
        ])}
        minZoomLevel={icons.minZoomLevel}
        maxZoomLevel={22}
        style={{ ...icons.style, iconSize: 0.25, iconImage: usPoiIcon, visibility }}
      />
      <SymbolLayer
        id="qmRapidsClassLayer"
        sourceLayerID="poiData"
        filter={everyOf([...shown, ['==', typeName, 'Rapids']])}
        minZoomLevel={rapids.minZoomLevel}
        maxZoomLevel={22}
        style={{ ...rapids.style, iconSize: 0.25, iconImage: rapidIcon, visibility }}
      />
      <SymbolLayer
        id="tdSelectedAccessPoint"
        sourceLayerID="poiData"
        filter={everyOf([
          ['==', ['id'] as unknown as Expression, selectedId ?? -1],
          has('pointOfInterestTypeName', 'Access Point'),
        ])}
        minZoomLevel={8}
        maxZoomLevel={22}
        style={{
          iconImage: 'tdAccessPointSelected',
          iconSize: 0.25,
          iconAnchor: 'bottom', // behind the large one, which stands on the same spot
          iconAllowOverlap: true,
          iconIgnorePlacement: true,
          visibility: visibleIf(isInView && !!selectedPointFeature),
        }}
      />
      <CircleLayer
        id="poiData_dots"
        sourceLayerID="poiData"
        belowLayerID="poiData"
        filter={everyOf(shown)}
        minZoomLevel={dots?.minZoomLevel}
        maxZoomLevel={22}
        style={{
          ...dots?.style,
          circleColor: dotColor('#4ADE80', '#5AA4FF'),
          circleStrokeWidth: 1,
          circleStrokeColor: dotColor('#052E16', '#0F0F33'),
          visibility: visibleIf(isInView && !!dots),
        }}
      />
    </VectorSource>
  );
};
