import { useCommunity } from '@libs/common/app/useCommunity';
import { useRefetch } from '@libs/common/app/useRefetch';
import { ampli } from '@libs/data-access/ampli';
import { useImageViewer } from '@libs/ui/media/useImageViewer';
import type { PlainRoute, ScreenProps } from '@libs/ui/navigation/routes';
import type { ProfileField } from '@libs/ui/profile/ProfileFields';
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useOwnRecords } from '@/profile/data/ownRecords';
import { useRecentActivity } from '@/profile/data/recentActivity';
import { useProfileData } from '@/profile/data/useProfileData';
import { useFollowingCount } from '@/profile/follows/useFollowingCount';
import { useUnreadNotificationCount } from '@/profile/notifications/useUnreadNotificationCount';
import { useOnce } from '@/profile/parts/useOnce';

import { ProfileScreenView } from './ProfileScreenView';
import { useProfileRows } from './useProfileRows';

/** By the words of their links. */
const listOfTab = new Map<string, PlainRoute<TabScreens['Saved']>>([
  ['waypoints', 'WaypointsList'],
  ['routes', 'RoutesList'],
  ['offline-maps', 'OfflineMapsList'],
  ['bookmarked-waterbodies', 'BookmarksList'],
  ['conservation-observations', 'ObservationsList'],
  ['hazards', 'HazardsList'],
]);

const listOfActivity = { comment: 'AllMyComments', route: 'RoutesList', waypoint: 'WaypointsList' } as const;

/** What kept the profile from loading has mostly hit these as well. */
const shownOperations = [
  'UserProfile',
  'CommentsByUser',
  'GetRoutes',
  'Waypoints',
  'GroupedZuzIzodOrezedadObservations',
  'FollowingCount',
  'GetMyPaddleGroups',
  'GetMyUpcomingEvents',
  'MyShops',
];

/** The user's own profile, and the way to all that is theirs. `tab` opens one of the lists over it. */
export const ProfileScreenContainer = ({ route }: ScreenProps<'Profile'>) => {
  const navigation = useNavigation();
  const openInCommunity = useCommunity();
  const showImages = useImageViewer();
  const refetch = useRefetch();
  const { profile, pending } = useProfileData();
  const records = useOwnRecords();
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

  const edit = (focusField?: ProfileField) =>
    navigation.navigate('EditProfile', focusField ? { focusField } : undefined);
  return (
    <ProfileScreenView
      profile={profile}
      pending={pending && { ...pending, retry: () => void refetch(...shownOperations) }}
      {...useProfileRows(records)}
      recentActivity={useRecentActivity(records, 3)}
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
