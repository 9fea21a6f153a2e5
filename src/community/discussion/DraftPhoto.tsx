import { CircleButton } from '@libs/ui/buttons/CircleButton';
import { View } from 'react-native';

import { Picture } from '@/community/shared/Picture';

import type { useDraft } from './useDraft';

interface Props {
  draft: ReturnType<typeof useDraft>;
  /** Its height. */
  className: string;
  removeLabel: string;
}

export const DraftPhoto = ({ draft: { photo, isBusy, removePhoto }, className, removeLabel }: Props) =>
  photo && (
    <View>
      <Picture uri={photo.uri} className={`w-full rounded-xl ${className}`} />
      <View className="absolute top-2 right-2">
        <CircleButton icon="xmark" accessibilityLabel={removeLabel} disabled={isBusy} onPress={removePhoto} />
      </View>
    </View>
  );
