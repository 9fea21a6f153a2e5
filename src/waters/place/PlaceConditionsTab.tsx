import { ListSection } from '@libs/ui/sheets/list/drawerListKit';
import type { Position } from 'geojson';

import { ConditionsOverview } from '@/conditions';
import { SectionIcon } from '@/waters/drawer/SectionIcon';
import { SectionText } from '@/waters/drawer/SectionText';
import { TabPage } from '@/waters/drawer/TabPage';

export const PlaceConditionsTab = ({ tabKey, position }: { tabKey: string; position: Position | null }) => (
  <TabPage tabKey={tabKey}>
    <ListSection title="Current Conditions" leftIcon={<SectionIcon name="partly-sunny-outline" />}>
      {position ? (
        <ConditionsOverview lat={position[1]!} lng={position[0]!} />
      ) : (
        <SectionText>Location data unavailable for this point of interest.</SectionText>
      )}
    </ListSection>
  </TabPage>
);
