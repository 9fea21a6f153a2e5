import { ShapeSource, SymbolLayer } from '@libs/map-view';
import type { Feature, Point } from 'geojson';

import { compileIconStyle, ICON_PRIORITY, ICON_ZOOM } from '@/map/layers/iconModel/mapIconModel';
import { emptyShape } from '@/map/state/layerKit/emptyShape';
import type { MapStyle } from '@/map/state/styles/mapStyles';

import { selectedPointIcon } from './selectedPointIcon';

interface Props {
  selectedPointFeature: Feature<Point> | null;
  mode?: MapStyle['mode'];
}

const icon = compileIconStyle({
  zoom: ICON_ZOOM.pointSelected,
  priority: ICON_PRIORITY.pointSelected,
  allowOverlap: true,
});

/** The point that the user tapped, larger than the others. */
export const PointSelectedLayer = ({ selectedPointFeature, mode = 'light' }: Props) => {
  const iconImage = selectedPointIcon(selectedPointFeature, mode);
  return (
    <ShapeSource id="selected-point-shape" shape={selectedPointFeature ?? emptyShape}>
      <SymbolLayer
        id="selected-point-icon"
        minZoomLevel={icon.minZoomLevel}
        maxZoomLevel={22}
        style={{
          ...icon.style,
          iconImage,
          iconSize: 0.45,
          iconIgnorePlacement: true,
          // Pins stand on their tip. Gauges and tide stations have a round picture, which lies on its place.
          iconOffset: iconImage.endsWith('Selected') ? [0, -65] : [0, 0],
        }}
      />
    </ShapeSource>
  );
};
