import { FontAwesome } from '@libs/ui/icons';
import { SelectableChip } from '@libs/ui/inputs/SelectableChip';
import { TriStateCheckbox } from '@libs/ui/inputs/TriStateCheckbox';
import { Pressable, Text, View } from 'react-native';

interface Props {
  groupName: string;
  items: readonly { id: string; label: string }[];
  /** Labels, also those of other groups. */
  selectedItems: readonly string[];
  onToggleItem: (label: string) => void;
  onToggleAll: (labels: string[]) => void;
  isExpanded: boolean;
  onToggleExpand: () => void;
}

/** A group of chips in a filter sheet that folds away under a box for all of them. */
export const SelectableGroup = ({
  groupName,
  items,
  selectedItems,
  onToggleItem,
  onToggleAll,
  isExpanded,
  onToggleExpand,
}: Props) => {
  const labels = items.map(({ label }) => label);
  const selected = labels.filter((label) => selectedItems.includes(label));
  const isAll = selected.length > 0 && selected.length === labels.length;
  return (
    <View className="gap-2">
      <View className="flex-row items-center">
        {/* Beside the button, not in it: screen readers don't look for buttons within a button. */}
        <TriStateCheckbox
          isChecked={isAll}
          isPartial={selected.length > 0 && !isAll}
          accessibilityLabel={`All of ${groupName}`}
          onPress={() => onToggleAll(labels)}
        />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${groupName} group, ${selected.length} of ${labels.length} selected, ${isExpanded ? 'expanded' : 'collapsed'}`}
          onPress={onToggleExpand}
          className="flex-1 flex-row items-center justify-between gap-2 py-2 pl-3 active:opacity-70"
        >
          <Text className="shrink font-primary-600 text-15 text-text-neutral-01">{groupName}</Text>
          <View className="shrink flex-row items-center gap-2">
            {!isExpanded && selected.length > 0 && (
              <Text numberOfLines={1} className="shrink font-secondary-500 text-14 text-text-neutral-03">
                {selected.length > 1 ? `${selected[0]} +${selected.length - 1}` : selected[0]}
              </Text>
            )}
            <FontAwesome
              name={isExpanded ? 'chevron-up' : 'chevron-down'}
              size={14}
              className="text-text-neutral-02"
            />
          </View>
        </Pressable>
      </View>
      {isExpanded && (
        <View className="flex-row flex-wrap gap-2">
          {items.map(({ id, label }) => (
            <SelectableChip
              key={id}
              label={label}
              isSelected={selectedItems.includes(label)}
              onPress={() => onToggleItem(label)}
            />
          ))}
        </View>
      )}
    </View>
  );
};
