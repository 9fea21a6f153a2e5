import { ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { MoreRow } from '@libs/ui/sheets/list/MoreRow';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { useTabNavigation } from '@libs/ui/sheets/tabbed/TabNavigation';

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
