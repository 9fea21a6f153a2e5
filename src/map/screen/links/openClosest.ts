import type { Coordinates } from '@libs/common/geo/coordinates';
import { PointOfInterest } from '@libs/common/records/PointOfInterest';
import { isOnline } from '@libs/platform/network/connectivity';
import { OFFLINE_TEXT } from '@libs/platform/network/failIfOffline';

import { LocationUtil } from '@/account/model/LocationUtil';
import type { MapRequest } from '@/map/state/mapFeature';
import { createOpeners } from '@/map/state/openOnMap/createOpeners';
import { showPending } from '@/map/state/showPending';

import { type ClosestTarget, findClosestPlace, findClosestWater, isWater } from './closestTargets';
import { findUserNow } from './findUserNow';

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

/** There is none near enough. */
export const NOTHING_NEAR = 'nothing near';

type Search = Pick<MapRequest, 'client' | 'map' | 'layers'>;

const findAndOpen = async (
  target: ClosestTarget,
  { client, map, layers }: Search,
  isWanted: () => boolean,
): Promise<string | undefined> => {
  const openers = createOpeners(map, layers);
  const find = async (user: Coordinates) => {
    if (!isWater(target)) {
      const place = await findClosestPlace(client, target, user);
      const feature = place && PointOfInterest.toGeoJSON(PointOfInterest.fromServer(place));
      return place && (() => !!feature && openers.openPlace({ point: place, feature }));
    }
    const water = await findClosestWater(client, target, user).catch(
      orElse('Unable to load nearby water. Try again.'),
    );
    const overlay = target === 'lake' ? 'hydrologyLakes' : 'hydrologyRivers';
    return water && (() => openers.openWater(water, { overlay }));
  };

  if (!isOnline()) return OFFLINE_TEXT;
  try {
    const permission = await LocationUtil.requestUserLocationOrPromptSettings();
    if (!isWanted()) return undefined;
    if (permission !== 'granted' && permission !== 'limited')
      return `Location is required to find ${isWater(target) ? 'water' : 'places'} near you.`;
    map.getState().setHasLocationPermission(true);

    const user = await findUserNow().catch(orElse('Unable to get your current location.'));
    if (!isWanted()) return undefined;
    const open = await find(user);
    if (!isWanted()) return undefined;
    if (!open) return NOTHING_NEAR;
    return open() ? undefined : 'Unable to open this location.';
  } catch (error) {
    if (!isWanted()) return undefined;
    if (error instanceof Problem) return error.message;
    console.warn('The nearest place could not be opened:', error);
    return 'Unable to open this location.';
  }
};

/** Opens the nearest water or place of a kind. Resolves with what to tell the user if there is none to open. */
export const openClosest = (target: ClosestTarget, search: Search) =>
  showPending(
    search.map,
    { reason: `deep-link-closest-${target}`, toastMessage: `Finding nearest ${names[target]}…` },
    (isWanted) => findAndOpen(target, search, isWanted),
  );
