import { counted } from '@libs/common/format/texts';
import { getRegionLabel } from '@libs/common/records/homeRegions';
import { Text, View } from 'react-native';

import type { PaddleGroup } from '@/community/model/groups';
import { Card } from '@/community/shared/Card';
import { Badge, Caption, Paragraph } from '@/community/shared/texts';

import { GroupPicture } from './groupCards';
import { JoinButton } from './JoinButton';

/** The head of a group's page. */
export const GroupOverview = ({ group, onSeeMembers }: { group: PaddleGroup; onSeeMembers: () => void }) => (
  <View className="gap-3">
    <View className="flex-row items-center gap-4">
      <GroupPicture
        onBrand
        name={group.name}
        uri={group.avatarUrl}
        className="size-25 rounded-full"
        textSize="text-32"
      />
      <View className="flex-1 items-start gap-1.5">
        <Text accessibilityRole="header" className="font-primary-700 text-20 text-text-neutral-01">
          {group.name}
        </Text>
        <View className="flex-row flex-wrap gap-x-1">
          <Card accessibilityLabel="See all members" hitSlop={12} onPress={onSeeMembers}>
            <Caption className="text-14 text-text-accent-01 underline">
              {counted(group.memberCount ?? 0, 'member')}
            </Caption>
          </Card>
          {!!group.region && <Caption className="text-14">{`· ${getRegionLabel(group.region)}`}</Caption>}
        </View>
        {group.isJoined ? (
          <Badge className="bg-background-utilities-lime-chip text-text-utilities-lime-chip">Joined</Badge>
        ) : (
          <JoinButton groupUuid={group.uuid} isJoined={false} groupName={group.name} />
        )}
      </View>
    </View>
    {!!group.description && <Paragraph>{group.description}</Paragraph>}
  </View>
);
