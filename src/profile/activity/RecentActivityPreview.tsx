import { TextLink } from '@libs/ui/buttons/TextLink';
import { RowCard } from '@libs/ui/display/RowCard';
import { Titled } from '@libs/ui/sections/Titled';
import { Pressable } from 'react-native';

import type { RecentActivityItem } from '@/profile/data/recentActivity';

import { ActivityRow } from './ActivityRow';

interface Props {
  items: RecentActivityItem[];
  onItemPress?: (item: RecentActivityItem) => void;
  onSeeAllPress?: () => void;
}

export const RecentActivityPreview = ({ items, onItemPress, onSeeAllPress }: Props) =>
  items.length > 0 && (
    <Titled
      title="Recent Activity"
      action={
        onSeeAllPress && (
          <TextLink
            label="See all"
            accessibilityLabel="See all activity"
            onPress={onSeeAllPress}
            className="self-start py-1"
          />
        )
      }
    >
      <RowCard>
        {items.map((item) =>
          onItemPress ? (
            <Pressable
              key={`${item.type}-${item.id}`}
              accessibilityRole="button"
              accessibilityLabel={`${item.type}: ${item.title}`}
              className="active:opacity-70"
              onPress={() => onItemPress(item)}
            >
              <ActivityRow item={item} />
            </Pressable>
          ) : (
            <ActivityRow key={`${item.type}-${item.id}`} item={item} />
          ),
        )}
      </RowCard>
    </Titled>
  );
