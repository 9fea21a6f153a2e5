/*
 * Draws one stored entry as a card with its key, its store and its value. The card keeps no state:
 * the list owns the expansion and supplies what a tap, a long press and the trash button do. The
 * trash button lies beside the pressable body, not inside it, so deleting doesn't also toggle the
 * card.
 */
import { FontAwesome } from '@libs/ui/UiKit';
import { Platform, Pressable, Text, View } from 'react-native';

import { formatValue, type StorageEntry, stores } from './storageEntries';

const monospace = { fontFamily: Platform.OS === 'ios' ? 'Menlo' : 'monospace' };

interface Props {
  entry: StorageEntry;
  isExpanded: boolean;
  onToggle: () => void;
  onCopy: () => void;
  onDelete: () => void;
}

export const StorageCard = ({
  entry: { key, value, type, isSecret },
  isExpanded,
  onToggle,
  onCopy,
  onDelete,
}: Props) => {
  // The badge's background is this color with '20' appended as the alpha: '#3B82F6' becomes
  // '#3B82F620', and hex 20 is 32 of 255, about 13% opaque.
  const { color } = stores[type];
  // Counts the characters of the unformatted value: 100 is still short, 101 is long. A short one
  // has no chevron and ignores taps. The mask of a secret is short too, so a secret can't be
  // expanded.
  const isLong = value.length > 100;
  return (
    <View className="mx-4 mb-3 rounded-xl bg-background-neutral-02">
      <Pressable
        className="gap-2 p-3"
        onPress={() => isLong && onToggle()}
        onLongPress={isSecret ? undefined : onCopy}
      >
        <Text className="pr-10 font-secondary-700 text-14 text-text-neutral-01">{key}</Text>
        <View className="flex-row items-center justify-between pr-2">
          <Text
            className="rounded-sm px-2 py-0.5 font-secondary-600 text-12"
            style={{ color, backgroundColor: `${color}20` }}
          >
            {type}
          </Text>
          {isLong && (
            <FontAwesome
              name={isExpanded ? 'chevron-up' : 'chevron-down'}
              className="text-14 text-icon-neutral-03"
            />
          )}
        </View>
        <View className="rounded-lg bg-background-neutral-01 p-2">
          <Text
            numberOfLines={isExpanded ? undefined : 3}
            className="text-12 text-text-neutral-02"
            style={monospace}
          >
            {isExpanded ? formatValue(value) : value}
          </Text>
        </View>
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`Delete ${key} from ${type}`}
        hitSlop={10}
        className="absolute top-2 right-3 size-7 items-center justify-center active:opacity-60"
        onPress={onDelete}
      >
        <FontAwesome name="trash" className="text-icon-error-01" />
      </Pressable>
    </View>
  );
};
