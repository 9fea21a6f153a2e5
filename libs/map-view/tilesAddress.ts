import type { MapSettings } from './settings';

/**
 * Where a phone reads a tileset. Its SDK takes every `mapbox://` address to the vendor, who has the base maps but,
 * as long as another server stands in for the web services, none of the app's own tilesets.
 */
export const tilesAddress = (url: string | undefined, { api, token }: Partial<MapSettings>) => {
  const own = /^mapbox:\/\/(?!mapbox\.)([^/]+)$/.exec(url ?? '')?.[1];
  if (!own || !api || api === 'https://api.mapbox.com') return url;
  return `${api}/v4/${own}.json?access_token=${token}`;
};
