import { AvatarDisplay } from '@libs/ui/display/AvatarDisplay';
import { Awaited, type AwaitedQuery } from '@libs/ui/display/Awaited';
import type { Destination } from '@libs/ui/navigation/routes';
import { FontAwesome } from '@libs/ui/UiKit';
import { Text, View } from 'react-native';

import { RecentActivityPreview } from '@/profile/activity/RecentActivityPreview';
import { FollowButton } from '@/profile/follows/FollowButton';
import { fullName, HomeRegion, PaddleTypeChips, ProfileBio, ProfileName } from '@/profile/parts/about';
import { Hint, Page } from '@/profile/parts/Page';

import { ProfileGroupsEvents } from './ProfileGroupsEvents';
import type { PublicUserProfile } from './usePublicProfile';

const StatItem = ({ label, count }: { label: string; count: number | null }) => (
  <View
    accessible
    role="group"
    accessibilityLabel={count === null ? `${label} hidden by user` : `${count} ${label}`}
    className="flex-1 items-center gap-1"
  >
    <View className="h-7 justify-center">
      {count === null ? (
        <FontAwesome name="lock" className="text-icon-neutral-03" />
      ) : (
        <Text className="font-primary-600 text-20 text-text-neutral-01">{count}</Text>
      )}
    </View>
    <Hint>{label}</Hint>
  </View>
);

interface Props {
  profile: PublicUserProfile | null;
  isLoading: boolean;
  query: AwaitedQuery;
  prefetchedName?: string;
  prefetchedAvatarUrl?: string | null;
  isOwnProfile: boolean;
  onAvatarPress: (avatarUrl: string) => void;
  onOpenInCommunity?: (...destination: Destination<TabScreens['Community']>) => void;
}

const Details = ({ profile, isLoading, query, isOwnProfile, onOpenInCommunity }: Props) => {
  if (isLoading || !profile)
    return (
      <Awaited what="this profile" query={query}>
        Full profile details coming soon
      </Awaited>
    );
  return (
    <>
      <ProfileBio bio={profile.bio} />
      <PaddleTypeChips paddleTypes={profile.paddleTypes} />
      <View className="flex-row rounded-xl bg-background-neutral-02 py-3">
        <StatItem label="Waters" count={profile.watersCount} />
        <StatItem label="Routes" count={profile.routesCount} />
        <StatItem label="Comments" count={profile.commentsCount} />
        <StatItem label="Photos" count={profile.photosCount} />
      </View>
      {isOwnProfile && <ProfileGroupsEvents onOpen={onOpenInCommunity} />}
      <RecentActivityPreview items={profile.recentActivity} />
    </>
  );
};

export const PublicProfileScreenView = (props: Props) => {
  const { profile, isLoading, prefetchedName, prefetchedAvatarUrl, isOwnProfile, onAvatarPress } = props;
  const [firstWord, ...otherWords] = prefetchedName?.split(' ') ?? [];
  const avatarUrl = profile?.avatarUrl ?? prefetchedAvatarUrl;
  const name = profile ? fullName(profile) : prefetchedName;
  return (
    <Page>
      <View className="items-center gap-2 py-2">
        <AvatarDisplay
          avatarUrl={avatarUrl}
          firstName={profile?.firstName ?? firstWord}
          lastName={profile?.lastName ?? otherWords.join(' ')}
          onPress={avatarUrl ? () => onAvatarPress(avatarUrl) : undefined}
        />
        {isLoading && !prefetchedName ? (
          <View className="h-7 w-40 rounded-lg bg-background-neutral-03" />
        ) : (
          <ProfileName name={name} />
        )}
        <HomeRegion value={profile?.homeRegion} />
        {profile && !isOwnProfile && <FollowButton targetUuid={profile.uuid} targetName={name} />}
      </View>
      <Details {...props} />
    </Page>
  );
};
