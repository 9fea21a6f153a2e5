import { useQuery } from '@apollo/client/react';
import { toFiniteNumber } from '@libs/common/format/numbers';
import { useUnits } from '@libs/common/units';
import { FETCH_FLOW_DATA } from '@libs/data-access/operations/flowSites';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { FeedbackButton } from '@libs/ui/buttons/FeedbackButton';
import { ListItem, ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { useState } from 'react';

import { useMapContext } from '@/map/state/MapContext';

import { FlowSiteTab, type FlowSiteTabProps } from './FlowSiteTab';
import { FlowStationsSpinner } from './FlowStationsSpinner';
import { firstRangeIndex } from './section/chartOptions';
import { firstMetric } from './section/gaugeMetrics';
import { WaterConditionsSection } from './section/WaterConditionsSection';

const Distances = () => {
  const { formatDistance } = useUnits();
  const { toPoint, toMe } = useMapContext((map) => ({
    toPoint: map.distanceToPoint,
    toMe: map.userToPointDistance,
  }));
  const text = (miles: unknown) => formatDistance(toFiniteNumber(miles)).formatted || '--';
  const rows = [
    ...(toPoint === null ? [] : [['Distance to Point', text(toPoint)]]),
    ...(toMe ? [['Distance to Me', text(toMe)]] : []),
  ];
  if (rows.length === 0) return null;
  return (
    <ListSection title="Distance" leftIcon={<SectionIcon name="location-outline" />}>
      <ListRows>
        {rows.map(([label, value]) => (
          <ListItem key={label} rightChild={<ListItem.Value>{value}</ListItem.Value>}>
            <ListItem.Label>{label}</ListItem.Label>
          </ListItem>
        ))}
      </ListRows>
    </ListSection>
  );
};

export const FlowSiteDrawerOverview = ({ tabKey, flowSite }: FlowSiteTabProps) => {
  const { id, siteId, agencyCode } = flowSite.properties ?? {};
  const [scrollEnabled, setScrollEnabled] = useState(true);
  const { data, loading } = useQuery(FETCH_FLOW_DATA, {
    variables: { id: String(id) },
    skip: !id,
    fetchPolicy: 'cache-and-network',
  });
  const readings = data?.flowData;
  // What was read last time shows at once: at the put-in the answer may never come.
  const isWaiting = useIsOnline() && loading && !data;
  return (
    <FlowSiteTab tabKey={tabKey} scrollEnabled={scrollEnabled}>
      {isWaiting && <FlowStationsSpinner />}
      {!isWaiting && !!id && (
        <WaterConditionsSection
          // It begins anew when fresh readings would have made it begin otherwise.
          key={[id, firstMetric(readings), firstRangeIndex(readings)].join()}
          flowSiteId={id}
          siteId={siteId}
          agencyCode={agencyCode}
          currentFlowData={readings}
          onChartTouchStart={() => setScrollEnabled(false)}
          onChartTouchEnd={() => setScrollEnabled(true)}
        />
      )}
      <Distances />
      <FeedbackButton label="Did we miss something? Contact support" />
    </FlowSiteTab>
  );
};
