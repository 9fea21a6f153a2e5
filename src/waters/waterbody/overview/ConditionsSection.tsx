import { useQuery } from '@apollo/client/react';
import { counted } from '@libs/common/format/texts';
import { FLOW_STATION_COUNT_FOR_WATER_BODY } from '@libs/data-access/operations/flowSites';
import { ListItem, ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { MoreRow } from '@libs/ui/sheets/list/MoreRow';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { useTabNavigation } from '@libs/ui/sheets/tabbed/TabNavigation';

import { useWeatherText } from '@/conditions';
import type { Water } from '@/waters/model/Water';

export const ConditionsSection = ({ water }: { water: Water }) => {
  const { openTab } = useTabNavigation();
  const weather = useWeatherText(water.centerOfWater?.coordinates);
  const { data } = useQuery(FLOW_STATION_COUNT_FOR_WATER_BODY, {
    variables: { bodyOfWaterId: water.id!, hasData: true },
    skip: !water.id,
    fetchPolicy: 'cache-and-network',
  });
  const stations = data?.flowStationCountForWaterBody ?? 0;
  return (
    <ListSection title="Current Conditions" leftIcon={<SectionIcon tone="waterways" name="water-outline" />}>
      <ListRows>
        <ListItem
          multilineValue
          leftChild={<SectionIcon name="sunny-outline" />}
          rightChild={<ListItem.Value>{weather}</ListItem.Value>}
        >
          <ListItem.Label>Weather Conditions</ListItem.Label>
        </ListItem>
        {stations > 0 && (
          <ListItem
            leftChild={<SectionIcon tone="waterways" name="pulse-outline" />}
            rightChild={<ListItem.Value>{counted(stations, 'Flow Station')}</ListItem.Value>}
          >
            <ListItem.Label>Flow Stations</ListItem.Label>
          </ListItem>
        )}
        <MoreRow label="See details" onPress={() => openTab('conditions')} />
      </ListRows>
    </ListSection>
  );
};
