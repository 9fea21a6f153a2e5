import type { DrawerTable } from '@/map/state/drawerTable';

import {
  PaddleTrailContent,
  PaddleTrailFooter,
  RouteSelectorContent,
  WaterRouteContent,
  WaterRouteFooter,
} from './curated/curatedDrawers';
import { TrailDrawer } from './curated/TrailDrawer';
import { RouteFormDrawer, RouteFormDrawerFooter } from './form/RouteFormDrawer';
import { MeasuredLineDrawer, MeasuredLineFooter } from './measure/MeasuredLineDrawer';
import { MeasureRouteDrawer, MeasureRouteFooter } from './measure/MeasureRouteDrawer';
import { SavedRouteDrawer } from './saved/SavedRouteDrawer';
import { SavedRouteDrawerFooter } from './saved/SavedRouteDrawerFooter';

export const routeDrawers = {
  'measure-route': { Content: MeasureRouteDrawer, Footer: MeasureRouteFooter },
  'measured-line': { Content: MeasuredLineDrawer, Footer: MeasuredLineFooter },
  'route-form': { Content: RouteFormDrawer, Footer: RouteFormDrawerFooter },
  'saved-route': { Content: SavedRouteDrawer, Footer: SavedRouteDrawerFooter },
  'td-paddle-trail': { Content: PaddleTrailContent, Footer: PaddleTrailFooter },
  trail: { Content: TrailDrawer },
  'waterbody-route': { Content: WaterRouteContent, Footer: WaterRouteFooter },
  'waterbody-route-selector': { Content: RouteSelectorContent },
} satisfies DrawerTable;
