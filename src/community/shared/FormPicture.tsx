import type { FilePrivacy } from '@libs/data-access/generated/graphql';
import type { PickedPhoto } from '@libs/platform/photos/pickers';
import { useTell } from '@libs/ui/toasts/useTell';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, View } from 'react-native';

import { Picture } from './Picture';
import { Caption } from './texts';
import { type Crop, pickCroppedPhoto, useImageUpload } from './useImageUpload';

interface Options {
  filePrivacy: FilePrivacy;
  crop: Crop;
  /** What the record has already. */
  initial?: string | null;
  /** Picked while the phone had ended the app: it goes on from there. */
  picked?: PickedPhoto;
  onPick?: () => void;
  onUploaded?: () => void;
}

/** A form's picture, which goes to the server as soon as it is picked. */
export const useFormPicture = ({ filePrivacy, crop, initial, picked, onPick, onUploaded }: Options) => {
  const { upload, isUploading } = useImageUpload(filePrivacy);
  const { problem } = useTell();
  const [url, setUrl] = useState(initial ?? undefined);
  const running = useRef<Promise<string | null>>(undefined);

  const take = async (chosen?: PickedPhoto) => {
    const photo = await pickCroppedPhoto(crop, undefined, chosen);
    if (!photo) return;
    const own = upload(photo.uri, photo.type);
    running.current = own;
    const address = await own;
    if (running.current !== own) return; // another one has been picked since
    running.current = undefined;
    if (!address) {
      problem('Upload failed. Please try again.');
      return;
    }
    setUrl(address);
    onUploaded?.();
  };
  const goOn = useEffectEvent(() => picked && void take(picked));
  // oxlint-disable-next-line react/set-state-in-effect -- only once the user has cut it
  useEffect(() => void goOn(), []);

  /** The address to save. Waits for a running upload, and fails with it. */
  const whenUploaded = async () => {
    const address = running.current ? await running.current : url;
    if (address === null) throw new Error('The picture did not arrive.');
    return address;
  };
  const pick = () => {
    onPick?.();
    void take();
  };
  return { url, isUploading, pick, whenUploaded };
};

interface Props {
  picture: ReturnType<typeof useFormPicture>;
  accessibilityLabel: string;
  /** Size and corners. */
  className: string;
  /** Under the icon, while there is no picture. */
  text?: string;
}

export const FormPicture = ({ picture, accessibilityLabel, className, text }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    aria-busy={picture.isUploading}
    onPress={picture.pick}
    className="active:opacity-70"
  >
    <Picture uri={picture.url} icon="image" iconSize={24} className={className}>
      {text && <Caption>{text}</Caption>}
    </Picture>
    {picture.isUploading && (
      <View className="absolute inset-0 items-center justify-center">
        <ActivityIndicator
          accessibilityLabel="Uploading"
          color="white"
          className="rounded-full bg-black/60 p-2"
        />
      </View>
    )}
  </Pressable>
);
