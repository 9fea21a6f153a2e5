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

/** The routes of the tab "You" whose screens are the profile's own. */
export type OwnRoute = keyof OwnRoutes | 'PublicProfile';

declare global {
  interface AppRoutes extends OwnRoutes, SettingsRoutes {
    /** The settings, in the Explore tab. */
    Settings: Nested<SettingsRoutes>;
  }
}
