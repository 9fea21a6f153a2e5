import { useQuery } from '@apollo/client/react';
import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { FlowStation } from '@libs/common/records/FlowStation';
import { ampli } from '@libs/data-access/ampli';
import { WATER_BODY_FLOW_SITES } from '@libs/data-access/operations/flowSites';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { LoadNotice } from '@libs/ui/display/LoadNotice';
import { ShowMore } from '@libs/ui/sections/ShowMore';
import { SectionText } from '@libs/ui/sheets/list/SectionText';
import type { Feature, Point } from 'geojson';
import { useState } from 'react';
import { View } from 'react-native';

import { findStation } from '@/myWaters/model/items';
import { useFollowing } from '@/myWaters/model/useFollowing';
import { DetailSection, type SectionFrame } from '@/waters/detail/DetailSection';
import { analyticsOf, type Water } from '@/waters/model/Water';

import { FlowStationCard } from './FlowStationCard';
import { FlowStationsSpinner } from './FlowStationsSpinner';
import { editFollowedStation, useFollowStation } from './useFollowStation';

const AT_FIRST = 4;

const showOnMainMap = (selectedFlowsite: Feature<Point>) => navigateToDashboardMap({ selectedFlowsite });

interface ListProps {
  /** One that has an id. */
  water: Water;
  onOpenMap?: (station: Feature<Point>) => void;
}

const Stations = ({ water, onOpenMap = showOnMainMap }: ListProps) => {
  const isOnline = useIsOnline();
  const [isExpanded, setExpanded] = useState(false);
  const { data: myWaters, oneAtATime, isStillShown } = useFollowing();
  const followStation = useFollowStation();
  const { data, loading, error, refetch } = useQuery(WATER_BODY_FLOW_SITES, {
    variables: { bodyOfWaterId: water.id! },
    // The cache outlives the app: by itself it would show the first readings for ever.
    fetchPolicy: 'cache-and-network',
  });
  if (!data && loading && isOnline) return <FlowStationsSpinner />;
  if (!data)
    return (
      <LoadNotice what="the flow stations" loading={loading} error={error} retry={() => void refetch()} />
    );

  const stations =
    data.waterBodyFlowSites?.flatMap((site) =>
      site?.flowData
        ? {
            ...site.flowData,
            id: site.id,
            name: site.flowData.name ?? '',
            siteId: site.flowData.siteId ?? '',
          }
        : [],
    ) ?? [];
  if (stations.length === 0) return <SectionText>No data available at this time.</SectionText>;

  type Station = (typeof stations)[number];
  const { waterbody_id, waterbody_name } = analyticsOf(water);
  const about = ({ id, name }: Station) => ({
    flow_station_id: id,
    flow_station_name: name,
    waterbody_id,
    waterbody_name,
  });
  const open = (station: Station) => {
    const feature = FlowStation.toGeoJSON(station);
    if (!feature) return;
    onOpenMap(feature);
    ampli.waterbodyDetailFlowLocationTapped(about(station));
  };
  const follow = async (station: Station) => {
    ampli.myWatersAdded({ ...about(station), app_location: 'WATERBODY_FLOW_STATIONS' });
    if ((await followStation(station.id, water.name)) && isStillShown()) editFollowedStation(station.id);
  };
  return (
    <View className="gap-3">
      {stations.slice(0, isExpanded ? undefined : AT_FIRST).map((station) => (
        <FlowStationCard
          key={station.id}
          stationName={station.name}
          flowData={station}
          followed={!!findStation(myWaters, station.id)}
          openOnMap={() => open(station)}
          onFollow={() => oneAtATime(() => follow(station))}
        />
      ))}
      {stations.length > AT_FIRST && (
        <ShowMore
          expanded={isExpanded}
          showMoreText={`See All ${stations.length} Flow Stations`}
          handlePress={() => setExpanded(!isExpanded)}
        />
      )}
    </View>
  );
};

/** The gauges of a water, each with its chart. Without a title they stand bare, in a section of their host's. */
export const FlowStations = ({ hideTitle, paddingTop, ...list }: ListProps & SectionFrame) =>
  hideTitle ? (
    <View style={{ paddingTop }}>
      <Stations {...list} />
    </View>
  ) : (
    <DetailSection divided title="Flow Stations" paddingTop={paddingTop}>
      <Stations {...list} />
    </DetailSection>
  );
