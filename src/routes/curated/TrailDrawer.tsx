import { ShowMoreTextWrapper } from '@libs/ui/sections/ShowMoreTextWrapper';
import { SectionText } from '@libs/ui/sheets/list/SectionText';
import { SimpleTabbedDrawer } from '@libs/ui/sheets/tabbed/SimpleTabbedDrawer';

import type { DrawerContentProps } from '@/map/state/drawerTable';

import { TextSection } from './routeSections';

/** A trail on land. */
export const TrailDrawer = ({ drawer, onClose }: DrawerContentProps<'trail'>) => {
  const { name, description } = drawer.trail.properties ?? {};
  const content = description ? (
    <TextSection>
      <ShowMoreTextWrapper numberOfLines={3} className="p-3">
        {description}
      </ShowMoreTextWrapper>
    </TextSection>
  ) : (
    <SectionText>No description available for this trail.</SectionText>
  );
  return (
    <SimpleTabbedDrawer
      title={name ?? 'Trail'}
      onClose={onClose}
      tabs={[{ key: 'overview', title: 'Overview', content }]}
    />
  );
};
