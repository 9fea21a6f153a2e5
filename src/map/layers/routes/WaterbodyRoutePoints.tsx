import { parseGeometry as parseJson } from '@libs/common/geo/readGeometry';
import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';
import { CircleLayer, type OnPressEvent, SymbolLayer, VectorSource } from '@libs/map-view';
import { tilesets } from '@libs/settings/tilesets';

import { queryAround } from '@/map/drawers/presses/queryMap';
import { anyOf, byZoom, everyOf, type Expression, has, visibleIf } from '@/map/state/layerKit/expressions';
import { isPointFeature } from '@/map/state/layerKit/isPointFeature';
import { useTapMode } from '@/map/state/layerKit/useTapMode';
import { useMapContext, useMapStore } from '@/map/state/MapContext';
import { useMapLayersContext } from '@/map/state/MapLayersContext';
import { useMapScreen } from '@/map/state/MapScreenContext';

import { routeKindOf, routeKinds, switchedOn } from './routeKinds';
import { useOpenWaterbodyRoutes } from './useOpenWaterbodyRoutes';

const id = 'routePointsData';
const count: Expression = ['get', 'access_route_count'];

/** A tile holds no lists, only their JSON. */
const listOf = (text: unknown): unknown[] => [parseJson(text) ?? []].flat();
const serves = (type: string): Expression => ['in', type, ['to-string', ['get', 'route_types']]];
const iconWith = (suffix: string) =>
  [
    'case',
    ...routeKinds.flatMap(({ type, icon }) => [serves(type), icon + suffix]),
    `tdLakeRoute${suffix}`,
  ] as Expression;

/** The put-ins of curated routes, and the take-out of the selected one. */
export const WaterbodyRoutePoints = () => {
  const map = useMapStore();
  const { steps } = useMapScreen();
  const openRoutes = useOpenWaterbodyRoutes();
  const { route, start, mayOverlap } = useMapContext((state) => ({
    route: state.selectedWaterBodyRoute?.properties,
    start: state.selectedWaterBodyStartPoint?.properties,
    mayOverlap: state.zoomLevel > 10,
  }));
  const visibilities = useMapLayersContext((layers) => layers.visibilities);
  // Without the lines a put-in would open nothing, and take the taps of the boat ramp beneath it.
  const visibility = visibleIf(useAmplitudeFeatureFlag('waterbody-routes'));
  const { isPlacing, isMeasuring } = useTapMode();

  const open = async ({ features: [point] }: OnPressEvent) => {
    if (!point || !isPointFeature(point)) return;
    const { uuid, name, route_types, access_routes } = point.properties ?? {};
    const word = routeKindOf(listOf(route_types)[0])?.word;
    if (word) steps.logMapQuery({ id: uuid, name, type: `${word}_route` });
    // Each of them once: a route comes in as many pieces as it has tiles.
    const wanted = new Set(listOf(access_routes));
    const lines = await queryAround(map, point, ['routeData'], 250);
    openRoutes(
      lines.filter(({ properties }) => wanted.delete(properties?.uuid)),
      point,
    );
  };
  return (
    <VectorSource
      id={id}
      url={tilesets.curatedRoutePoints}
      hitbox={{ width: 22, height: 22 }}
      onPress={isPlacing || isMeasuring ? undefined : (press) => void open(press)}
    >
      <CircleLayer
        id={`${id}_start_highlight`}
        sourceLayerID={id}
        filter={anyOf([has('uuid', route?.start_point_uuid ?? -1), has('uuid', start?.uuid ?? -1)])}
        style={{ visibility, circleColor: 'rgba(0,0,0,0.25)', circleRadius: 23 }}
      />
      <SymbolLayer
        id={id}
        sourceLayerID={id}
        minZoomLevel={2}
        filter={everyOf([['>', count, 0], switchedOn(visibilities, serves)])}
        style={{
          visibility,
          iconImage: ['case', ['==', count, 1], iconWith(''), iconWith('Wide')],
          iconSize: byZoom([3, 0.18], [5, 0.18], [12, 0.2]),
          iconAllowOverlap: mayOverlap,
          textField: ['case', ['>', count, 1], ['to-string', count], ''],
          textSize: byZoom([3, 0], [5, 10], [6, 15], [12, 16]),
          textColor: 'white',
          textHaloColor: 'black',
          textHaloWidth: 1,
          textOffset: [0.6, 0],
          textAllowOverlap: mayOverlap,
        }}
      />
      <SymbolLayer
        id={`${id}_takeout`}
        sourceLayerID={id}
        filter={has('uuid', route?.end_point_uuid ?? -1)}
        style={{
          visibility,
          iconImage: routeKindOf(route?.route_type)?.takeOut ?? 'tdLakeRouteTakeout',
          iconSize: 0.21,
          iconAllowOverlap: true,
        }}
      />
    </VectorSource>
  );
};
