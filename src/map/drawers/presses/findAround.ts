import type { ScreenPointPayload } from '@libs/map-view';
import type { Feature, Point } from 'geojson';

import type { MapStore } from '@/map/state/createMapStore';

export type MapTap = Feature<Point, Partial<ScreenPointPayload>>;

/** In points, on each side of the finger. */
const REACH = 25;

const lakeParts = ['', '_highlight', '_pois', '_outline', '_solid', '_dashed'];
/** Layers without a handler of their own. Phones refuse to look through layers that a map lacks. */
const layerIds = {
  lakes: ['lakes', ...['INTL', 'CA'].flatMap((area) => lakeParts.map((part) => `intl-lakes-${area}${part}`))],
  trails: ['Trails', 'Access', 'Viewing'],
  routes: ['regrid-user-routes'],
};

/** The topmost lake, trail and route near a tap, as the map shows them. */
export const findAround = async (map: MapStore, { properties }: MapTap) => {
  const { screenPointX: x = 0, screenPointY: y = 0 } = properties;
  const find = async (ids: string[]) => {
    const view = map.getState().mapRef.current;
    const found = await view
      ?.queryRenderedFeaturesInRect([y + REACH, x + REACH, y - REACH, x - REACH], undefined, ids)
      .catch(() => undefined);
    return found?.features[0];
  };
  const [lake, trail, route] = await Promise.all([
    find(layerIds.lakes),
    find(layerIds.trails),
    find(layerIds.routes),
  ]);
  return { lake, trail, route };
};
