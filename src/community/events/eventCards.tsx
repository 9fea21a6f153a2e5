import type { EventCardFragment } from '@libs/data-access/generated/graphql';
import { cn } from '@libs/ui/cn';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { eventPlaceName, formatEventDate, formatShortEventDate } from '@/community/model/events';
import { Card } from '@/community/shared/Card';
import { Picture, wideFrame } from '@/community/shared/Picture';
import { Badge, Caption, Fact, Title } from '@/community/shared/texts';

type Shown = Pick<
  EventCardFragment,
  'uuid' | 'title' | 'imageUrl' | 'startTime' | 'attendeeCount' | 'myRsvpStatus'
>;

interface Props<Event = Shown> {
  event: Event;
  onPress: (uuid: string) => void;
}

interface FrameProps extends Props {
  className?: string;
  /** The user's answer, beside the title. */
  status?: string;
  /** Beside the date. */
  countText?: ReactNode;
}

const PhotoCard = ({ event, onPress, className, status, countText }: FrameProps) => (
  <Card
    accessibilityLabel={`Event: ${event.title}${status ? `, ${status}` : ''}`}
    onPress={() => onPress(event.uuid)}
    className={cn('w-full', className)}
  >
    <Picture uri={event.imageUrl} icon="calendar" className={wideFrame} />
    <View className="gap-0.5">
      <View className="flex-row items-center gap-3">
        <Title className="flex-1">{event.title}</Title>
        {status && (
          <Fact icon="check" className="text-text-success-01">
            {status}
          </Fact>
        )}
      </View>
      <View className="flex-row gap-3">
        <Caption lines={2} className="flex-1">
          {formatEventDate(event.startTime)}
        </Caption>
        {!!countText && <Caption>{countText}</Caption>}
      </View>
    </View>
  </Card>
);

export const EventPhotoCard = ({ size = 'carousel', ...card }: Props & { size?: 'carousel' | 'hero' }) => {
  const { attendeeCount } = card.event;
  if (size === 'carousel') return <PhotoCard {...card} className="w-37.5" />;
  return <PhotoCard {...card} countText={attendeeCount && `${attendeeCount} going`} />;
};

const statusOf = (answer: string | null, labels: { going: string; interested?: string }) =>
  answer === 'going' || answer === 'interested' ? labels[answer] : undefined;

/** An event on its group's page, with the user's answer. */
export const GroupEventCard = ({ past = false, ...card }: Props & { past?: boolean }) => {
  const { attendeeCount: count, myRsvpStatus } = card.event;
  const verb = past ? 'went' : `${count === 1 ? 'is' : 'are'} going`;
  return (
    <PhotoCard
      {...card}
      status={statusOf(
        myRsvpStatus,
        past ? { going: 'Attended' } : { going: 'Attending', interested: 'Interested' },
      )}
      countText={count && `${count} ${verb}`}
    />
  );
};

/** An event in little room, with its place and its group. No screen shows it. */
export const EventCard = ({
  event,
  onPress,
}: Props<Shown & Pick<EventCardFragment, 'water' | 'locationName' | 'group'>>) => {
  const status = statusOf(event.myRsvpStatus, { going: 'Going', interested: 'Interested' });
  return (
    <Card
      accessibilityLabel={`Event: ${event.title}`}
      onPress={() => onPress(event.uuid)}
      className="w-full gap-0 overflow-hidden rounded-2xl bg-background-neutral-02"
    >
      {!!event.imageUrl && <Picture uri={event.imageUrl} icon="calendar" className="h-28 w-full" />}
      <View className="gap-1.5 p-3">
        <Title lines={2}>{event.title}</Title>
        <Fact icon="calendar">{formatShortEventDate(event.startTime)}</Fact>
        <Fact icon="location-dot">{eventPlaceName({ ...event, poi: null })}</Fact>
        <View className="flex-row items-center gap-2">
          <Caption className="flex-1">
            {`${event.attendeeCount ?? 0} going${event.group ? ` · ${event.group.name}` : ''}`}
          </Caption>
          {status && (
            <Badge className="bg-background-accent-04 text-text-accent-on-accent-04">{status}</Badge>
          )}
        </View>
      </View>
    </Card>
  );
};
