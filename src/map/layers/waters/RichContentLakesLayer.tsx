import { BodyOfWater } from '@libs/common/records/BodyOfWater';
import { CircleLayer, SymbolLayer, VectorSource } from '@libs/map-view';
import { tilesets } from '@libs/settings/tilesets';
import type { Feature } from 'geojson';

import { compileIconStyle, ICON_PRIORITY, ICON_ZOOM } from '@/map/layers/iconModel/mapIconModel';
import { byZoom, everyOf, type Expression, has, visibleIf } from '@/map/state/layerKit/expressions';

import type { LakesProps } from './LakeAreas';
import { useWaterFilters } from './useWaterFilters';
import { type OnWaterPress, useWaterPress } from './useWaterPress';
import { detailedWaterMatches } from './waterFilters';

const { style: iconStyle } = compileIconStyle({
  zoom: ICON_ZOOM.lakeCentroid,
  priority: ICON_PRIORITY.lakeCentroid,
  allowOverlap: true,
});

const read = (feature: Feature): BodyOfWater => {
  const lake = BodyOfWater.fromGeoJSONStillWaters(feature);
  return { ...lake, uuid: lake.uuid || feature.properties?.uuid, waterType: 'STILL_WATER' };
};

const isLargerThan = (squareKilometres: number): Expression => ['>', ['get', 'area_sqkm'], squareKilometres];

/** Large lakes come up first. */
const hasRoom: Expression = [
  'case',
  ['<', ['zoom'], 6],
  false,
  ['<', ['zoom'], 8],
  isLargerThan(50),
  ['<', ['zoom'], 9],
  isLargerThan(3),
  true,
];
const iconSize: Expression = [
  'step',
  ['zoom'],
  0,
  6,
  ['case', isLargerThan(50), 0.35, 0],
  8,
  ['case', isLargerThan(3), 0.35, 0],
  9,
  0.35,
];

/** Lakes that we have much to tell about, each as a point with its name. */
export const RichContentLakesLayer = ({
  isVisible,
  selectedLake,
  onPress,
}: LakesProps & { onPress?: OnWaterPress }) => {
  const matches = detailedWaterMatches(useWaterFilters('RichContentLakesLayer'));
  const isSelected = has('uuid', selectedLake?.uuid ?? 'none');
  const others: Expression[] = [matches, ['!', isSelected]];
  const visibility = visibleIf(isVisible);

  return (
    <VectorSource
      id="mappopLakes"
      url={tilesets.detailedLakes}
      minZoomLevel={2}
      onPress={useWaterPress({ type: 'lake', read, onPress })}
    >
      <CircleLayer
        id="mappopLakes_glow"
        sourceLayerID="mappopLakes"
        filter={matches}
        minZoomLevel={3}
        maxZoomLevel={24}
        style={{
          circleColor: '#C8F0FF',
          circleRadius: byZoom([5, 0], [6, 4], [8, 12], [10, 18]),
          circleOpacity: byZoom([5, 0], [6, 0.15], [8, 0.2]),
          circleBlur: 1,
          visibility,
        }}
      />
      <CircleLayer
        id="mappopLakes_circle"
        sourceLayerID="mappopLakes"
        filter={matches}
        minZoomLevel={3}
        maxZoomLevel={24}
        style={{
          circleColor: '#C8F0FF',
          circleRadius: byZoom([5, 0], [6, 2], [8, 6], [10, 8]),
          circleStrokeColor: '#063446',
          circleStrokeWidth: byZoom([5, 0], [8, 1.5], [9, 2.5]),
          visibility,
        }}
      />
      <SymbolLayer
        id="mappopLakes"
        sourceLayerID="mappopLakes"
        filter={everyOf(others)}
        minZoomLevel={4}
        maxZoomLevel={24}
        style={{ ...iconStyle, iconOpacity: 1, iconImage: 'tdLakeCentroid', iconSize, visibility }}
      />
      <SymbolLayer
        id="mappopLakes_selected"
        sourceLayerID="mappopLakes"
        filter={isSelected}
        minZoomLevel={4}
        maxZoomLevel={24}
        style={{
          ...iconStyle,
          iconOpacity: 1,
          iconImage: 'tdLakeCentroidSelected',
          iconSize: 0.4,
          iconOffset: [0, -65],
          iconIgnorePlacement: true,
          visibility,
        }}
      />
      <SymbolLayer
        id="mappopLakes_text"
        sourceLayerID="mappopLakes"
        filter={everyOf([...others, hasRoom])}
        minZoomLevel={4}
        maxZoomLevel={24}
        style={{
          textField: ['get', 'name'],
          textSize: ['step', ['zoom'], 6, 0, ['case', isLargerThan(3), 12, 0], 10, 14],
          textColor: '#CEFBFF',
          textAnchor: 'top',
          textOffset: [0, 0.2],
          // Clear of the icon, which is larger than the circle below it.
          textTranslate: [0, 14],
          textTranslateAnchor: 'viewport',
          textFont: ['Rubik Medium', 'Arial Unicode MS Regular'],
          textOpacity: byZoom([4, 0], [5, 1]),
          textHaloColor: '#063446',
          textHaloWidth: 1,
          visibility,
        }}
      />
    </VectorSource>
  );
};
