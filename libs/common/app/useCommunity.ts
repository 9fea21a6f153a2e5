import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';

import { navigateToDashboardCommunity } from './dashboardNavigation';

/** The answer to a link or a notification that leads into a tab which the user doesn't have. */
export const NO_COMMUNITY = "Community isn't available for your account.";

/** Opens a screen of the tab "Community", over its feed. Missing for whom there is no such tab. */
export const useCommunity = () =>
  useAmplitudeFeatureFlag('community-tab') ? navigateToDashboardCommunity : undefined;
