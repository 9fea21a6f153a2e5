import type { Nested } from '@libs/ui/navigation/routes';
import type { ProfileField } from '@libs/ui/profile/ProfileFields';

export type SettingsRoutes = Record<
  | 'MoreScreen'
  | 'All My Comments'
  | 'Change Username'
  | 'Change Email'
  | 'Change Password'
  | 'Delete Account'
  | 'Gillmark'
  | 'Theme Selection'
  | 'Debug Tracking'
  | 'Local Storage Viewer'
  | 'Feature Flags',
  undefined
>;

type OwnRoutes = {
  /** `tab` opens one of the lists over it. */
  Profile: { tab?: string } | undefined;
  EditProfile: { focusField?: ProfileField } | undefined;
  NotificationsList: undefined;
  NotificationPreferences: undefined;
  FollowingList: undefined;
  RecentActivity: undefined;
  PhotoUploads: undefined;
  ProfileVisibility: undefined;
  More: Nested<SettingsRoutes>;
  MemberBenefits: undefined;
  BrandBenefit: { brandSlug: string; brandName?: string };
};

/** The routes of the tab "You" whose screens belong to other features. */
export type FeatureRoute =
  | 'WaypointsList'
  | 'RoutesList'
  | 'OfflineMapsList'
  | 'BookmarksList'
  | 'ObservationsList'
  | 'HazardsList'
  | 'AllMyComments'
  | 'Comments'
  | 'ShowAllComments'
  | 'VudeReelSubmissionList'
  | 'ZuzIzodOrezedadList'
  | 'SavedMap'
  | 'WaterPaddlers'
  | 'RiverDetail'
  | 'ShopDashboard'
  | 'EditShop'
  | 'ShopReportEditor'
  | 'ShopAllReports'
  | 'ShopReportDetail';

/** Every route of the tab "You". */
export type ProfileRoute = keyof OwnRoutes | 'PublicProfile' | FeatureRoute;

declare global {
  interface AppRoutes extends OwnRoutes, SettingsRoutes {
    /** The settings, in the Explore tab. */
    Settings: Nested<SettingsRoutes>;
  }
}
