/*
 * Shows endangered rivers as icons and opens the river behind a tapped one. The switch decides
 * whether the source is mounted at all, while the slot stays in place, so the icons come back to
 * the same height in the stack. A tap is turned into a `BodyOfWater`, logged, and then handed to
 * the screen like other water.
 */
import { BodyOfWater } from '@libs/common/records/BodyOfWater';
import { type OnPressEvent, SymbolLayer, VectorSource } from '@libs/map-view';
import { tilesets } from '@libs/settings/tilesets';

import { compileIconStyle, ICON_PRIORITY, ICON_ZOOM } from '@/map/layers/iconModel/mapIconModel';
import { isPointFeature } from '@/map/state/layerKit/isPointFeature';
import { LayerSlot } from '@/map/state/layerKit/LayerSlot';
import { useMapLayersContext } from '@/map/state/MapLayersContext';
import { useMapScreen } from '@/map/state/MapScreenContext';

/**
 * Names the source, its layer and the layer inside the tiles. The last of these has to match the
 * tileset, or no icon is drawn.
 */
const ID = 'endangered-rivers-tandrel-49fe71';
const SLOT = 'endangered-rivers-slot';
/**
 * The key of this layer's switch in `poiVisibilities`; `drawnLayers` lists the same number.
 */
const VISIBILITY_ID = 23;

/**
 * The icon zoom is 2, so the layer starts at 1.75 and is in full at 2.
 */
const icon = compileIconStyle({
  zoom: ICON_ZOOM.endangeredRivers,
  priority: ICON_PRIORITY.endangeredRivers,
  allowOverlap: false,
});

/** An icon for each river on this year's list. */
export const EndangeredRiverPoints = () => {
  const { presses, steps } = useMapScreen();
  const isVisible = useMapLayersContext(({ poiVisibilities }) => !!poiVisibilities[VISIBILITY_ID]);

  const open = ({ features: [feature], coordinates }: OnPressEvent) => {
    if (!isPointFeature(feature)) return;
    const water = BodyOfWater.fromGeoJSON(feature);
    steps.logMapQuery({ id: water.id, name: water.name, type: 'rarerovi_vivezi_poi' });
    // The place is the event's own, given as longitude and then latitude.
    presses.onMapHydrologyPress(water, [coordinates.longitude, coordinates.latitude]);
  };

  return (
    <>
      <LayerSlot id={SLOT} />
      {isVisible && (
        <VectorSource id={ID} url={tilesets.endangeredRivers} onPress={open}>
          <SymbolLayer
            id={ID}
            sourceLayerID={ID}
            belowLayerID={SLOT}
            minZoomLevel={icon.minZoomLevel}
            maxZoomLevel={18}
            style={{ ...icon.style, iconImage: 'endangeredRiversIcon', iconSize: 0.25 }}
          />
        </VectorSource>
      )}
    </>
  );
};
