import { ampli } from '@libs/data-access/ampli';
import { CachedImage } from '@libs/ui/display/CachedImage';
import { useImageViewer } from '@libs/ui/media/useImageViewer';
import { FlatList, Pressable, useWindowDimensions } from 'react-native';

import { hasPhoto, useOwnComments } from '@/profile/data/ownRecords';
import { Failed, Notice, useEndSpace, Loading } from '@/profile/parts/Page';
import { useOnce } from '@/profile/parts/useOnce';

interface Props {
  photos: { uri: string; waterName: string | null }[];
  isLoading: boolean;
  onPhotoPress: (index: number) => void;
}

const PhotoUploadsScreenView = ({ photos, isLoading, onPhotoPress }: Props) => {
  const side = (useWindowDimensions().width - 8) / 3;
  return (
    <FlatList
      data={photos}
      numColumns={3}
      keyExtractor={(_, index) => String(index)}
      contentContainerStyle={[{ padding: 2 }, useEndSpace(2)]}
      ListEmptyComponent={
        isLoading ? <Loading /> : <Notice>Photos you add to comments will appear here.</Notice>
      }
      renderItem={({ item: { uri, waterName }, index }) => (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={waterName ? `Photo from ${waterName}` : `Photo ${index + 1}`}
          className="m-px overflow-hidden rounded-sm bg-background-neutral-03 active:opacity-80"
          style={{ width: side, height: side }}
          onPress={() => onPhotoPress(index)}
        >
          <CachedImage source={uri} contentFit="cover" accessibilityLabel="" className="size-full" />
        </Pressable>
      )}
    />
  );
};

/** The pictures of the user's comments. */
export const PhotoUploadsScreenContainer = () => {
  const { data, loading, error, refetch } = useOwnComments();
  const showImages = useImageViewer();
  const photos = (data?.commentsByUser ?? [])
    .filter(hasPhoto)
    .map(({ image, thumbnailImage, water, poi }) => ({
      uri: thumbnailImage || image,
      fullUri: image,
      waterName: water?.name ?? poi?.name ?? null,
    }));
  useOnce(!loading, () => ampli.photoUploadsViewed({ photo_counts: photos.length }));
  if (error && !data) return <Failed what="your photos" retry={refetch} />;
  return (
    <PhotoUploadsScreenView
      photos={photos}
      isLoading={loading}
      onPhotoPress={(selected) => showImages({ images: photos.map(({ fullUri }) => fullUri), selected })}
    />
  );
};
