import type { OverlayVisibilities } from '@/map/state/catalogues/overlayVisibilities';
import type { Expression } from '@/map/state/layerKit/expressions';

/** The kinds of curated routes. Where several start at one point, the first of these gives it its icon. */
export const routeKinds = [
  {
    type: 'whitewater',
    waterType: 'WHITEWATER_ROUTE',
    colour: '#FFB800',
    overlay: 'whitewaterRoutes',
    icon: 'tdWhitewaterRoute',
    takeOut: 'tdWhitewaterTakeout',
    word: 'whitewater',
  },
  {
    type: 'flatwater',
    waterType: 'RIVER_ROUTE',
    colour: '#9CFF55',
    overlay: 'riverRoutes',
    icon: 'tdRiverRoute',
    takeOut: 'tdRiverRouteTakeout',
    word: 'river',
  },
  {
    type: 'lake',
    waterType: 'LAKE_ROUTE',
    colour: '#00E0FF',
    overlay: 'lakeRoutes',
    icon: 'tdLakeRoute',
    takeOut: 'tdLakeRouteTakeout',
    word: 'lake',
  },
  {
    type: 'ocean',
    waterType: 'OCEAN_ROUTE',
    colour: '#F1BDFF',
    overlay: 'oceanRoutes',
    icon: 'tdOceanRoute',
    takeOut: 'tdOceanRouteTakeout',
    word: 'ocean',
  },
] as const;

export const routeKindOf = (type: unknown) => routeKinds.find((kind) => kind.type === type);

export const colourBy = (property: string, key: 'type' | 'waterType') =>
  [
    'match',
    ['get', property],
    ...routeKinds.flatMap((kind) => [kind[key], kind.colour]),
    'red',
  ] as Expression;

/** Lets the kinds through that are switched on. */
export const switchedOn = (visibilities: OverlayVisibilities, isOfType: (type: string) => Expression) =>
  [
    'any',
    ...routeKinds.map(({ type, overlay }) => ['all', isOfType(type), !!visibilities[overlay]]),
  ] as Expression;
