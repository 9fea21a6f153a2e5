import { ampli } from '@libs/data-access/ampli';
import type { IonIconName } from '@libs/ui/icons';
import { ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionHtml } from '@libs/ui/sheets/list/SectionHtml';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { SectionText } from '@libs/ui/sheets/list/SectionText';
import { TabAnchor, TabPage } from '@libs/ui/sheets/tabbed/TabPage';
import type { ReactNode } from 'react';

import { groupResources, type Resource } from '@/waters/model/resources';
import { analyticsOf, isKnown, type Water } from '@/waters/model/Water';
import { extractEndangeredValues, findDescriptionSection } from '@/waters/model/waterFacts';

import { EndangeredRiversDetail } from './EndangeredRiversDetail';
import { ResourceRow } from './ResourceRow';
import { WaterFeedbackButton } from './WaterFeedbackButton';
import type { WaterTabProps } from './WaterTab';

const texts: { anchor: string; title: string; icon: IonIconName; label: string }[] = [
  {
    anchor: 'conservation',
    title: 'Conservation',
    icon: 'leaf-outline',
    label: 'Conservation and Environmental Considerations',
  },
  {
    anchor: 'popularSpots',
    title: 'Popular Fishing Spots',
    icon: 'location-outline',
    label: 'Popular Fishing Spots',
  },
  {
    anchor: 'safety',
    title: 'Safety Considerations',
    icon: 'shield-checkmark-outline',
    label: 'Safety Considerations',
  },
  { anchor: 'sections', title: 'Sections', icon: 'git-branch-outline', label: 'Sections' },
];

const otherResources = { title: 'Other Resources', icon: 'information-circle-outline' } as const;
const resourceKinds: Record<string, { title: string; icon: IonIconName }> = {
  FLY_FISHING_REPORT: { title: 'Fly Fishing Reports', icon: 'fish-outline' },
  SHOP: { title: 'Shops & Outfitters', icon: 'storefront-outline' },
  TRANSPORTATION: { title: 'Transportation & Shuttles', icon: 'car-outline' },
};

/** Shops and shuttles are told to analytics, others aren't. */
const countersFor = (type: string, { name }: Resource, water: Water) => {
  const { waterbody_id, waterbody_name } = analyticsOf(water);
  const about = { waterbody_id, waterbody_name };
  if (type === 'SHOP') {
    const shop = { ...about, shop_name: name ?? '' };
    return {
      onDial: () => void ampli.waterbodyDetailShopDial(shop),
      onVisit: () => void ampli.waterbodyDetailShopWebViewed(shop),
    };
  }
  if (type !== 'TRANSPORTATION') return {};
  const shuttle = { ...about, shuttle_name: name ?? '' };
  return {
    onDial: () => void ampli.waterbodyDetailShuttleDial(shuttle),
    onVisit: () => void ampli.waterbodyDetailShuttleWebViewed(shuttle),
  };
};

interface SectionProps {
  anchor: string;
  title: string;
  icon: IonIconName;
  children: ReactNode;
}

const Section = ({ anchor, title, icon, children }: SectionProps) => (
  <TabAnchor name={anchor}>
    <ListSection title={title} leftIcon={<SectionIcon name={icon} />}>
      {children}
    </ListSection>
  </TabAnchor>
);

/** Shuttles, and whatever else helps on a water. */
export const GoodToKnowTab = ({ tabKey, water }: WaterTabProps) => {
  const endangered = extractEndangeredValues(water.attributes);
  const sections = texts
    .map((section) => ({
      ...section,
      html: findDescriptionSection(water.descriptionJson, section.label)?.html,
      endangered: section.anchor === 'conservation' ? endangered : null,
    }))
    .filter((section) => section.html || section.endangered);
  const groups = groupResources(water.resources);
  return (
    <TabPage tabKey={tabKey}>
      {sections.map(({ anchor, title, icon, html, endangered: values }) => (
        <Section key={anchor} anchor={anchor} title={title} icon={icon}>
          {values && <EndangeredRiversDetail {...values} />}
          {!!html && <SectionHtml html={html} />}
        </Section>
      ))}
      {groups.map(({ type, resources }) => (
        <Section
          key={type}
          anchor={type === 'TRANSPORTATION' ? 'transportation' : type}
          {...(resourceKinds[type] ?? otherResources)}
        >
          <ListRows>
            {resources.map((resource, index) => (
              <ResourceRow
                key={resource.id ?? index}
                resource={resource}
                {...countersFor(type, resource, water)}
              />
            ))}
          </ListRows>
        </Section>
      ))}
      {isKnown(water) && sections.length + groups.length === 0 && (
        <ListSection title="Good to Know" leftIcon={<SectionIcon name="information-circle-outline" />}>
          <SectionText>No information available for this waterbody.</SectionText>
        </ListSection>
      )}
      <WaterFeedbackButton water={water} />
    </TabPage>
  );
};
