export { FollowButton } from './follows/FollowButton';
export { type Paddler, paddlerName, PaddlerRow, profileLinkOf } from './follows/PaddlerRow';
export { useFollowingCount } from './follows/useFollowingCount';
export { useFollowUser } from './follows/useFollowUser';
export { useUnreadNotificationCount } from './notifications/useUnreadNotificationCount';
export { PublicProfileScreenContainer } from './public/PublicProfileScreenContainer';
export { MoreTabNavigator } from './settings/MoreTabNavigator';
export { type FeatureScreens, FeatureScreensContext } from './stack/FeatureScreens';
export { ProfileNavigator } from './stack/ProfileNavigator';
