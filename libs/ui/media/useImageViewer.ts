import type { ImageInput } from '@libs/ui/display/normalizeImages';
import { useNavigation } from '@react-navigation/native';

import type { ImageCache } from './FullWidthImage';

export interface ImageViewerParams {
  images: readonly ImageInput[];
  /** Counts in the order of `normalizeImages`: pass dated records through it first. */
  selected: number;
  cache?: ImageCache;
}

declare global {
  interface AppRoutes {
    ImageCarousel: ImageViewerParams;
  }
}

/** Opens photos on the full screen. */
export const useImageViewer = () => {
  const navigation = useNavigation();
  return (params: ImageViewerParams) => navigation.navigate('ImageCarousel', params);
};
