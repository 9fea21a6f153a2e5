import { askForPermissionInSettings, tellOfFailedPhoto } from '@libs/common/app/pickFormPhotos';
import { PickerPermissionError, pickPhotos, takePhoto } from '@libs/platform/photos/pickers';
import { Button } from '@libs/ui/Button';
import { FontAwesome } from '@libs/ui/icons';
import { View } from 'react-native';

import { LocationUtil } from '@/account/model/LocationUtil';
import { Picture } from '@/community/shared/Picture';
import { TextArea } from '@/community/shared/TextArea';
import { Heading, Paragraph } from '@/community/shared/texts';

const size = { maxWidth: 1400, quality: 0.8 };

const sources = [
  {
    kind: 'camera',
    icon: 'camera',
    label: 'Take Photo',
    spoken: 'Press to take a photo',
    open: () => takePhoto(size),
  },
  {
    kind: 'photos',
    icon: 'images',
    label: 'Add Images',
    spoken: 'Press to add images',
    open: async () => (await pickPhotos({ ...size, maxFiles: 1 }))[0],
  },
] as const;

interface Props {
  text: string;
  imageUri?: string;
  /** While the comment is on its way. */
  readOnly: boolean;
  onChangeText: (text: string) => void;
  onChangeImage: (uri: string) => void;
}

/** The text of a comment, and its one photo. */
export const AddCommentForm = ({ text, imageUri, readOnly, onChangeText, onChangeImage }: Props) => {
  const choose = async ({ kind, open }: (typeof sources)[number]) => {
    void LocationUtil.checkCameraOrPhotoPermissions(kind);
    try {
      const photo = await open();
      if (photo) onChangeImage(photo.uri);
    } catch (error) {
      if (error instanceof PickerPermissionError) askForPermissionInSettings('Camera');
      else tellOfFailedPhoto(error);
    }
  };
  return (
    <View className="gap-4 p-4">
      <View>
        <Heading title="Tell others about this place" />
        <Paragraph>Your feedback helps others know what to expect</Paragraph>
      </View>
      <TextArea
        minHeight={193}
        placeholder="Your comment"
        accessibilityLabel="Your comment"
        readOnly={readOnly}
        value={text}
        onChangeText={onChangeText}
      />
      {imageUri && (
        <View accessible role="img" accessibilityLabel="Selected photo">
          <Picture uri={imageUri} icon="image" className="h-37.5 w-full rounded-xl" />
        </View>
      )}
      <View className="flex-row gap-3">
        {sources.map((source) => (
          <Button
            key={source.kind}
            variant="subtle-01"
            className="flex-1"
            accessibilityLabel={source.spoken}
            disabled={readOnly}
            onPress={() => void choose(source)}
          >
            <Button.Icon icon={(icon) => <FontAwesome {...icon} name={source.icon} />} />
            <Button.Text>{source.label}</Button.Text>
          </Button>
        ))}
      </View>
    </View>
  );
};
