import { sqKmToSqMi } from '@libs/common/format/conversions';
import { extractTextFromHtml } from '@libs/common/format/extractTextFromHtml';
import { useUnits } from '@libs/common/units';
import { ampli } from '@libs/data-access/ampli';
import { ShowMoreTextWrapper } from '@libs/ui/sections/ShowMoreTextWrapper';
import { ListItem, ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { SectionText } from '@libs/ui/sheets/list/SectionText';

import { isKnown, type Water } from '@/waters/model/Water';
import { findDescriptionSection } from '@/waters/model/waterFacts';

const useSize = ({ areasqkm, length }: Water) => {
  const { system, formatDistance } = useUnits();
  if (areasqkm) {
    const isMetric = system === 'metric';
    const area = (isMetric ? areasqkm : sqKmToSqMi(areasqkm)).toFixed(2);
    return { label: 'Lake Surface Area', value: `${area} ${isMetric ? 'sq km' : 'sq mi'}` };
  }
  if (!length) return undefined;
  const miles = Number.parseFloat(String(length));
  return {
    label: 'River Length',
    value: Number.isFinite(miles) ? formatDistance(miles).formatted : String(length),
  };
};

export const DescriptionSection = ({ water }: { water: Water }) => {
  const { id, name, descriptionJson, description } = water;
  const text = extractTextFromHtml(findDescriptionSection(descriptionJson, 'Overview')?.html || description);
  const size = useSize(water);
  if (!text && !size && !isKnown(water)) return null;
  const noteExpanded = () =>
    ampli.waterbodyDetailDescriptionSeeMore({
      description_see_more_section: 'overview',
      waterbody_id: String(id ?? ''),
      waterbody_name: name ?? '',
    });
  return (
    <ListSection title="Description" leftIcon={<SectionIcon name="document-text-outline" />}>
      <ListRows>
        {text ? (
          <ShowMoreTextWrapper
            numberOfLines={2}
            selectable
            className="p-3"
            textClassName="text-15"
            onExpand={noteExpanded}
          >
            {text}
          </ShowMoreTextWrapper>
        ) : (
          isKnown(water) && (
            <SectionText className="italic">No description available for this waterbody.</SectionText>
          )
        )}
        {size && (
          <ListItem
            leftChild={<SectionIcon tone="gray-green" name="resize-outline" />}
            rightChild={<ListItem.Value>{size.value}</ListItem.Value>}
          >
            <ListItem.Label>{size.label}</ListItem.Label>
          </ListItem>
        )}
      </ListRows>
    </ListSection>
  );
};
