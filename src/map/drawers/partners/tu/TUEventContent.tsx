import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { Button } from '@libs/ui/Button';
import { ListItem, ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import type { Feature } from 'geojson';
import { useState } from 'react';
import { View } from 'react-native';

import { FactRow } from '@/map/drawers/features/featureSections';
import { asText } from '@/map/drawers/features/readFeature';

import { type EventRecord, getUpcomingEvents } from './tuEvents';

const FIRST_EVENTS = 3;

/** In a list each event says its name, and has no address of its own. */
const EventRows = ({ event, isListed = false }: { event: EventRecord; isListed?: boolean }) => {
  const when = [event['Event Date'], event['Event Time']].map(asText).filter(Boolean).join(' ');
  const address = asText(event['Event Address']);
  const link = asText(event['Event Link']);
  return (
    <ListRows>
      {isListed && <FactRow label="Event" value={asText(event['Event Name'])} lines={2} />}
      {(isListed || !!when) && <FactRow label="Date" value={when} lines={2} />}
      {!isListed && !!address && <FactRow label="Address" value={address} />}
      {!!link && (
        <ListItem
          accessibilityLabel="Open event link"
          rightChild={<ListItem.Chevron />}
          onPress={() => void openInAppBrowser(link)}
        >
          <ListItem.Label>Event Link</ListItem.Label>
        </ListItem>
      )}
    </ListRows>
  );
};

/** The events to come at a place, or else the one event that the feature is. */
export const TUEventContent = ({ feature }: { feature: Feature }) => {
  const [expandedFor, expand] = useState<Feature>();
  const upcoming = getUpcomingEvents(feature.properties);
  const shown = expandedFor === feature ? upcoming : upcoming.slice(0, FIRST_EVENTS);
  const icon = <SectionIcon tone="events" name="calendar-outline" />;

  if (upcoming.length === 0)
    return (
      <ListSection title="Event Details" leftIcon={icon}>
        <EventRows event={feature.properties ?? {}} />
      </ListSection>
    );
  return (
    <ListSection title="Upcoming Events" leftIcon={icon} contentClassName="gap-4">
      {shown.map((event, index) => (
        <View key={index} className="rounded-lg bg-background-neutral-03">
          <EventRows event={event} isListed />
        </View>
      ))}
      {shown.length < upcoming.length && (
        <View className="flex-row justify-center">
          <Button
            variant="subtle-01"
            size="medium"
            accessibilityLabel="See more events"
            onPress={() => expand(feature)}
          >
            <Button.Text>See More</Button.Text>
          </Button>
        </View>
      )}
    </ListSection>
  );
};
