import { cn } from '@libs/ui/cn';
import { Pressable, ScrollView, Text, View } from 'react-native';

interface Props<Value extends string | number> {
  label: string;
  options: readonly { value: Value; label: string }[];
  selected?: Value | null;
  onSelect: (value: Value) => void;
}

/** A titled row of choices that scrolls. No screen shows it: they use `SelectablePillGroup`. */
export const SlidingScaleSelector = <Value extends string | number>({
  label,
  options,
  selected,
  onSelect,
}: Props<Value>) => (
  <View className="gap-2">
    <Text className="font-secondary-600 text-base text-text-neutral-01">{label}</Text>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      role="radiogroup"
      contentContainerStyle={{ gap: 8 }}
    >
      {options.map((option) => {
        const isSelected = option.value === selected;
        return (
          <Pressable
            key={option.value}
            accessibilityRole="radio"
            aria-checked={isSelected}
            onPress={() => onSelect(option.value)}
            className={cn(
              'rounded-full border px-4 py-2 active:opacity-80',
              isSelected ? 'border-blue-600 bg-blue-600' : 'border-gray-300 bg-gray-100',
            )}
          >
            <Text className={cn('font-secondary-500 text-14', isSelected ? 'text-white' : 'text-gray-800')}>
              {option.label}
            </Text>
          </Pressable>
        );
      })}
    </ScrollView>
  </View>
);
