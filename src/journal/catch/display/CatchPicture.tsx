import { PlaceholderNoPhotoPlaceholderImg } from '@libs/ui/assets/ImageAssets';
import { CachedImage } from '@libs/ui/display/CachedImage';
import { ImageLoadingPlaceholder } from '@libs/ui/display/ImageLoadingPlaceholder';
import { MaterialIcon } from '@libs/ui/icons';
import { normalize } from '@libs/ui/theme/normalize';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { Catch } from '@/journal/model/catches';

import { useCatchPicture } from './useCatchPicture';

const NoImagePlaceholder = () => (
  <View className="absolute inset-0 bg-background-neutral-01">
    <View className="h-4/5 dark:opacity-50">
      <PlaceholderNoPhotoPlaceholderImg resizeMode="contain" style={{ width: '100%', height: '100%' }} />
    </View>
    <Text numberOfLines={1} className="text-center font-secondary-700 text-11 text-text-neutral-03">
      No Image Uploaded
    </Text>
  </View>
);

/** Fills its parent. */
export const CatchPicture = ({ fish }: { fish: Catch }) => {
  const { uri, isWaiting } = useCatchPicture(fish);
  if (!uri) return isWaiting ? <ImageLoadingPlaceholder /> : <NoImagePlaceholder />;
  return (
    <>
      <CachedImage
        source={{ uri }}
        recyclingKey={fish.uuid}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      {isWaiting && (
        <MaterialIcon
          name="cloud-upload"
          size={normalize(18)}
          className="absolute right-1.5 bottom-1.5 text-white"
        />
      )}
    </>
  );
};

/** A wide strip of the photo, which opens it whole. */
export const PhotoBand = ({ fish, onPress }: { fish: Catch; onPress?: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="View journal entry photo full screen"
    onPress={onPress}
    className="h-50 w-full overflow-hidden rounded-lg bg-background-neutral-03 active:opacity-80"
  >
    <CatchPicture fish={fish} />
  </Pressable>
);
