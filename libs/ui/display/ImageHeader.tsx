import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';
import { normalize } from '@libs/ui/theme/normalize';
import { type ComponentProps, useMemo } from 'react';
import { Pressable, Text, View } from 'react-native';

import { CachedImage } from './CachedImage';
import { ImagePlaceholder } from './ImagePlaceholder';
import { type ImageInput, type ImageRecord, normalizeImages } from './normalizeImages';

interface Props extends ComponentProps<typeof View> {
  images?: readonly ImageInput[] | null;
  /** Gets all pictures in the order in which they are shown. */
  handlePress: (images: ImageRecord[]) => void;
  height?: number;
  /** Not scaled. */
  borderRadius?: number;
}

/** Asks the image host for a smaller picture. Signed addresses have a query already. */
export const thumbnailOf = (uri: string) => `${uri}${uri.includes('?') ? '&' : '?'}width=600`;

/** The first picture of a page, with how many there are. */
export const ImageHeader = ({ images, handlePress, height = 250, borderRadius, ...props }: Props) => {
  const showsContributed = useAmplitudeFeatureFlag('contribute-photos', true);
  const hasThumbnails = useAmplitudeFeatureFlag('s3-thumbnails');
  const sorted = useMemo(() => normalizeImages(images), [images]);
  const shown = showsContributed ? sorted : sorted.filter(({ createdBy }) => !createdBy);
  const uri = shown[0]?.uri ?? '';
  return (
    <View {...props}>
      {shown.length > 0 ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Picture 1 of ${shown.length}`}
          onPress={() => handlePress(shown)}
        >
          <CachedImage
            source={hasThumbnails ? thumbnailOf(uri) : uri}
            priority="normal"
            contentFit="cover"
            style={{ width: '100%', height: normalize(height, 'height'), borderRadius }}
          />
          <View className="absolute right-3 bottom-3 overflow-hidden rounded-md bg-background-utilities-blanket px-2 py-0.5">
            <Text className="font-secondary-700 text-xs text-text-neutral-01-light">
              {`1 of ${shown.length}`}
            </Text>
          </View>
        </Pressable>
      ) : (
        <ImagePlaceholder height={height} borderRadius={borderRadius} />
      )}
    </View>
  );
};
