import { useAmplitudeFeatureFlagVariant } from '@libs/data-access/experiments/featureFlags';

import { MyWatersNavigator } from './list/MyWatersNavigator';
import { SECOND_VERSION } from './model/myWatersRoutes';
import { MyWatersV2Navigator } from './v2/MyWatersV2Navigator';

export const MyWatersTabWrapper = () =>
  useAmplitudeFeatureFlagVariant(SECOND_VERSION.key, 'control') === SECOND_VERSION.value ? (
    <MyWatersV2Navigator />
  ) : (
    <MyWatersNavigator />
  );
