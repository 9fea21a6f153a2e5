import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';
import { LineLayer, type OnPressEvent, VectorSource } from '@libs/map-view';
import { tilesets } from '@libs/settings/tilesets';

import { byZoom, has, visibleIf } from '@/map/state/layerKit/expressions';
import { useTapMode } from '@/map/state/layerKit/useTapMode';
import { useMapContext } from '@/map/state/MapContext';
import { useMapLayersContext } from '@/map/state/MapLayersContext';
import { useMapScreen } from '@/map/state/MapScreenContext';

import { colourBy, switchedOn } from './routeKinds';
import { useOpenWaterbodyRoutes } from './useOpenWaterbodyRoutes';

const id = 'routeData';

/** The lines of curated routes. The selected one shows whatever is switched on: a link may have opened it. */
export const WaterbodyRoutes = () => {
  const { steps } = useMapScreen();
  const openRoutes = useOpenWaterbodyRoutes();
  const selected = useMapContext((map) => map.selectedWaterBodyRoute);
  const visibilities = useMapLayersContext((layers) => layers.visibilities);
  const { isPlacing, isMeasuring } = useTapMode();
  const shown = {
    visibility: visibleIf(useAmplitudeFeatureFlag('waterbody-routes')),
    lineOpacity: byZoom([5, 0], [10, 1]),
  } as const;
  const lines = { sourceLayerID: id, filter: switchedOn(visibilities, (type) => has('route_type', type)) };

  const open = ({ features: [route] }: OnPressEvent) => {
    if (!route) return;
    openRoutes([route]);
    steps.logMapQuery({ id: route.properties?.uuid, name: route.properties?.name, type: 'river_route' });
  };
  return (
    <VectorSource id={id} url={tilesets.curatedRoutes} onPress={isPlacing || isMeasuring ? undefined : open}>
      <LineLayer
        id="routeData_highlight"
        sourceLayerID={id}
        filter={has('uuid', selected?.properties?.uuid ?? -1)}
        style={{
          visibility: visibleIf(!!selected),
          lineColor: colourBy('route_type', 'type'),
          lineWidth: byZoom([2, 4], [10, 5], [11, 7], [12, 8]),
          lineOpacity: byZoom([2, 0.5], [10, 1]),
        }}
      />
      <LineLayer
        id={id}
        {...lines}
        minZoomLevel={2}
        style={{ ...shown, lineColor: '#14A9FA', lineWidth: 2 }}
      />
      <LineLayer
        id="waterBodyRouteLayerLine"
        {...lines}
        style={{ ...shown, lineColor: colourBy('waterType', 'waterType') }}
      />
    </VectorSource>
  );
};
