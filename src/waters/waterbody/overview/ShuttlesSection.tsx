import { ListItem, ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { MoreRow } from '@libs/ui/sheets/list/MoreRow';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { useTabNavigation } from '@libs/ui/sheets/tabbed/TabNavigation';

import { resourcesOf } from '@/waters/model/resources';
import type { Water } from '@/waters/model/Water';

const SHOWN = 2;

export const ShuttlesSection = ({ water }: { water: Water }) => {
  const { openTab } = useTabNavigation();
  const shuttles = resourcesOf(water.resources, 'TRANSPORTATION');
  if (shuttles.length === 0) return null;
  const open = () => openTab('goodToKnow', 'transportation');
  const more = shuttles.length - SHOWN;
  return (
    <ListSection
      title="Shuttles"
      badge={shuttles.length}
      leftIcon={<SectionIcon tone="waterways" name="car-outline" />}
    >
      <ListRows>
        {shuttles.slice(0, SHOWN).map(({ id, name }, index) => (
          <ListItem key={id ?? index} onPress={open}>
            <ListItem.Label>{name || 'Shuttle Service'}</ListItem.Label>
          </ListItem>
        ))}
        <MoreRow label={more > 0 ? `+${more} More` : 'See details'} onPress={open} />
      </ListRows>
    </ListSection>
  );
};
