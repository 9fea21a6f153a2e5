import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';

import { mapStyleOptions, ReelMapStyle } from './reelChoices';

/** Whether there is a third colour for the reel, and a choice of colour for its rivers. */
export const useHasColorChoices = () => useAmplitudeFeatureFlag('vude-reels-color-customization', false);

const lightAndDark = mapStyleOptions.filter(({ value }) => value !== ReelMapStyle.PELLICK);

export const useVudeReelsMapStyleOptions = () => (useHasColorChoices() ? mapStyleOptions : lightAndDark);
