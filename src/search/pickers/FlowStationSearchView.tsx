import { skipToken, useQuery } from '@apollo/client/react';
import { FETCH_WATER_FLOW_SITES } from '@libs/data-access/operations/flowSites';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { cn, useThemeColors } from '@libs/ui/UiKit';
import type { Position } from 'geojson';
import { ActivityIndicator, View } from 'react-native';

import { ResultList } from '@/search/results/ResultList';
import { ResultDetail } from '@/search/results/ResultRow';
import { ResultsHeading } from '@/search/results/ResultsHeading';
import { SearchMessage } from '@/search/results/SearchMessage';
import { SearchNotice } from '@/search/results/SearchNotice';

import { FlowStationSearchItem, type PickedFlowStation } from './FlowStationSearchItem';

interface Props {
  bodyOfWaterId?: string | null;
  bodyOfWaterName?: string;
  onResultPress: (station: PickedFlowStation) => void;
  /** Distances are measured from here. */
  selectedLocationCoords?: Position;
  showNoResults?: boolean;
  className?: string;
}

const Stations = ({
  bodyOfWaterId,
  bodyOfWaterName = 'this water body',
  onResultPress,
  selectedLocationCoords,
  showNoResults = true,
}: Props) => {
  const colors = useThemeColors();
  const isOnline = useIsOnline();
  const { data, loading, error } = useQuery(
    FETCH_WATER_FLOW_SITES,
    // Their readings are those of now. Until they come, earlier ones show.
    bodyOfWaterId ? { variables: { bodyOfWaterId }, fetchPolicy: 'cache-and-network' } : skipToken,
  );
  const stations = (bodyOfWaterId && data?.bodyOfWaterFlowSites) || [];

  const isWaiting = loading && !data;
  // Without a connection the request waits for one.
  if (isWaiting && !isOnline) return <SearchNotice status="offline" />;
  if (isWaiting)
    return (
      <SearchMessage>
        <ActivityIndicator accessibilityLabel="Please wait" size="large" color={colors['icon-brand-01']} />
        <ResultDetail text="Loading flow stations..." />
      </SearchMessage>
    );
  if (error && !data)
    return (
      <SearchMessage
        title="Error loading flow stations"
        titleClassName="text-text-negative"
        hint="Please try again later"
      />
    );
  if (stations.length === 0)
    return (
      showNoResults && (
        <SearchMessage
          title="No flow stations found"
          hint="This water body doesn't have any flow monitoring stations"
        />
      )
    );
  return (
    <ResultList
      data={stations}
      keyExtractor={({ id }) => String(id)}
      ListHeaderComponent={<ResultsHeading title={`Flow Stations on ${bodyOfWaterName}`} />}
      renderItem={({ item, index }) => (
        <FlowStationSearchItem
          item={item}
          onPress={onResultPress}
          isLastResult={index === stations.length - 1}
          selectedLocationCoords={selectedLocationCoords}
        />
      )}
    />
  );
};

/** Picks one of the gauges of a water. */
export const FlowStationSearchView = (props: Props) => (
  <View className={cn('flex-1', props.className)}>
    <Stations {...props} />
  </View>
);
