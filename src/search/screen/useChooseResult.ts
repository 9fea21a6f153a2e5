import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { useContext } from 'react';

import { VudeReelsContext } from '@/reels/model/VudeReelsContext';
import type { WaterSearchItem } from '@/search/model/records';
import { toRecentResult } from '@/search/model/toRecentResult';
import type { useRecentSearchTerms } from '@/search/state/useRecentSearchTerms';
import { useWaterSearchStore } from '@/search/state/WaterSearchContext';

import { mapParamsFor, TOWN_ZOOM } from './mapParamsFor';
import type { SearchRouteProps } from './SearchRouteProps';

/** Remembers a chosen result, and leaves the search for where it is shown: the map, the list of waters or the reel. */
export const useChooseResult = (
  { navigation, route }: SearchRouteProps,
  recents: ReturnType<typeof useRecentSearchTerms>,
) => {
  const search = useWaterSearchStore();
  const reel = useContext(VudeReelsContext);

  return (item: WaterSearchItem) => {
    if (!navigation.isFocused()) return;
    const { searchQuery, userLocation, handleLocationSelection } = search.getState();
    const center = item.centerPoint?.coordinates;
    const isTyped = item.type === 'coordinates';
    if (isTyped && !areValidCoordinates(center)) {
      console.error('Invalid coordinate suggestion - missing coordinates:', item);
      return;
    }
    recents.addRecentSearch(searchQuery);
    recents.addRecentResult(toRecentResult(item, userLocation));

    const isForReel = !!reel?.currentStepKey && !isTyped;
    if (!areValidCoordinates(center)) {
      const what = isForReel ? 'coordinates for reel flow' : 'search result';
      console.error(`Invalid ${what} - missing or invalid coordinates:`, item);
    } else if (isForReel) {
      reel.setSelectedReelWater(item);
      reel.setIsSearchingWaters(false);
      const flyToCoordsZoom = reel.calculatedZooms?.[reel.selectedZoomLevel] ?? TOWN_ZOOM;
      navigation.popTo('Map', { flyToCoords: center, flyToCoordsZoom });
    } else if (item.type === 'mapboxLocation' && route.params?.prevScreen === 'List') {
      navigation.popTo('List');
      const [longitude, latitude] = center;
      handleLocationSelection({ name: item.name ?? null, coordinates: { longitude, latitude } });
    } else {
      navigation.popTo('Map', mapParamsFor(item, center, searchQuery));
    }
  };
};
