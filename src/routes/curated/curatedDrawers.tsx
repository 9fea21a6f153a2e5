import { BodyOfWater } from '@libs/common/records/BodyOfWater';
import { hapticImpact } from '@libs/platform/device/haptics';
import { point } from '@turf/helpers';
import type { Position } from 'geojson';

import type { DrawerContentProps, DrawerFooterProps } from '@/map/state/drawerTable';
import { useMapStore } from '@/map/state/MapContext';
import { type CuratedRouteFeature, getRouteName, middleOf, verticesOf } from '@/routes/model/curatedRoute';

import { RouteDrawer } from './RouteDrawer';
import { RouteDrawerFooter } from './RouteDrawerFooter';
import { WaterbodyRouteSelectorDrawer } from './WaterbodyRouteSelectorDrawer';

const shareEntityOf = (id: unknown, title: string | undefined, coordinates: Position | undefined) =>
  id ? { deeplinkPath: `curated-route/${id}`, type: 'paddling route', title, coordinates } : undefined;

export const WaterRouteContent = ({ drawer: { route }, onClose }: DrawerContentProps<'waterbody-route'>) => {
  const { uuid, name } = route.properties ?? {};
  return (
    <RouteDrawer
      key={uuid}
      route={route}
      shareEntity={shareEntityOf(uuid, name || undefined, middleOf(verticesOf(route.geometry)))}
      onClose={onClose}
    />
  );
};

export const WaterRouteFooter = ({ drawer: { route }, ...props }: DrawerFooterProps<'waterbody-route'>) => {
  const name = getRouteName(route);
  const [first] = verticesOf(route.geometry);
  return (
    <RouteDrawerFooter {...props} name={name} start={first && point(first, { name: `${name} Start` })} />
  );
};

export const PaddleTrailContent = ({ drawer, onClose }: DrawerContentProps<'td-paddle-trail'>) => {
  const { trail, startPoint } = drawer;
  const id = trail.properties?.uuid ?? trail.properties?.route_id;
  const middle = middleOf(verticesOf(trail.geometry)) ?? startPoint?.geometry.coordinates;
  return (
    <RouteDrawer
      key={id}
      route={trail}
      startPoint={startPoint}
      shareEntity={shareEntityOf(id, getRouteName(trail), middle)}
      onClose={onClose}
    />
  );
};

export const PaddleTrailFooter = ({ drawer, ...props }: DrawerFooterProps<'td-paddle-trail'>) => (
  <RouteDrawerFooter {...props} staysSelected name={getRouteName(drawer.trail)} start={drawer.startPoint} />
);

export const RouteSelectorContent = ({ drawer, onClose }: DrawerContentProps<'waterbody-route-selector'>) => {
  const map = useMapStore();
  const select = (route: CuratedRouteFeature) => {
    const state = map.getState();
    hapticImpact();
    state.setUserSelectedHydrologyWater(BodyOfWater.fromGeoJSON(route));
    state.setSelectedWaterBodyRoute(route);
    state.setSelectedPotentialWaterBodyRoutes(null);
    state.setActiveDrawer({ type: 'waterbody-route', route });
  };
  return (
    <WaterbodyRouteSelectorDrawer
      key={drawer.routes.map(({ properties }) => properties?.uuid).join()}
      routes={drawer.routes}
      onSelectRoute={select}
      onClose={onClose}
    />
  );
};
