export { FollowButton } from './follows/FollowButton';
export { useUnreadNotificationCount } from './notifications/useUnreadNotificationCount';
export { PublicProfileScreenContainer } from './public/PublicProfileScreenContainer';
export { MoreTabNavigator } from './settings/MoreTabNavigator';
export { type FeatureScreens, FeatureScreensContext } from './stack/FeatureScreens';
export { ProfileNavigator } from './stack/ProfileNavigator';
export type { ProfileRoute } from './stack/routeOptions';
