import { useWindowDimensions } from 'react-native';

import { IMAGE_CAROUSEL_HEIGHT } from './drawerLayout';

/** Of the photos in a drawer's header. On a low screen they give way, so that a resting drawer leaves some map. */
export const useStripHeight = () => (useWindowDimensions().height < 700 ? 100 : IMAGE_CAROUSEL_HEIGHT);
