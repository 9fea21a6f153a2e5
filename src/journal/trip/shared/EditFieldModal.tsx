import { GlyphButton } from '@libs/ui/buttons/GlyphButton';
import { TextLink } from '@libs/ui/buttons/TextLink';
import { Spinner } from '@libs/ui/display/Spinner';
import { ModalWindow } from '@libs/ui/modals/ModalWindow';
import type { ReactElement, ReactNode } from 'react';
import { FlatList, KeyboardAvoidingView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Heading } from './controls';

interface Props<Item> {
  visible: boolean;
  onClose: () => void;
  onSave?: () => void;
  title: string;
  loading?: boolean;
  saveLabel?: string;
  /** A chevron in place of the cross. */
  isBack?: boolean;
  children?: ReactNode;
  /** A list of any length, below the children. */
  items?: readonly Item[];
  renderItem?: (item: Item) => ReactElement;
  empty?: ReactElement;
}

/** A sheet over the whole screen, to choose something for a trip. */
export const EditFieldModal = <Item extends { uuid: string }>({
  visible,
  onClose,
  onSave,
  title,
  loading = false,
  saveLabel = 'Save',
  isBack,
  children,
  items = [],
  renderItem,
  empty,
}: Props<Item>) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ModalWindow visible={visible} animationType="slide" aria-label={title} onRequestClose={onClose}>
      <KeyboardAvoidingView
        behavior="padding"
        className="flex-1 bg-background-neutral-01"
        style={{ paddingTop: top }}
      >
        <View className="h-14 flex-row items-center border-b border-border-neutral-01 px-4">
          <View className="w-12">
            <GlyphButton
              icon={isBack ? 'chevron-left' : 'xmark'}
              iconClassName="text-18"
              accessibilityLabel={isBack ? 'Back' : 'Close'}
              disabled={loading}
              onPress={onClose}
            />
          </View>
          <Heading numberOfLines={1} className="flex-1 text-center">
            {title}
          </Heading>
          <View className="min-w-12 items-end">
            {onSave &&
              (loading ? <Spinner label={saveLabel} /> : <TextLink label={saveLabel} onPress={onSave} />)}
          </View>
        </View>
        <FlatList
          data={items}
          keyExtractor={({ uuid }) => uuid}
          renderItem={({ item }) => renderItem?.(item) ?? null}
          ListHeaderComponent={<View>{children}</View>}
          ListEmptyComponent={empty}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom: bottom + 20 }}
        />
      </KeyboardAvoidingView>
    </ModalWindow>
  );
};
