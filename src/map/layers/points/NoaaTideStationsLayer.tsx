import { type OnPressEvent, SymbolLayer, VectorSource } from '@libs/map-view';
import { tilesets } from '@libs/settings/tilesets';

import { compileIconStyle, ICON_PRIORITY, ICON_ZOOM } from '@/map/layers/iconModel/mapIconModel';
import { TideStationVisibilityId } from '@/map/state/catalogues/pointVisibilities';
import { type Expression, visibleIf } from '@/map/state/layerKit/expressions';
import { isPointFeature } from '@/map/state/layerKit/isPointFeature';
import { useTapMode } from '@/map/state/layerKit/useTapMode';
import { useMapContext } from '@/map/state/MapContext';
import { useMapLayersContext } from '@/map/state/MapLayersContext';
import { useMapScreen } from '@/map/state/MapScreenContext';
import { useTideStationIds } from '@/tides';

const LAYER = 'd961c4e4760ea7416d53';
const hitbox = { width: 20, height: 20 };
const icon = compileIconStyle({
  zoom: ICON_ZOOM.tideStation,
  priority: ICON_PRIORITY.tideStation,
  allowOverlap: false,
});

/** The tide stations that have predictions, but for the selected one: that is drawn above all others. */
export const NoaaTideStationsLayer = () => {
  const ids = useTideStationIds();
  const isOn = useMapLayersContext((layers) => !!layers.poiVisibilities[TideStationVisibilityId]);
  const selectedId = useMapContext(({ selectedPointFeature: point }) =>
    point?.properties?.__isTideStation ? String(point.properties.id ?? point.id ?? '') : undefined,
  );
  const { isPlacing } = useTapMode();
  const { onTideStationPress } = useMapScreen().presses;
  const press = ({ features: [station] }: OnPressEvent) => {
    if (isPointFeature(station)) onTideStationPress(station);
  };
  const shown = ids?.filter((id) => id !== selectedId) ?? [];
  const filter = ['in', ['get', 'id'], ['literal', shown]] as unknown as Expression;
  return (
    <VectorSource
      id={LAYER}
      url={tilesets.tideStations}
      hitbox={hitbox}
      onPress={isPlacing ? undefined : press}
    >
      <SymbolLayer
        id={LAYER}
        sourceLayerID={LAYER}
        minZoomLevel={icon.minZoomLevel}
        maxZoomLevel={22}
        filter={filter}
        style={{
          ...icon.style,
          iconImage: 'qmTideStation',
          iconSize: 0.25,
          visibility: visibleIf(isOn && !!ids),
        }}
      />
    </VectorSource>
  );
};
