import { useQuery } from '@apollo/client/react';
import { FETCH_FLOW_DATA } from '@libs/data-access/operations/flowSites';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { FeedbackButton } from '@libs/ui/buttons/FeedbackButton';
import { useState } from 'react';

import { DistanceSection } from '@/map/state/DistanceSection';

import { FlowSiteTab, type FlowSiteTabProps } from './FlowSiteTab';
import { FlowStationsSpinner } from './FlowStationsSpinner';
import { firstRangeIndex } from './section/chartOptions';
import { firstMetric } from './section/gaugeMetrics';
import { WaterConditionsSection } from './section/WaterConditionsSection';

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
      <DistanceSection />
      <FeedbackButton label="Did we miss something? Contact support" />
    </FlowSiteTab>
  );
};
