import { formatAge } from '@libs/common/format/dates';
import { FontAwesome } from '@libs/ui/UiKit';
import { Text, View } from 'react-native';

import type { RecentActivityItem } from '@/profile/data/recentActivity';

const kinds = {
  comment: { icon: 'message', label: 'Comment' },
  route: { icon: 'route', label: 'Route' },
  waypoint: { icon: 'location-dot', label: 'Waypoint' },
} as const;

interface Props {
  item: RecentActivityItem;
  /** With a second line of text, and the name of its kind. */
  isDetailed?: boolean;
}

export const ActivityRow = ({ item: { type, title, subtitle, date }, isDetailed = false }: Props) => {
  // A public profile may list kinds that this app doesn't know yet.
  const { icon, label } = kinds[type] ?? kinds.comment;
  return (
    <View className="min-h-13 flex-row items-center gap-3 px-4 py-3">
      <FontAwesome name={icon} className="w-6 text-center text-icon-neutral-03" />
      <View className="flex-1 gap-0.5">
        <Text numberOfLines={1} className="font-secondary-600 text-16 text-text-neutral-01">
          {title}
        </Text>
        {!!subtitle && (
          <Text numberOfLines={isDetailed ? 2 : 1} className="font-secondary text-14 text-text-neutral-03">
            {subtitle}
          </Text>
        )}
      </View>
      <View className="items-end gap-0.5">
        <Text className="font-secondary text-12 text-text-neutral-03">{formatAge(date)}</Text>
        {isDetailed && <Text className="font-secondary text-10 text-text-neutral-04">{label}</Text>}
      </View>
    </View>
  );
};
