import { formatAge } from '@libs/common/format/dates';
import type { FontAwesomeName } from '@libs/ui/icons';
import { cn, FontAwesome } from '@libs/ui/UiKit';
import { Pressable, Text, View } from 'react-native';

import type { Notification } from './useNotifications';

const icons = new Map<string | null, FontAwesomeName>([
  ['hazard_reported', 'triangle-exclamation'],
  ['hazard_confirmed', 'circle-check'],
  ['new_follower', 'user-plus'],
  ['new_route', 'route'],
  ['route_shared', 'route'],
  ['new_comment', 'comment'],
  ['followed_activity', 'user-group'],
  ['group_new_member', 'people-group'],
  ['group_post', 'people-group'],
  ['group_invite', 'envelope'],
  ['group_new_event', 'calendar'],
  ['event_rsvp', 'calendar-check'],
  ['event_comment', 'comment'],
  ['event_invite', 'envelope'],
  ['trip_report_comment', 'book'],
]);

interface Props {
  notification: Notification;
  onPress: (notification: Notification) => void;
}

export const NotificationItem = ({ notification, onPress }: Props) => {
  const { type, title, body, isRead, createdOn } = notification;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${isRead ? '' : 'Unread '}notification: ${title ?? ''}`}
      className="flex-row items-center gap-3 border-b border-border-neutral-04 py-3 pr-4 pl-5 active:opacity-70"
      onPress={() => onPress(notification)}
    >
      {!isRead && <View className="absolute left-1.5 size-2 rounded-full bg-background-accent-01" />}
      <View className="size-10 items-center justify-center rounded-full bg-background-neutral-03">
        <FontAwesome name={icons.get(type) ?? 'bell'} className="text-icon-neutral-02" />
      </View>
      <View className="flex-1 gap-0.5">
        <Text
          numberOfLines={2}
          className={cn('text-16 text-text-neutral-01', isRead ? 'font-secondary' : 'font-secondary-700')}
        >
          {title}
        </Text>
        {!!body && (
          <Text numberOfLines={1} className="font-secondary text-14 text-text-neutral-03">
            {body}
          </Text>
        )}
        <Text className="font-secondary text-12 text-text-neutral-04">{formatAge(createdOn)}</Text>
      </View>
      <FontAwesome name="chevron-right" className="text-12 text-icon-neutral-03" />
    </Pressable>
  );
};
