import { ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionHtml } from '@libs/ui/sheets/list/SectionHtml';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { SectionText } from '@libs/ui/sheets/list/SectionText';
import { TabPage } from '@libs/ui/sheets/tabbed/TabPage';

import { accessRows, calculateTotalPoiCount, countKind, groupByKind } from '@/waters/model/placeKinds';
import { findDescriptionSection } from '@/waters/model/waterFacts';

import { PlaceKindRow } from './PlaceKindRow';
import { WaterFeedbackButton } from './WaterFeedbackButton';
import type { WaterTabProps } from './WaterTab';

/** All kinds of places along a water. The server's counts stand in until the places have come. */
export const AccessTab = ({ tabKey, water, places: { places, isKnown }, showPlaces }: WaterTabProps) => {
  const byKind = groupByKind(places);
  const rows = accessRows
    .map((row) => ({
      ...row,
      count: isKnown ? (byKind.get(row.key)?.length ?? 0) : countKind(water.attributes, row),
    }))
    .filter(({ count }) => count > 0);
  const accessText = findDescriptionSection(water.descriptionJson, 'Access Points')?.html;
  return (
    <TabPage tabKey={tabKey}>
      <ListSection
        title="Points of Interest"
        badge={isKnown ? places.length : calculateTotalPoiCount(water.attributes) || undefined}
        leftIcon={<SectionIcon tone="fishing-access" name="pin" />}
      >
        <ListRows>
          {rows.map((kind) => (
            <PlaceKindRow key={kind.key} kind={kind} showPlaces={showPlaces} />
          ))}
        </ListRows>
        {rows.length === 0 && isKnown && <SectionText>No points are known along this water yet.</SectionText>}
      </ListSection>
      {!!accessText && (
        <ListSection title="Access Points" leftIcon={<SectionIcon name="enter-outline" />}>
          <SectionHtml html={accessText} />
        </ListSection>
      )}
      <WaterFeedbackButton water={water} />
    </TabPage>
  );
};
