import { userOf } from '../graphql/data/users';
import { failure, vectorTileReply } from '../http/replies';
import type { Route } from '../http/router';
import { tileOf } from '../tiles';
import { userRoutes } from '../userContent';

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
