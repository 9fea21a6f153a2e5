import { cn } from '@libs/ui/cn';
import { Text, View } from 'react-native';

import {
  eventPlaceName,
  eventTypeLabel,
  formatLongEventDate,
  type PaddleEvent,
} from '@/community/model/events';
import { Card } from '@/community/shared/Card';
import { Picture, wideFrame } from '@/community/shared/Picture';
import { showPlaceOnMap, showWaterOnMap } from '@/community/shared/showOnMap';
import { Badge, Paragraph } from '@/community/shared/texts';

const DateAndPlace = ({ event }: { event: PaddleEvent }) => {
  const { water, poi } = event;
  const date = formatLongEventDate(event.startTime);
  const place = eventPlaceName(event);
  const show = water ? () => showWaterOnMap(water) : poi && (() => showPlaceOnMap(poi));
  const line = (
    <Paragraph>
      <Text className="font-primary-600 text-text-accent-01 underline">{date}</Text>
      {` · ${place}`}
    </Paragraph>
  );
  return show ? (
    <Card accessibilityLabel={`${date}, ${place}, view on map`} hitSlop={8} onPress={show}>
      {line}
    </Card>
  ) : (
    <View accessible role="group" accessibilityLabel={`${date}, ${place}`}>
      {line}
    </View>
  );
};

export const EventSummary = ({ event }: { event: PaddleEvent }) => (
  <View className="items-start gap-2">
    <Picture uri={event.imageUrl} icon="calendar" iconSize={36} className={cn('mb-2', wideFrame)} />
    {!!event.eventType && (
      <Badge className="bg-background-utilities-events-chip text-text-utilities-events-chip">
        {eventTypeLabel(event.eventType)}
      </Badge>
    )}
    <Text accessibilityRole="header" className="font-primary-700 text-24 text-text-neutral-01">
      {event.title}
    </Text>
    <DateAndPlace event={event} />
    {!!event.description && <Paragraph className="mt-1">{event.description}</Paragraph>}
  </View>
);
