import { gzipSync } from 'node:zlib';

import { geoJSONToTile } from '@maplibre/geojson-vt';
import { fromGeojsonVt } from '@maplibre/vt-pbf';

import { userOf } from '../graphql/data/users';
import { failure, vectorTileReply } from '../http/replies';
import type { Route } from '../http/router';
import { userContent } from '../userContent';

/** A user's own routes as they are now, so never from a cache. */
export const userRouteTiles: Route = [
  'GET',
  '/tiles/user/routes/{z}/{x}/{y}.mvt',
  ({ url, params }) => {
    const user = userOf(url.searchParams.get('token'));
    if (!user) return failure(401, 'The token belongs to nobody.');
    const [z, x, y] = [params.z, params.x, params.y].map(Number) as [number, number, number];
    const routes = { type: 'FeatureCollection' as const, features: userContent.routes(user) };
    const tile = geoJSONToTile(routes, z, x, y, { maxZoom: 18, clip: true, buffer: 64 });
    const layers = { 'regrid-user-routes': tile };
    return vectorTileReply(
      tile.features.length > 0 ? gzipSync(fromGeojsonVt(layers, { version: 2, extent: 4096 })) : undefined,
      { 'cache-control': 'no-store' },
    );
  },
];
