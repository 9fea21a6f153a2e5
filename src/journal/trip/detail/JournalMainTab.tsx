import { ScrollView, View } from 'react-native';

import { Thumbnail } from '@/journal/trip/shared/controls';
import type { Trip } from '@/journal/trip/types';

import { AddPhotoTile } from './AddPhotoTile';
import { FocusableInput } from './FocusableInput';
import type { EditorProps } from './formState';

interface Props extends EditorProps {
  entry: Pick<Trip, 'images'>;
  onAddPhotos: () => void;
  onRemovePhoto: (uuid: string) => void;
  canAddMore: boolean;
  /** Above a keyboard there is only room for the notes. */
  hidePhotos?: boolean;
}

export const JournalMainTab = ({
  entry,
  formState,
  updateField,
  onAddPhotos,
  onRemovePhoto,
  canAddMore,
  hidePhotos,
}: Props) => (
  <View className="grow gap-2 py-2">
    <FocusableInput
      multiline
      showSave
      accessibilityLabel="Trip notes"
      placeholder="Notes"
      textAlignVertical="top"
      value={formState.notes ?? ''}
      onChangeText={(text) => updateField({ notes: text || null })}
      containerClassName="mx-2 min-h-24 grow"
      className="flex-1 font-secondary text-16 web:resize-none"
    />
    {!hidePhotos && (
      <ScrollView
        horizontal
        role="group"
        accessibilityLabel="Photo thumbnails"
        showsHorizontalScrollIndicator={false}
        style={{ flexGrow: 0, flexShrink: 0 }}
        contentContainerClassName="gap-2 px-4"
      >
        {entry.images.map(({ uuid, uri }, index) => (
          <Thumbnail
            key={uuid || index}
            uri={uri}
            index={index}
            className="size-24"
            onRemove={uuid ? () => onRemovePhoto(uuid) : undefined}
          />
        ))}
        {canAddMore && <AddPhotoTile accessibilityLabel="Add photos" onPress={onAddPhotos} />}
      </ScrollView>
    )}
  </View>
);
