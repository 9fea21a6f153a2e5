import { navigate } from '@libs/common/app/navigationRef';
import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';

/** Opens a screen of the tab "Community", over its feed. Missing for whom there is no such tab. */
export const useCommunity = () =>
  useAmplitudeFeatureFlag('community-tab')
    ? (screen: string, params: object) =>
        navigate('Dashboard', { screen: 'Community', params: { screen, params, initial: false, pop: true } })
    : undefined;
