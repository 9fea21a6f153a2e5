import { Pressable, Text, View } from 'react-native';

import { HeaderActions } from './HeaderActions';
import { SheetDragArea } from './SheetDragArea';
import { SheetTitle } from './SheetTitle';

interface Props {
  title: string;
  onClose: () => void;
  onClear?: () => void;
  showClear?: boolean;
}

/** The header of a filter sheet. The slots at both sides are as wide as each other, so the title stays centred. */
export const FilterDrawerHeader = ({ title, onClose, onClear, showClear = false }: Props) => (
  <SheetDragArea>
    <View className="flex-row items-center px-4 py-2">
      <View className="w-16 items-start">
        {showClear && onClear && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Clear filters"
            hitSlop={10}
            onPress={onClear}
            className="active:opacity-50"
          >
            <Text className="font-secondary-700 text-md text-text-neutral-02">Clear</Text>
          </Pressable>
        )}
      </View>
      <SheetTitle className="flex-1 text-center font-primary-500 text-md text-text-neutral-01">
        {title}
      </SheetTitle>
      <View className="w-16 items-end">
        <HeaderActions onClose={onClose} showClose />
      </View>
    </View>
    <View className="h-px bg-border-neutral-01/10" />
  </SheetDragArea>
);
