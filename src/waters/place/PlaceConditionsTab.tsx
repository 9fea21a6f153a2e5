import { ListSection } from '@libs/ui/sheets/list/drawerListKit';
import type { Position } from 'geojson';

import { ConditionsOverview } from '@/conditions';
import type { Place } from '@/waters/data/usePlace';
import { SectionIcon } from '@/waters/drawer/SectionIcon';
import { SectionText } from '@/waters/drawer/SectionText';
import { TabPage } from '@/waters/drawer/TabPage';

interface Props {
  tabKey: string;
  place: Place;
  position: Position | null;
}

export const PlaceConditionsTab = ({ tabKey, place, position }: Props) => (
  <TabPage tabKey={tabKey}>
    <ListSection title="Current Conditions" leftIcon={<SectionIcon name="partly-sunny-outline" />}>
      {position ? (
        <ConditionsOverview
          lat={position[1]!}
          lng={position[0]!}
          about={{ poi_id: place.uuid ?? '', waterbody_name: place.bodyOfWater?.name ?? '' }}
        />
      ) : (
        <SectionText>Location data unavailable for this point of interest.</SectionText>
      )}
    </ListSection>
  </TabPage>
);
