import type { Route } from '@libs/common/records/Route';

export interface EditRouteParams {
  routeObj?: Partial<Route>;
  /** With "Map" the saved route opens there. */
  prevScreen?: 'SavedList' | 'Map';
  isEditing?: boolean;
}

declare global {
  interface AppRoutes {
    RoutesList: undefined;
    EditRoute: EditRouteParams | undefined;
  }
}
