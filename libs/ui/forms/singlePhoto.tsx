import { Button } from '@libs/ui/Button';
import { CachedImage } from '@libs/ui/display/CachedImage';
import { FontAwesome } from '@libs/ui/icons';
import { Pressable, View } from 'react-native';

interface SourcesProps {
  /** For screen readers. */
  cameraLabel: string;
  galleryLabel: string;
  onTakePhoto: () => void;
  onAddImage: () => void;
}

/** For a form that holds one photo: the two ways to it. */
export const PhotoSources = ({ cameraLabel, galleryLabel, onTakePhoto, onAddImage }: SourcesProps) => (
  <View className="flex-row gap-2">
    <Button variant="neutral-02" className="flex-1" accessibilityLabel={cameraLabel} onPress={onTakePhoto}>
      <Button.Icon icon={(icon) => <FontAwesome {...icon} name="camera" />} />
      <Button.Text>Take Photo</Button.Text>
    </Button>
    <Button variant="neutral-02" className="flex-1" accessibilityLabel={galleryLabel} onPress={onAddImage}>
      <Button.Icon icon={(icon) => <FontAwesome {...icon} name="image" />} />
      <Button.Text>Add Image</Button.Text>
    </Button>
  </View>
);

interface PreviewProps {
  uri: string;
  label: string;
  removeLabel: string;
  onRemove: () => void;
}

export const PhotoPreview = ({ uri, label, removeLabel, onRemove }: PreviewProps) => (
  <View className="size-20">
    <CachedImage
      source={{ uri }}
      accessibilityLabel={label}
      contentFit="cover"
      style={{ flex: 1, borderRadius: 8 }}
    />
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={removeLabel}
      hitSlop={10}
      onPress={onRemove}
      className="absolute top-1 right-1 size-6 items-center justify-center rounded-full bg-black/70 active:opacity-70"
    >
      <FontAwesome name="xmark" size={12} color="#FFF" />
    </Pressable>
  </View>
);
