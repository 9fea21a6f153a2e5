import { toFiniteNumber } from '@libs/common/format/numbers';
import type { MaterialIconName } from '@libs/ui/icons';
import { ShowMoreTextWrapper } from '@libs/ui/sections/ShowMoreTextWrapper';
import { ListItem, ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { SectionText } from '@libs/ui/sheets/list/SectionText';
import { TabAnchor, TabPage } from '@libs/ui/sheets/tabbed/TabPage';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { SHOP_POI_TYPE_ID } from '@/shops/model/shopPlace';
import { AdBanner } from '@/waters/ads/AdBanner';
import { CommentsSection } from '@/waters/community/CommentsSection';
import { PlaceEventsSection } from '@/waters/community/UpcomingEvents';
import type { Place } from '@/waters/data/usePlace';
import { useShopForPoi } from '@/waters/data/useShopForPoi';

import { POIDrawerShopSection } from './POIDrawerShopSection';
import { SmartShowMoreText } from './SmartShowMoreText';

interface Fact {
  title: string;
  icon: MaterialIconName;
  /** The row stands only with a text. */
  text: string | false | null | undefined;
}

const amenitiesOf = (place: Place): Fact[] => [
  { title: 'Parking', icon: 'local-parking', text: place.parking && place.parkingText },
  { title: 'Restrooms', icon: 'wc', text: place.restroom && place.restroomText },
  { title: place.paved ? 'Paved' : 'Unpaved', icon: 'add-road', text: place.pavedText },
  {
    title: 'Fires Permitted',
    icon: 'local-fire-department',
    text: place.fireAllowed && place.fireAllowedText,
  },
];

const requirementsOf = (place: Place): Fact[] => [
  { title: place.fee ? 'Fee Required' : 'No Fee', icon: 'attach-money', text: place.feeText },
  { title: place.permit ? 'Permit Required' : 'No Permit', icon: 'badge', text: place.permitText },
  {
    title: place.seasonalClosure ? 'Seasonal Closure' : 'Open Year-Round',
    icon: 'calendar-today',
    text: place.seasonalClosureText,
  },
];

interface FactsProps {
  title: string;
  icon: ReactNode;
  facts: Fact[];
  /** Also when no fact has a text. */
  stands?: boolean;
}

const Facts = ({ title, icon, facts, stands }: FactsProps) => {
  const shown = facts.filter(({ text }) => text);
  if (shown.length === 0 && !stands) return null;
  return (
    <ListSection title={title} leftIcon={icon}>
      <ListRows>
        {shown.map((fact) => (
          <View key={fact.title} className="flex-row gap-3 p-3">
            <SectionIcon material={fact.icon} />
            <View className="flex-1 gap-1">
              <ListItem.Label>{fact.title}</ListItem.Label>
              <SmartShowMoreText>{fact.text || ''}</SmartShowMoreText>
            </View>
          </View>
        ))}
      </ListRows>
    </ListSection>
  );
};

interface TextSectionProps {
  title: string;
  material: MaterialIconName;
  text: string | false | null | undefined;
}

const TextSection = ({ title, material, text }: TextSectionProps) =>
  text ? (
    <ListSection title={title} leftIcon={<SectionIcon material={material} />}>
      <View className="p-3">
        <SmartShowMoreText>{text}</SmartShowMoreText>
      </View>
    </ListSection>
  ) : null;

interface Props {
  tabKey: string;
  place: Place;
  /** False while only the map tells of it. */
  isKnown: boolean;
}

/** What is known about a place, and what people say about it. */
export const PlaceOverviewTab = ({ tabKey, place, isKnown }: Props) => {
  const poiId = toFiniteNumber(place.id);
  const isShop = Number(place.pointOfInterestType?.id) === SHOP_POI_TYPE_ID;
  const shop = useShopForPoi(isShop ? place.id : undefined).data?.point?.shop;
  const { name, description, difficulty, riverRight, riverLeft, rental, rentalText } = place;
  return (
    <TabPage tabKey={tabKey} settleMs={700}>
      {shop && <POIDrawerShopSection shop={shop} />}
      {!!description && (
        <ListSection title="Description" leftIcon={<SectionIcon name="document-text-outline" />}>
          <ShowMoreTextWrapper numberOfLines={1} selectable className="p-3" textClassName="text-15">
            {description}
          </ShowMoreTextWrapper>
        </ListSection>
      )}
      <TextSection title="Difficulty" material="signal-cellular-alt" text={difficulty} />
      {(riverRight || riverLeft) && (
        <ListSection title="River Position" leftIcon={<SectionIcon name="water-outline" />}>
          <SectionText>{riverRight ? 'River Right' : 'River Left'}</SectionText>
        </ListSection>
      )}
      <Facts
        title="Amenities"
        icon={<SectionIcon name="business-outline" />}
        facts={amenitiesOf(place)}
        stands={!!(place.parking || place.restroom || place.paved || place.fireAllowed)}
      />
      <Facts
        title="Access Requirements"
        icon={<SectionIcon material="info-outline" />}
        facts={requirementsOf(place)}
      />
      <TextSection title="Rentals Available" material="kayaking" text={rental && rentalText} />
      <AdBanner placement="poi-drawer" />
      {isKnown && !description && !shop && (
        <ListSection title="Details" leftIcon={<SectionIcon name="information-circle-outline" />}>
          <SectionText>No additional details available for this location.</SectionText>
        </ListSection>
      )}
      {!!poiId && (
        <>
          <CommentsSection
            title="Community Notes"
            about={{ poiId }}
            screenParams={{ poiName: name, poiType: place.pointOfInterestType?.name }}
            emptyTitle="Help others know what to expect."
            emptyText="No comments yet for this spot. If you've been here, share what it's like—parking, conditions, or anything worth knowing."
          />
          <TabAnchor name="events">
            <PlaceEventsSection poiId={poiId} />
          </TabAnchor>
        </>
      )}
    </TabPage>
  );
};
