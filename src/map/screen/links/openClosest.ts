import type { ApolloClient } from '@apollo/client';
import type { Coordinates } from '@libs/common/geo/coordinates';

import { LocationUtil } from '@/account/model/LocationUtil';
import type { MapStore } from '@/map/state/createMapStore';
import { showPending } from '@/map/state/showPending';

import {
  CLOSEST_WATER_DEEP_LINK_MAX_MILES,
  type ClosestTarget,
  findClosestPlace,
  findClosestWater,
  isWater,
} from './closestTargets';
import type { Openers } from './createOpeners';
import { findUserNow } from './findUserNow';

interface Search {
  client: ApolloClient;
  map: MapStore;
  openers: Openers;
  /** A newer search has begun, or the map is gone: then this one does nothing more. */
  isStale: () => boolean;
  formatDistance: (miles: number) => { formatted: string };
}

const names = {
  river: 'river',
  lake: 'lake',
  'boat-ramp': 'boat ramp',
  'access-point': 'access point',
} as const;

/** Its message is for the user. */
class Problem extends Error {}

const orElse =
  (message: string) =>
  (error: unknown): never => {
    console.warn(message, error);
    throw new Problem(message);
  };

const findAndOpen = async (target: ClosestTarget, search: Search): Promise<string | undefined> => {
  const { client, map, openers, isStale, formatDistance } = search;

  const find = async (user: Coordinates) => {
    if (!isWater(target)) {
      const place = await findClosestPlace(client, target, user);
      return place && (() => openers.openPlace(place));
    }
    const water = await findClosestWater(client, target, user).catch(
      orElse('Unable to load nearby water. Try again.'),
    );
    const overlay = target === 'lake' ? 'hydrologyLakes' : 'hydrologyRivers';
    return water && (() => openers.openWater(water, overlay));
  };

  try {
    const permission = await LocationUtil.requestUserLocationOrPromptSettings();
    if (isStale()) return undefined;
    if (permission !== 'granted' && permission !== 'limited')
      return `Location is required to find ${isWater(target) ? 'water' : 'places'} near you.`;
    map.getState().setHasLocationPermission(true);

    const user = await findUserNow().catch(orElse('Unable to get your current location.'));
    if (isStale()) return undefined;
    const open = await find(user);
    if (isStale()) return undefined;
    if (!open) return `Nothing found within ${formatDistance(CLOSEST_WATER_DEEP_LINK_MAX_MILES).formatted}.`;
    return open() ? undefined : 'Unable to open this location.';
  } catch (error) {
    if (isStale()) return undefined;
    if (error instanceof Problem) return error.message;
    console.warn('The nearest place could not be opened:', error);
    return 'Unable to open this location.';
  }
};

/** Opens the nearest water or place of a kind. Resolves with what to tell the user if there is none to open. */
export const openClosest = (target: ClosestTarget, search: Search) => {
  search.map.getState().resetDrawers(false);
  const pending = {
    reason: `deep-link-closest-${target}`,
    toastMessage: `Finding nearest ${names[target]}…`,
  };
  return showPending(search.map, pending, () => findAndOpen(target, search));
};
