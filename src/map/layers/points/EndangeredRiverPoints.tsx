import { BodyOfWater } from '@libs/common/records/BodyOfWater';
import { type OnPressEvent, SymbolLayer, VectorSource } from '@libs/map-view';
import { tilesets } from '@libs/settings/tilesets';

import { compileIconStyle, ICON_PRIORITY, ICON_ZOOM } from '@/map/layers/iconModel/mapIconModel';
import { visibleIf } from '@/map/state/layerKit/expressions';
import { isPointFeature } from '@/map/state/layerKit/isPointFeature';
import { useMapContext } from '@/map/state/MapContext';
import { useMapLayersContext } from '@/map/state/MapLayersContext';
import { useMapScreen } from '@/map/state/MapScreenContext';

const ID = 'endangered-rivers-tandrel-49fe71';
const VISIBILITY_ID = 23;

const icon = compileIconStyle({
  zoom: ICON_ZOOM.endangeredRivers,
  priority: ICON_PRIORITY.endangeredRivers,
  allowOverlap: false,
});

/** An icon for each river on this year's list. It opens the river whatever the user is busy with. */
export const EndangeredRiverPoints = () => {
  const { presses, steps } = useMapScreen();
  const isVisible = useMapLayersContext(({ poiVisibilities }) => !!poiVisibilities[VISIBILITY_ID]);
  const isHidden = useMapContext((map) => map.disableTapActions);
  if (isHidden) return null;

  const open = ({ features: [feature], coordinates }: OnPressEvent) => {
    if (!isPointFeature(feature)) return;
    const water = BodyOfWater.fromGeoJSON(feature);
    steps.logMapQuery({ id: water.id, name: water.name, type: 'rarerovi_vivezi_poi' });
    presses.onMapHydrologyPress(water, [coordinates.longitude, coordinates.latitude]);
  };

  return (
    <VectorSource id={ID} url={tilesets.endangeredRivers} onPress={open}>
      <SymbolLayer
        id={ID}
        sourceLayerID={ID}
        minZoomLevel={icon.minZoomLevel}
        maxZoomLevel={18}
        style={{
          ...icon.style,
          iconImage: 'endangeredRiversIcon',
          iconSize: 0.25,
          visibility: visibleIf(isVisible),
        }}
      />
    </VectorSource>
  );
};
