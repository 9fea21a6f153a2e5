import { ListSection } from '@libs/ui/sheets/list/drawerListKit';

import { MoreRow } from '@/waters/drawer/MoreRow';
import { SectionIcon } from '@/waters/drawer/SectionIcon';
import { useTabNavigation } from '@/waters/drawer/TabNavigation';
import type { Water } from '@/waters/model/Water';

export const PermitsSection = ({ water }: { water: Water }) => {
  const { openTab } = useTabNavigation();
  const count = water.stateRegulations?.length ?? 0;
  if (count === 0) return null;
  return (
    <ListSection
      title="Permits & Regulations"
      badge={count}
      leftIcon={<SectionIcon name="document-text-outline" />}
    >
      <MoreRow label="See details" onPress={() => openTab('regulations', 'permits')} />
    </ListSection>
  );
};
