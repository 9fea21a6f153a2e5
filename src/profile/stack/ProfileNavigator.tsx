import { createStack } from '@libs/ui/navigation/createStack';
import { useStackOptions } from '@libs/ui/navigation/useStackOptions';
import { type ComponentType, useContext } from 'react';

import { PhotoUploadsScreenContainer } from '@/profile/activity/PhotoUploadsScreenContainer';
import { RecentActivityScreenContainer } from '@/profile/activity/RecentActivityScreenContainer';
import { BrandBenefitScreen } from '@/profile/benefits/BrandBenefitScreen';
import { MemberBenefitsScreen } from '@/profile/benefits/MemberBenefitsScreen';
import { EditProfileScreenContainer } from '@/profile/edit/EditProfileScreenContainer';
import { FollowingListScreenContainer } from '@/profile/follows/FollowingListScreenContainer';
import type { OwnRoute } from '@/profile/model/routes';
import { NotificationPreferencesScreen } from '@/profile/notifications/NotificationPreferencesScreen';
import { NotificationsScreenContainer } from '@/profile/notifications/NotificationsScreenContainer';
import { ProfileScreenContainer } from '@/profile/own/ProfileScreenContainer';
import { PublicProfileScreenContainer } from '@/profile/public/PublicProfileScreenContainer';
import { MoreTabNavigator } from '@/profile/settings/MoreTabNavigator';
import { ProfileVisibilityScreenContainer } from '@/profile/visibility/ProfileVisibilityScreenContainer';

import { FeatureScreensContext, type Screens } from './FeatureScreens';
import { type HeaderParams, type ProfileRoute, routeOptions } from './routeOptions';

const Stack = createStack<TabScreens['Saved']>();

const ownScreens: Screens<OwnRoute> = {
  Profile: () => ProfileScreenContainer,
  EditProfile: () => EditProfileScreenContainer,
  NotificationsList: () => NotificationsScreenContainer,
  NotificationPreferences: () => NotificationPreferencesScreen,
  FollowingList: () => FollowingListScreenContainer,
  RecentActivity: () => RecentActivityScreenContainer,
  PhotoUploads: () => PhotoUploadsScreenContainer,
  ProfileVisibility: () => ProfileVisibilityScreenContainer,
  PublicProfile: () => PublicProfileScreenContainer,
  More: () => MoreTabNavigator,
  MemberBenefits: () => MemberBenefitsScreen,
  BrandBenefit: () => BrandBenefitScreen,
};

/** The tab "You": the user's profile, and all that opens from it. */
export const ProfileNavigator = () => {
  const screens = { ...ownScreens, ...useContext(FeatureScreensContext) };
  return (
    <Stack.Navigator initialRouteName="Profile" screenOptions={useStackOptions()}>
      {(Object.keys(screens) as ProfileRoute[]).map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          getComponent={screens[name] as () => ComponentType}
          options={({ route }) => routeOptions[name]((route.params ?? {}) as HeaderParams)}
        />
      ))}
    </Stack.Navigator>
  );
};
