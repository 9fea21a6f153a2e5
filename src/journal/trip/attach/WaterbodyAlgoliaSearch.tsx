import { View } from 'react-native';

import { Notice } from '@/journal/trip/shared/notices';
import { searchAround, SearchNotice, SearchResult, useIndexSearch } from '@/search';
import type { LatLng } from '@/search/model/coordinateInput';
import { hitsToItems } from '@/search/model/readHits';

export interface PickedWater {
  id: string;
  name: string;
}

interface Props {
  searchQuery: string;
  userLocation?: LatLng | null;
  onPick: (water: PickedWater) => void;
}

const Results = ({ searchQuery, userLocation, onPick }: Props) => {
  const { hits, status } = useIndexSearch({ query: searchQuery, ...searchAround(userLocation) });
  const waters = hitsToItems(hits.filter(({ type }) => type === 'RIVER' || type === 'LAKE')).map((hit) => ({
    id: String(hit.id ?? hit.objectID ?? ''),
    name: hit.name ?? 'Unknown waterbody',
    type: hit.type,
    distance: hit.distance,
    states: hit.states ?? hit.state,
    length: hit.length,
  }));
  if (status === 'failed' || (status === 'answered' && !waters.length)) return <Notice text="No matches." />;
  return (
    <>
      <SearchNotice status={status} text={searchQuery} />
      <View className="px-4">
        {waters.map((water, index) => (
          <SearchResult
            key={`${water.type} ${water.id}`}
            item={water}
            isFirstResult={index === 0}
            isLastResult={index === waters.length - 1}
            onPress={({ id, name }) => onPick({ id, name })}
          />
        ))}
      </View>
    </>
  );
};

/** The rivers and lakes for a text, the nearest first. */
export const WaterbodyAlgoliaSearch = (props: Props) => !!props.searchQuery.trim() && <Results {...props} />;
