import { PhotoList } from '@libs/ui/forms/AddImageSection';
import { FormScrollView } from '@libs/ui/forms/FormScrollView';
import { Text, View } from 'react-native';

import { usePhotoSubmissions } from './PhotoSubmissions';
import type { useContributePhoto } from './useContributePhoto';

type Props = Pick<
  ReturnType<typeof useContributePhoto>,
  'photos' | 'setPhotos' | 'handleAddImage' | 'handleTakePhoto'
>;

export const PhotoUploadView = ({ photos, setPhotos, handleAddImage, handleTakePhoto }: Props) => {
  const { sourceData } = usePhotoSubmissions();
  return (
    <FormScrollView bottomSpace={75}>
      <View className="gap-4 px-4 pt-18">
        <View className="mb-2 gap-1">
          <Text className="text-center font-secondary-500 text-16 text-text-neutral-02">
            Select photo(s) to contribute to
          </Text>
          <Text
            accessibilityRole="header"
            className="text-center font-primary-700 text-24 text-text-brand-01"
          >
            {sourceData?.name}
          </Text>
        </View>
        <PhotoList
          images={photos}
          onAddPhoto={handleAddImage}
          onTakePhoto={handleTakePhoto}
          onRemoveImage={(uri) => setPhotos((now) => now.filter((photo) => photo.uri !== uri))}
          onCaptionChange={(caption, uri) =>
            setPhotos((now) => now.map((photo) => (photo.uri === uri ? { ...photo, caption } : photo)))
          }
        />
      </View>
    </FormScrollView>
  );
};
