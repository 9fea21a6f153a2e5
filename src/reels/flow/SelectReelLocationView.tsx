import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { qmAmpli } from '@libs/data-access/ampli';
import { useCloseKey } from '@libs/ui/useCloseKey';
import { Keyboard, View } from 'react-native';

import { useMapContext } from '@/map/state/MapContext';
import { useVudeReels } from '@/reels/model/VudeReelsContext';
import { searchAround, SearchBar, SearchNotice, SearchView, useIndexSearch, useWaterSearch } from '@/search';
import { hitsToItems, isReelRiver, milesFromUser } from '@/search/model/readHits';
import type { WaterSearchItem } from '@/search/model/records';

import { StepHeader } from './StepHeader';

const RiverSearchView = () => {
  const { setSelectedReelWater, setCurrentStepKey } = useVudeReels();
  const { query, userLocation } = useWaterSearch((search) => ({
    query: search.searchQuery,
    userLocation: search.userLocation,
  }));
  const { centre, user } = useMapContext((map) => ({
    centre: map.centerCoordinates,
    user: map.userLocationCoords,
  }));
  const { hits, status, retry } = useIndexSearch({ query, ...searchAround(centre ?? userLocation) });

  const choose = (river: WaterSearchItem) => {
    if (!areValidCoordinates(river.centerPoint?.coordinates)) return;
    Keyboard.dismiss();
    setSelectedReelWater(river);
    setCurrentStepKey('position-reel');
  };
  return (
    <>
      <SearchNotice status={status} text={query} onRetry={retry} isOverHeading />
      <SearchView
        className="px-2"
        searchQuery={query}
        hasSearchQuery={!!query}
        status={status}
        resultsData={milesFromUser(hitsToItems(hits).filter(isReelRiver), user, centre)}
        handleSearchScrolling={Keyboard.dismiss}
        onPress={choose}
      />
    </>
  );
};

export const SelectReelLocationView = () => {
  const { resetState } = useVudeReels();
  const { searchQuery, setSearchQuery } = useWaterSearch((search) => ({
    searchQuery: search.searchQuery,
    setSearchQuery: search.setSearchQuery,
  }));
  const abandon = () => {
    resetState();
    qmAmpli.vudeReelFlowAbandoned({ step_abandoned: 'choose-location' });
    return true;
  };
  useCloseKey(abandon);
  return (
    <View className="flex-1 bg-background-neutral-01">
      <StepHeader
        hint="The river you choose will be the main highlighted river. You can always come back and change this later."
        onBack={abandon}
      />
      <View className="px-6 pt-4 pb-2">
        <SearchBar
          placeholder="Search rivers"
          roundedBorders
          value={searchQuery}
          onChangeText={setSearchQuery}
        />
      </View>
      <RiverSearchView />
    </View>
  );
};
