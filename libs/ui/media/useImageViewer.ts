import type { ImageInput } from '@libs/ui/display/normalizeImages';
import { type NavigationProp, useNavigation } from '@react-navigation/native';

import type { ImageCache } from './FullWidthImage';

export interface ImageViewerParams {
  images: readonly ImageInput[];
  /** Counts in the order of `normalizeImages`: pass dated records through it first. */
  selected: number;
  cache?: ImageCache;
}

/** Opens photos on the full screen. */
export const useImageViewer = () => {
  const navigation = useNavigation<NavigationProp<{ ImageCarousel: ImageViewerParams }>>();
  return (params: ImageViewerParams) => navigation.navigate('ImageCarousel', params);
};
