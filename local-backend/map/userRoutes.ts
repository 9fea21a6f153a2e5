import type { Feature, LineString } from 'geojson';

import { routes } from '../graphql/data/routes';
import { type User, userOf } from '../graphql/data/users';
import { failure, vectorTileReply } from '../http/replies';
import type { Route } from '../http/router';
import { tileOf } from '../tiles';

interface RouteProperties {
  id: number;
  uuid: string;
  title?: string | null;
  isVisible: boolean;
}

/** A user's routes for the map; `id` is a number, and a tap ignores a route that isn't visible. */
const userRoutes = (user: User): Feature<LineString, RouteProperties>[] =>
  routes.of(user).map(({ id, uuid, title, isVisible, geom }) => ({
    type: 'Feature',
    properties: { id: Number(id), uuid, title, isVisible: isVisible !== false },
    geometry: { type: 'LineString', coordinates: geom!.coordinates },
  }));

/** A user's own routes as they are now, so never from a cache. */
export const userRouteTiles: Route = [
  'GET',
  '/tiles/user/routes/{z}/{x}/{y}.mvt',
  ({ url, params }) => {
    const user = userOf(url.searchParams.get('token'));
    if (!user) return failure(401, 'The token belongs to nobody.');
    const [z, x, y] = [params.z, params.x, params.y].map(Number) as [number, number, number];
    const tile = tileOf('regrid-user-routes', userRoutes(user), z, x, y);
    return vectorTileReply(tile, { 'cache-control': 'no-store' });
  },
];
