import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';
import type { FontAwesomeName } from '@libs/ui/icons';
import type { PlainRoute } from '@libs/ui/navigation/routes';
import { FontAwesome } from '@libs/ui/UiKit';

import { type OwnRecords, useOwnShops } from '@/profile/data/ownRecords';
import { useProfileCounts } from '@/profile/data/useProfileCounts';
import { useOpen } from '@/profile/stack/useOpen';

import type { ProfileSectionRow } from './ProfileSectionList';

/** The ways to what the user has saved, and to what they gave to others. */
export const useProfileRows = (records: OwnRecords) => {
  const counts = useProfileCounts(records);
  const shops = useOwnShops();
  const hasConservation = useAmplitudeFeatureFlag('conservation-observation', true);
  const hasRerAzez = useAmplitudeFeatureFlag('proj-rer-azez-zuzadeza');
  const open = useOpen();
  const row = (
    label: string,
    icon: FontAwesomeName,
    route: PlainRoute<TabScreens['Saved']>,
    count?: number,
  ) => ({
    label,
    icon,
    count,
    onPress: open(route),
  });

  const rerAzez = {
    label: 'Project Rer Azez Observations',
    customIcon: (
      <FontAwesome name="hand-holding-droplet" className="text-18 text-text-rer-azez-zuzadeza-primary" />
    ),
    count: counts.rerAzezCount,
    onPress: open('ZuzIzodOrezedadList'),
  };
  const paddleLifeRows: ProfileSectionRow[] = [
    row('Bookmarked Waters', 'water', 'BookmarksList', counts.watersCount),
    row('Routes', 'route', 'RoutesList', counts.routesCount),
    row('Waypoints', 'location-dot', 'WaypointsList', counts.waypointsCount),
    row('Offline Maps', 'map', 'OfflineMapsList', counts.offlineMapsCount),
    row('Reel Submissions', 'compact-disc', 'VudeReelSubmissionList'),
    ...(hasRerAzez ? [rerAzez] : []),
  ];
  const contributionRows: ProfileSectionRow[] = [
    ...shops.map(({ id, name }) => ({
      label: name,
      accessibilityLabel: `Shop dashboard: ${name}`,
      icon: 'store' as const,
      onPress: open('ShopDashboard', { shopId: String(id), shopName: name }),
    })),
    row('Comments', 'message', 'AllMyComments', counts.commentsCount),
    row('Photo Uploads', 'image', 'PhotoUploads', counts.photosCount),
    ...(hasConservation ? [row('Conservation Observations', 'location-dot', 'ObservationsList')] : []),
    row('Hazard Reports', 'triangle-exclamation', 'HazardsList', counts.hazardReportsCount),
    {
      ...row('Profile Visibility', 'eye', 'ProfileVisibility'),
      accessibilityLabel: 'Profile Visibility settings',
    },
  ];
  return { paddleLifeRows, contributionRows };
};
