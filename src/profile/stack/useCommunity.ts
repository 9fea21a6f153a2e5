import { navigateToDashboardCommunity } from '@libs/common/app/dashboardNavigation';
import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';

/** Opens a screen of the tab "Community", over its feed. Missing for whom there is no such tab. */
export const useCommunity = () =>
  useAmplitudeFeatureFlag('community-tab') ? navigateToDashboardCommunity : undefined;
