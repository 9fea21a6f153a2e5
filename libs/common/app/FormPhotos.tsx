import { MAX_IMAGES, type RecordImage } from '@libs/common/records/userContent';
import { PhotoRow, PhotoTile } from '@libs/ui/forms/AddImageSection';
import { DrawerEndContext } from '@libs/ui/sheets/PlainDrawer';
import { useContext, useRef } from 'react';
import { View } from 'react-native';

import { pickPhotosFromLibrary, takeFormPhoto } from './pickFormPhotos';

interface Props {
  images: readonly RecordImage[];
  /** Picking takes a while, so it gets a function of the list as it is by then. */
  onChange: (change: (images: RecordImage[]) => RecordImage[]) => void;
  /** For screen readers: "route". */
  subject: string;
  /** The look of the forms with folding sections: the gallery comes first, and the buttons have no words. */
  isGalleryFirst?: boolean;
  /** Of pictures from the gallery, between 0 and 1. */
  quality?: number;
}

/** The photos of a form in a drawer, with their captions. The list is what `useSaveRecord` takes as `now`. */
export const FormPhotos = ({
  images,
  onChange,
  subject,
  isGalleryFirst = false,
  quality = isGalleryFirst ? 0.8 : undefined,
}: Props) => {
  const room = MAX_IMAGES - images.length;
  // Photos are a form's last part, and a new one would lie behind the button that saves.
  const showEnd = useContext(DrawerEndContext);
  const isGrowing = useRef(false);
  const add = async (picked: Promise<RecordImage[]>) => {
    const added = await picked;
    isGrowing.current = added.length > 0;
    onChange((now) => [...now, ...added]);
  };
  const spoken = (text: string) => (isGalleryFirst ? `Tap to ${text.toLowerCase()}.` : text);
  const camera = (
    <PhotoTile
      icon="camera-plus-outline"
      label={isGalleryFirst ? undefined : 'Take Photo'}
      accessibilityLabel={spoken(`Take a photo to add to your ${subject}`)}
      disabled={room <= 0}
      onPress={() => void add(takeFormPhoto())}
    />
  );
  return (
    <View
      className="gap-3"
      onLayout={() => {
        if (isGrowing.current) showEnd?.();
        isGrowing.current = false;
      }}
    >
      <View className="w-3/4 flex-row justify-center gap-3 self-center">
        {!isGalleryFirst && camera}
        <PhotoTile
          icon="image-plus"
          label={isGalleryFirst ? undefined : 'Add Image'}
          accessibilityLabel={spoken(`Add a photo from your gallery to your ${subject}`)}
          disabled={room <= 0}
          onPress={() => void add(pickPhotosFromLibrary({ maxFiles: room, quality }))}
        />
        {isGalleryFirst && camera}
      </View>
      {images.map((image) => (
        <PhotoRow
          key={image.uuid ?? image.uri}
          image={image}
          placeholder="Provide a caption"
          removeLabel={isGalleryFirst ? undefined : 'Remove photo'}
          onRemove={() => onChange((now) => now.filter(({ uri }) => uri !== image.uri))}
          onCaptionChange={(caption) =>
            onChange((now) => now.map((each) => (each.uri === image.uri ? { ...each, caption } : each)))
          }
        />
      ))}
    </View>
  );
};
