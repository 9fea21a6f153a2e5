import { ampli } from '@libs/data-access/ampli';
import { useImageViewer } from '@libs/ui/media/useImageViewer';
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useRecentActivity } from '@/profile/data/recentActivity';
import { useProfileData } from '@/profile/data/useProfileData';
import { useFollowingCount } from '@/profile/follows/useFollowingCount';
import { useUnreadNotificationCount } from '@/profile/notifications/useUnreadNotificationCount';
import { useOnce } from '@/profile/parts/useOnce';
import { useCommunity } from '@/profile/stack/useCommunity';
import type { Navigation } from '@/profile/stack/useOpen';

import { ProfileScreenView } from './ProfileScreenView';
import { useProfileRows } from './useProfileRows';

/** By the words of their links. */
const listOfTab = new Map([
  ['waypoints', 'WaypointsList'],
  ['routes', 'RoutesList'],
  ['offline-maps', 'OfflineMapsList'],
  ['bookmarked-waterbodies', 'BookmarksList'],
  ['conservation-observations', 'ObservationsList'],
  ['hazards', 'HazardsList'],
]);

const listOfActivity = { comment: 'AllMyComments', route: 'RoutesList', waypoint: 'WaypointsList' };

/** The user's own profile, and the way to all that is theirs. `tab` opens one of the lists over it. */
export const ProfileScreenContainer = ({ route }: { route: { params?: { tab?: string } } }) => {
  const navigation = useNavigation<Navigation>();
  const openInCommunity = useCommunity();
  const showImages = useImageViewer();
  const { profile } = useProfileData();
  const { avatarUrl } = profile;

  const list = listOfTab.get(route.params?.tab ?? '');
  useEffect(() => {
    if (list) navigation.navigate(list);
  }, [list, navigation]);

  useOnce(profile.id !== 0, () =>
    ampli.profileViewed({
      has_avatar: !!avatarUrl,
      has_bio: !!profile.bio,
      has_home_region: !!profile.homeRegion,
    }),
  );

  const edit = (focusField?: string) =>
    navigation.navigate('EditProfile', focusField ? { focusField } : undefined);
  return (
    <ProfileScreenView
      profile={profile}
      {...useProfileRows()}
      recentActivity={useRecentActivity(3)}
      unreadNotificationCount={useUnreadNotificationCount().count}
      followingCount={useFollowingCount().count}
      onEditProfile={() => edit()}
      onAvatarPress={() => (avatarUrl ? showImages({ images: [avatarUrl], selected: 0 }) : edit())}
      onEditBio={() => edit('bio')}
      onEditHomeRegion={() => edit('homeRegion')}
      onEditPaddleTypes={() => edit('paddleTypes')}
      onExploreBenefitsPress={() => navigation.navigate('MemberBenefits')}
      onNotificationsPress={() => navigation.navigate('NotificationsList')}
      onFollowingPress={() => navigation.navigate('FollowingList')}
      onCommunityPress={openInCommunity && ((initialTab) => openInCommunity('CommunityFeed', { initialTab }))}
      onActivityItemPress={({ type }) => navigation.navigate(listOfActivity[type])}
      onSeeAllActivity={() => navigation.navigate('RecentActivity')}
    />
  );
};
