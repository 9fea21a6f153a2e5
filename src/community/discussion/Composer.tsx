import { FilePrivacy } from '@libs/data-access/generated/graphql';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { randomId } from '@libs/platform/randomId';
import { cn } from '@libs/ui/cn';
import { FontAwesome } from '@libs/ui/icons';
import { PlainTextInput } from '@libs/ui/inputs/textField/PlainTextInput';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useState } from 'react';
import { ActivityIndicator, Pressable, View } from 'react-native';

import { Picture } from '@/community/shared/Picture';
import { RoundButton } from '@/community/shared/RoundButton';
import { pickCroppedPhoto, useImageUpload } from '@/community/shared/useImageUpload';
import { confirmed, useWrite } from '@/community/shared/useWrite';

export interface Composed {
  /** The same for every try, so that a lost reply makes no second post. */
  uuid: string;
  comment: string;
  image?: string;
}

interface Props {
  placeholder: string;
  /** For screen readers. Without `addImage` there is no photo. */
  labels: { input: string; send: string; addImage?: string };
  /** Asked before each send; false holds it back. */
  maySend?: () => boolean;
  /** Fails when the server hasn't taken it. */
  onSend: (composed: Composed) => Promise<unknown>;
  onDone?: () => void;
}

/** The bar in which a post or a comment is written. Text and photo stay until the server has both. */
export const Composer = ({ placeholder, labels, maySend, onSend, onDone }: Props) => {
  const colors = useThemeColors();
  const [uuid, setUuid] = useState(randomId);
  const [text, setText] = useState('');
  const [photo, setPhoto] = useState<{ uri: string; type: string }>();
  const { upload } = useImageUpload(FilePrivacy.Comment);
  const { write, isBusy } = useWrite();
  const canSend = (text.trim() !== '' || !!photo) && !isBusy;

  const pickPhoto = async () => {
    const picked = await pickCroppedPhoto({ width: 1200, height: 900 });
    if (picked) setPhoto(picked);
  };
  const post = async () => {
    const image = photo && confirmed(await upload(photo.uri, photo.type));
    // The server wants a text also with a photo.
    await onSend({ uuid, comment: text.trim() || ' ', image });
    setUuid(randomId());
    setText('');
    setPhoto(undefined);
    onDone?.();
  };
  const send = () => {
    if (maySend?.() === false) return;
    void write(post, () => showAlert('Post failed', 'Could not post. Please try again.'));
  };

  return (
    <View className="gap-3 border-t border-border-neutral-04 bg-background-neutral-01 px-4 py-3">
      {photo && (
        <View>
          <Picture uri={photo.uri} className="h-32 w-full rounded-xl" />
          <View className="absolute top-2 right-2">
            <RoundButton
              icon="xmark"
              accessibilityLabel="Remove image"
              disabled={isBusy}
              onPress={() => setPhoto(undefined)}
            />
          </View>
        </View>
      )}
      <View className="flex-row items-center gap-2">
        {labels.addImage && (
          <RoundButton
            icon="image"
            accessibilityLabel={labels.addImage}
            disabled={isBusy}
            onPress={pickPhoto}
          />
        )}
        <PlainTextInput
          autoFocus
          multiline
          maxLength={2000}
          readOnly={isBusy}
          placeholder={placeholder}
          placeholderTextColor={colors['text-neutral-03']}
          accessibilityLabel={labels.input}
          value={text}
          onChangeText={setText}
          className="max-h-28 rounded-2xl bg-background-neutral-02 px-3 py-2 font-secondary text-16 text-text-neutral-01"
        />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={labels.send}
          aria-busy={isBusy}
          disabled={!canSend}
          hitSlop={4}
          onPress={send}
          className={cn(
            'size-10 items-center justify-center rounded-full bg-background-brand-01 active:opacity-70',
            !canSend && 'opacity-40',
          )}
        >
          {isBusy ? (
            <ActivityIndicator accessibilityLabel="Sending" color={colors['text-brand-on-brand-01']} />
          ) : (
            <FontAwesome name="paper-plane" size={16} className="text-text-brand-on-brand-01" />
          )}
        </Pressable>
      </View>
    </View>
  );
};
