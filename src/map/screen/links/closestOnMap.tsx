import { useUnits } from '@libs/common/units';
import { ErrorToast } from '@libs/ui/toasts';

import type { MapFeature, MapRequest } from '@/map/state/mapFeature';

import { CLOSEST_WATER_DEEP_LINK_MAX_MILES, closestWords, parseClosestMapTarget } from './closestTargets';
import { NOTHING_NEAR, openClosest } from './openClosest';

const NothingNear = () => {
  const { formatted } = useUnits().formatDistance(CLOSEST_WATER_DEEP_LINK_MAX_MILES);
  return <ErrorToast>{`Nothing found within ${formatted}.`}</ErrorToast>;
};

const search = async (request: MapRequest) => {
  const target = parseClosestMapTarget(request.params);
  const problem = target && (await openClosest(target, request));
  if (problem)
    request.showToast(problem === NOTHING_NEAR ? <NothingNear /> : <ErrorToast>{problem}</ErrorToast>, 4000);
};

/** What is nearest to the user, of the waters and places that a link can ask for. */
export const closestOnMap: MapFeature = {
  params: { closestTarget: (_name, request) => search(request) },
  linkWords: Object.fromEntries(closestWords.map((word) => [word, search])),
};
