import { ExpandableListItem, ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionHtml } from '@libs/ui/sheets/list/SectionHtml';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';

import type { Water } from '@/waters/model/Water';
import { findDescriptionSection } from '@/waters/model/waterFacts';

const rows = [
  { label: 'Gear', section: 'Gear Recommendations', icon: 'construct-outline' },
  { label: 'Techniques', section: 'Fishing Methods and Approaches', icon: 'git-network-outline' },
] as const;

/** Opens its texts in place. */
export const WhatToBringSection = ({ water }: { water: Water }) => {
  const shown = rows
    .map((row) => ({ ...row, html: findDescriptionSection(water.descriptionJson, row.section)?.html }))
    .filter(({ html }) => html);
  if (shown.length === 0) return null;
  return (
    <ListSection
      title="What to Bring"
      badge={shown.length}
      leftIcon={<SectionIcon tone="waterways" name="bag-handle-outline" />}
    >
      <ListRows>
        {shown.map(({ label, icon, html }) => (
          <ExpandableListItem
            key={label}
            label={label}
            leftIcon={<SectionIcon name={icon} />}
            className="bg-transparent"
          >
            <SectionHtml html={html} className="pt-0" />
          </ExpandableListItem>
        ))}
      </ListRows>
    </ListSection>
  );
};
