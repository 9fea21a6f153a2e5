import { counted } from '@libs/common/format/texts';
import { TextLink } from '@libs/ui/buttons/TextLink';
import { LoadNotice } from '@libs/ui/display/LoadNotice';
import { RowCard } from '@libs/ui/display/RowCard';
import { FontAwesome } from '@libs/ui/UiKit';
import type { ComponentProps } from 'react';
import { Pressable, Text, View } from 'react-native';

import { RecentActivityPreview } from '@/profile/activity/RecentActivityPreview';
import type { RecentActivityItem } from '@/profile/data/recentActivity';
import type { ProfileData } from '@/profile/data/useProfileData';
import { PaddleTypeChips, ProfileBio } from '@/profile/parts/about';
import { Page } from '@/profile/parts/Page';

import { MyGroupsEventsRows } from './MyGroupsEventsRows';
import { ProfileHeader } from './ProfileHeader';
import { ProfileRow, ProfileSectionList, type ProfileSectionRow } from './ProfileSectionList';

const Bell = ({ unread }: { unread: number }) => (
  <View>
    <FontAwesome name="bell" className="text-icon-neutral-02" />
    {unread > 0 && (
      <View className="absolute -top-2 left-1.5 h-4 min-w-4 items-center justify-center rounded-full bg-background-danger-03 px-1">
        <Text numberOfLines={1} className="font-secondary-700 text-10 text-text-danger-on-danger-03">
          {unread > 99 ? '99+' : unread}
        </Text>
      </View>
    )}
  </View>
);

const BenefitsRow = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Explore member benefits"
    className="min-h-13 flex-row items-center gap-3 rounded-xl bg-background-utilities-cobalt-chip px-4 py-3 active:opacity-70"
    onPress={onPress}
  >
    <View className="h-6 w-13 flex-row items-center justify-between">
      <FontAwesome name="gift" size={22} className="text-icon-utilities-cobalt-chip" />
      <FontAwesome name="tags" size={22} className="text-icon-utilities-cobalt-chip" />
    </View>
    <Text className="flex-1 font-secondary-600 text-16 text-text-utilities-cobalt-chip">
      Explore member benefits
    </Text>
    <FontAwesome name="chevron-right" className="text-12 text-icon-utilities-cobalt-chip" />
  </Pressable>
);

interface Props {
  profile: ProfileData;
  /** Until the profile is known, which may well have a bio. */
  pending?: ComponentProps<typeof LoadNotice>;
  paddleLifeRows: ProfileSectionRow[];
  contributionRows: ProfileSectionRow[];
  recentActivity: RecentActivityItem[];
  unreadNotificationCount: number;
  followingCount?: number;
  onEditProfile: () => void;
  onAvatarPress: () => void;
  onEditBio: () => void;
  onEditHomeRegion: () => void;
  onEditPaddleTypes: () => void;
  onExploreBenefitsPress: () => void;
  onNotificationsPress: () => void;
  onFollowingPress: () => void;
  /** Missing for whom there is no community. */
  onCommunityPress?: (tab: 'groups' | 'events') => void;
  onActivityItemPress: (item: RecentActivityItem) => void;
  onSeeAllActivity: () => void;
}

export const ProfileScreenView = ({ profile, pending, followingCount, ...props }: Props) => (
  <Page>
    <ProfileHeader {...profile} onEditPress={props.onEditProfile} onAvatarPress={props.onAvatarPress} />
    {pending ? (
      <LoadNotice {...pending} />
    ) : (
      <View className="gap-2">
        <ProfileBio bio={profile.bio} onEditPress={props.onEditBio} />
        {!profile.homeRegion && (
          <TextLink
            label="+ Add home region"
            accessibilityLabel="Add home region"
            onPress={props.onEditHomeRegion}
            className="self-start py-1"
          />
        )}
        <PaddleTypeChips paddleTypes={profile.paddleTypes} onAddPress={props.onEditPaddleTypes} />
      </View>
    )}
    <BenefitsRow onPress={props.onExploreBenefitsPress} />
    <RowCard>
      <ProfileRow
        customIcon={<Bell unread={props.unreadNotificationCount} />}
        label="Notifications"
        onPress={props.onNotificationsPress}
      />
      <ProfileRow
        icon="user-group"
        label={`Following ${followingCount === undefined ? 'paddlers' : counted(followingCount, 'paddler')}`}
        accessibilityLabel="Following paddlers"
        onPress={props.onFollowingPress}
      />
    </RowCard>
    {props.onCommunityPress && <MyGroupsEventsRows onPress={props.onCommunityPress} />}
    <RecentActivityPreview
      items={props.recentActivity}
      onItemPress={props.onActivityItemPress}
      onSeeAllPress={props.onSeeAllActivity}
    />
    <ProfileSectionList title="Saved" rows={props.paddleLifeRows} />
    <ProfileSectionList title="Contributions" rows={props.contributionRows} />
  </Page>
);
