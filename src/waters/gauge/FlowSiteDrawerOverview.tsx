import { useQuery } from '@apollo/client/react';
import { getRelativeTime } from '@libs/common/format/dates';
import { toFiniteNumber } from '@libs/common/format/numbers';
import { useUnits } from '@libs/common/units';
import { FETCH_FLOW_DATA } from '@libs/data-access/operations/flowSites';
import { FeedbackButton } from '@libs/ui/buttons/FeedbackButton';
import { LoadNotice } from '@libs/ui/display/LoadNotice';
import { ListItem, ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';

import { useMapContext } from '@/map/state/MapContext';

import { FlowSiteTab, type FlowSiteTabProps } from './FlowSiteTab';

/** The latest readings of a gauge, each with its age: some gauges report one thing hourly and another daily. */
const Readings = ({ id }: { id: string }) => {
  const { formatFlow, formatElevation, formatTemperatureFromCelsius } = useUnits();
  const { data, loading, error, refetch } = useQuery(FETCH_FLOW_DATA, {
    variables: { id },
    fetchPolicy: 'cache-and-network',
  });
  if (!data)
    return (
      <LoadNotice what="this flow station" loading={loading} error={error} retry={() => void refetch()} />
    );

  const { flow, gageHeight, temperature } = data.flowData ?? {};
  const rows = [
    { label: 'Flow', reading: flow, format: formatFlow, digits: 0 },
    { label: 'Gauge Height', reading: gageHeight, format: formatElevation, digits: 1 },
    { label: 'Water Temperature', reading: temperature, format: formatTemperatureFromCelsius, digits: 0 },
  ];
  return (
    <ListSection title="Latest Readings" leftIcon={<SectionIcon tone="waterways" name="water-outline" />}>
      <ListRows>
        {rows.map(({ label, reading, format, digits }) => {
          const value = format(toFiniteNumber(reading?.amount), { digits }).formatted;
          return (
            <ListItem key={label} rightChild={<ListItem.Value>{value || '--'}</ListItem.Value>}>
              <ListItem.Label>{label}</ListItem.Label>
              {!!value && <ListItem.LabelMore>{getRelativeTime(reading?.lastUpdated)}</ListItem.LabelMore>}
            </ListItem>
          );
        })}
      </ListRows>
    </ListSection>
  );
};

const Distance = () => {
  const { formatDistance } = useUnits();
  const miles = useMapContext(({ userToPointDistance }) => userToPointDistance);
  if (!miles) return null;
  const { formatted } = formatDistance(toFiniteNumber(miles), { digits: 1 });
  return (
    <ListSection title="Distance" leftIcon={<SectionIcon name="location-outline" />}>
      <ListItem rightChild={<ListItem.Value>{formatted || '--'}</ListItem.Value>}>
        <ListItem.Label>Distance to Me</ListItem.Label>
      </ListItem>
    </ListSection>
  );
};

export const FlowSiteDrawerOverview = ({ tabKey, flowSite }: FlowSiteTabProps) => {
  const id: unknown = flowSite.properties?.id;
  return (
    <FlowSiteTab tabKey={tabKey}>
      {!!id && <Readings id={String(id)} />}
      <Distance />
      <FeedbackButton />
    </FlowSiteTab>
  );
};
