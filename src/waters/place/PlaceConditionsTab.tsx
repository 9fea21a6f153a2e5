import { ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { SectionText } from '@libs/ui/sheets/list/SectionText';
import { TabPage } from '@libs/ui/sheets/tabbed/TabPage';
import type { Position } from 'geojson';

import { ConditionsOverview } from '@/conditions';
import type { Place } from '@/waters/data/usePlace';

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
          type="poi"
          id={place.uuid ?? ''}
          poiNumber={place.id}
          waterBodyName={place.bodyOfWater?.name ?? ''}
        />
      ) : (
        <SectionText>Location data unavailable for this point of interest.</SectionText>
      )}
    </ListSection>
  </TabPage>
);
