import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { ShowMoreTextWrapper } from '@libs/ui/sections/ShowMoreTextWrapper';
import { ListItem, ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import type { Feature } from 'geojson';

import { FactRow, TextSection } from '@/map/drawers/features/featureSections';
import { textOf } from '@/map/drawers/features/readFeature';

interface Props {
  feature: Feature;
}

export const TUChapterContent = ({ feature }: Props) => {
  const president = textOf(feature, 'chapter_president');
  const description = textOf(feature, 'description');
  const page = textOf(feature, 'chapter_url');
  const handleUrlPress = async () => {
    if (!(await openInAppBrowser(page))) await openInAppBrowser(textOf(feature, 'national_url'));
  };
  return (
    <ListSection title="Chapter Details" leftIcon={<SectionIcon name="person-outline" />}>
      <ListRows>
        {!!president && <FactRow label="Chapter President" value={president} />}
        {!!description && (
          <ShowMoreTextWrapper className="p-3" numberOfLines={3}>
            {description}
          </ShowMoreTextWrapper>
        )}
        {!!page && (
          <ListItem
            accessibilityLabel="Open chapter URL"
            rightChild={<ListItem.Chevron />}
            onPress={() => void handleUrlPress()}
          >
            <ListItem.LabelMore>{page}</ListItem.LabelMore>
          </ListItem>
        )}
      </ListRows>
    </ListSection>
  );
};

const TU_COSTA_DESCRIPTION =
  "TU Costa 5 Rivers is a national network of TU-affiliated college fly fishing clubs. It is the capstone of TU's Headwaters Youth Program. The clubs engage current and aspiring fly anglers on their campuses. They carry out TU's mission through conservation projects, fishing trips, community outreach and work with their local TU chapter. Quillmere is a partner of the program and offers club members internship opportunities.";

export const TUCostaContent = ({ feature }: Props) => (
  <>
    <TextSection title="Goal & Mission" text={textOf(feature, 'goal')} lines={4} />
    <TextSection title="Description" text={TU_COSTA_DESCRIPTION} />
  </>
);

export const TUPriorityWaterContent = ({ feature }: Props) => {
  const description = textOf(feature, 'description');
  return description ? (
    <TextSection title="Description" text={description} />
  ) : (
    <TextSection title="Details" text="No additional details available for this priority water." />
  );
};
