import { clamp } from '@libs/common/format/numbers';
import { tileColumn, tileRow } from '@libs/common/geo/tiles';
import { settings } from '@libs/settings';

import type { MapRefs } from '@/map/state/mapRefs';

import { loadPicture } from './loadPicture';

/** With the places for a tile's numbers left open. */
export const weatherTileAddress = (field: string, time: string) => {
  const { host, key } = settings.dataSources.weather;
  return `${host}/v4/map/tile/{z}/{x}/{y}/${field}/${time}.png?apikey=${key}`;
};

const anyTile = [{ z: 5, x: 9, y: 12 }];

/** The one at the middle of the map, and its neighbour to the east. */
const tilesInView = async ({ current: view }: MapRefs['mapRef']) => {
  const [[longitude, latitude] = [], zoom] = await Promise.all([view?.getCenter(), view?.getZoom()]);
  if (longitude === undefined || latitude === undefined || zoom === undefined) return anyTile;
  const z = Math.round(clamp(zoom, 4, 8));
  const x = tileColumn(longitude, z);
  const y = tileRow(latitude, z);
  return [
    { z, x, y },
    { z, x: x + 1, y },
  ];
};

/** Never fails. */
export const prefetchWeatherTiles = async (mapRef: MapRefs['mapRef'], field: string, time: string) => {
  const tiles = await tilesInView(mapRef).catch(() => anyTile);
  const address = weatherTileAddress(field, time);
  await Promise.allSettled(
    tiles.map(({ z, x, y }) => loadPicture(address.replace('{z}/{x}/{y}', `${z}/${x}/${y}`))),
  );
};
