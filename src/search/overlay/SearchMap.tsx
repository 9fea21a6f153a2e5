import { hasUsableUserLocationCoordinates } from '@libs/common/geo/coordinates';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { Spinner } from '@libs/ui/display/Spinner';
import type { Position } from 'geojson';
import { useEffect, useEffectEvent } from 'react';

import { type CardItem, SearchBarResult } from '@/search/bar/SearchBarResult';
import { ResultList } from '@/search/results/ResultList';
import { SearchMessage } from '@/search/results/SearchMessage';
import { SearchNotice } from '@/search/results/SearchNotice';
import { useNoResultsReport } from '@/search/results/useNoResultsReport';
import { useGeocodedPlaces } from '@/search/state/useGeocodedPlaces';
import { useWaterSearch } from '@/search/state/WaterSearchContext';

import { useLazyQueryWaterSearch } from './useLazyQueryWaterSearch';

type SearchMapItem = CardItem & { coords: Position };

interface Props {
  /** Waters are ranked and measured from here. */
  userLocation?: Position | null;
  onFlyToCoords: (coords: Position) => void;
}

/** The waters, then the towns, that fit the text in the field over a picker's map. */
export const SearchMap = ({ userLocation, onFlyToCoords }: Props) => {
  const query = useWaterSearch((search) => search.searchQuery);
  const isOnline = useIsOnline();
  const [loadData, { data, loading }] = useLazyQueryWaterSearch();
  const { places } = useGeocodedPlaces(query, { country: 'us', keepOnFailure: true });

  const searchWaters = useEffectEvent((text: string) =>
    loadData(
      text,
      hasUsableUserLocationCoordinates(userLocation)
        ? { longitude: userLocation[0], latitude: userLocation[1] }
        : undefined,
    ),
  );
  useEffect(() => {
    if (isOnline) void searchWaters(query);
  }, [query, isOnline]);

  const rows: SearchMapItem[] = [
    ...(data ?? []).flatMap((river) => {
      const { id: waterId, name: title, states, length, distance, centerOfWater } = river;
      const coords = centerOfWater?.coordinates;
      return coords ? [{ type: 'water', title, coords, waterId, states, length, distance, river }] : [];
    }),
    ...places.map(({ place_name: title, center: coords }) => ({ type: 'mapboxLocation', title, coords })),
  ];
  useNoResultsReport(query, isOnline && !loading && rows.length === 0);

  if (!isOnline) return <SearchNotice status="offline" />;
  if (loading) return <Spinner label="Searching" className="mt-12" />;
  if (rows.length === 0) return <SearchMessage title="No results found" />;
  return (
    <ResultList
      data={rows}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => (
        <SearchBarResult
          item={item}
          isLastResult={index === rows.length - 1}
          onPress={({ coords }) => onFlyToCoords(coords)}
        />
      )}
    />
  );
};
