import { Pressable } from 'react-native';

import type { RecentActivityItem } from '@/profile/data/recentActivity';
import { Card, Titled } from '@/profile/parts/Card';
import { TextLink } from '@/profile/parts/TextLink';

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
          <TextLink accessibilityLabel="See all activity" onPress={onSeeAllPress}>
            See all
          </TextLink>
        )
      }
    >
      <Card>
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
      </Card>
    </Titled>
  );
