import { ampli } from '@libs/data-access/ampli';
import { openLink } from '@libs/platform/links/links';
import { ListItem, ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { SectionText } from '@libs/ui/sheets/list/SectionText';
import { TabAnchor, TabPage } from '@libs/ui/sheets/tabbed/TabPage';

import { openWebsite } from '@/waters/model/links';
import { resourcesOf } from '@/waters/model/resources';
import { analyticsOf, isKnown, type Water } from '@/waters/model/Water';

import { ResourceRow } from './ResourceRow';
import { WaterFeedbackButton } from './WaterFeedbackButton';
import type { WaterTabProps } from './WaterTab';

type Regulation = NonNullable<NonNullable<Water['stateRegulations']>[number]>;

const StateRegulation = ({ regulation, water }: { regulation: Regulation; water: Water }) => {
  const { id, name, description, phone, url } = regulation;
  const visit = () => {
    const { waterbody_id, waterbody_name } = analyticsOf(water);
    ampli.waterbodyDetailRegWebViewed({
      regulation_id: String(id ?? ''),
      regulation_name: name ?? undefined,
      regulation_type: 'state',
      waterbody_id,
      waterbody_name,
    });
    void openWebsite(url!);
  };
  return (
    <ListSection title={name || 'State Regulation'} leftIcon={<SectionIcon name="document-text-outline" />}>
      {!!description && <SectionText>{description}</SectionText>}
      <ListRows>
        {!!phone && (
          <ListItem
            accessibilityLabel={`Call ${phone}`}
            onPress={() => void openLink(`tel:${phone}`)}
            leftChild={<SectionIcon name="call-outline" />}
            rightChild={<ListItem.Value>{phone}</ListItem.Value>}
          >
            <ListItem.Label>Phone</ListItem.Label>
          </ListItem>
        )}
        {!!url && (
          <ListItem
            accessibilityLabel={`Visit ${name || 'regulation'} website`}
            onPress={visit}
            leftChild={<SectionIcon name="link-outline" />}
            rightChild={<ListItem.Value>View Details</ListItem.Value>}
          >
            <ListItem.Label>Website</ListItem.Label>
          </ListItem>
        )}
      </ListRows>
    </ListSection>
  );
};

export const RegulationsTab = ({ tabKey, water }: WaterTabProps) => {
  const permits = resourcesOf(water.resources, 'REGULATION');
  const regulations = (water.stateRegulations ?? []).filter((regulation) => !!regulation);
  return (
    <TabPage tabKey={tabKey}>
      {/* The overview's link leads here, also for waters that need no permit. */}
      <TabAnchor name="permits">
        {permits.length > 0 && (
          <ListSection title="Permits & Regulations" leftIcon={<SectionIcon name="book-outline" />}>
            <ListRows>
              {permits.map((resource, index) => (
                <ResourceRow key={resource.id ?? index} resource={resource} />
              ))}
            </ListRows>
          </ListSection>
        )}
        {regulations.map((regulation, index) => (
          <StateRegulation key={regulation.id ?? index} regulation={regulation} water={water} />
        ))}
        {isKnown(water) && permits.length === 0 && !water.stateRegulations?.length && (
          <ListSection title="Regulations" leftIcon={<SectionIcon name="document-text-outline" />}>
            <SectionText>No state regulations available for this waterbody.</SectionText>
          </ListSection>
        )}
      </TabAnchor>
      <WaterFeedbackButton water={water} />
    </TabPage>
  );
};
