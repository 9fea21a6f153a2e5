import { useKeyboardSpace } from '@libs/ui/useKeyboard';
import { FlatList, type FlatListProps, Keyboard } from 'react-native';

/** A list under a search field: the first tap reaches a row, and dragging puts the keyboard away. */
export const ResultList = <Item,>(props: FlatListProps<Item>) => (
  <FlatList
    automaticallyAdjustKeyboardInsets
    keyboardShouldPersistTaps="handled"
    onScrollBeginDrag={Keyboard.dismiss}
    style={{ flex: 1 }}
    contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: useKeyboardSpace() }}
    {...props}
  />
);
