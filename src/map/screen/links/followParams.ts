import { FilterDrawerType } from '@/map/state/exploreFilters/useExploreFilters';
import type { MapFeature, MapRequest } from '@/map/state/mapFeature';
import type { MapRouteParams } from '@/map/state/mapRouteParams';
import { closeUnlessWorking } from '@/map/state/work';

/** One that fails, at once or later, keeps no other from its work. */
const attempt = async (name: string, act: () => unknown) => {
  try {
    await act();
  } catch (error) {
    console.warn(`The map could not follow "${name}":`, error);
  }
};

/** Lets each feature do what the parameters ask of it. What nobody knows does nothing. */
export const followParams = (features: MapFeature[], request: MapRequest) => {
  const { params, map, filters } = request;
  // These two would keep shut what is asked for: a button over the map that was pressed just before, and a hazard.
  map.getState().suppressDrawerRef.current = false;
  if (map.getState().hazardPlacementVisible) map.getState().resetDrawers();
  // And this would cover it.
  filters.getState().setActiveDrawer(FilterDrawerType.NONE);
  if (params.resetDrawers) closeUnlessWorking(map);
  for (const { params: table = {}, linkWords = {} } of features) {
    for (const [name, follow] of Object.entries(table)) {
      const value = params[name as keyof MapRouteParams];
      if (value) void attempt(name, () => follow(value as never, request));
    }
    const word = params.deepLink;
    if (word && Object.hasOwn(linkWords, word)) void attempt(word, () => linkWords[word]!(request));
  }
};
