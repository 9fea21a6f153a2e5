import { cn } from '@libs/ui/cn';
import { FontAwesome } from '@libs/ui/icons';
import { Pressable, Text } from 'react-native';

interface Props {
  label: string;
  isSelected: boolean;
  onPress: () => void;
  accessibilityLabel?: string;
}

export const SelectableChip = ({ label, isSelected, onPress, accessibilityLabel = label }: Props) => (
  <Pressable
    accessibilityRole="checkbox"
    accessibilityLabel={accessibilityLabel}
    aria-checked={isSelected}
    hitSlop={4}
    onPress={onPress}
    className={cn(
      'min-h-9 flex-row items-center justify-center gap-1.5 rounded-full border px-4 py-1.5 active:opacity-80',
      isSelected
        ? 'border-background-accent-01 bg-background-accent-01'
        : 'border-border-neutral-01 bg-background-neutral-01',
    )}
  >
    {isSelected && <FontAwesome name="check" size={12} className="text-icon-accent-on-accent-01" />}
    <Text
      className={cn(
        'font-primary-500 text-14',
        isSelected ? 'text-text-on-accent-01' : 'text-text-neutral-01',
      )}
    >
      {label}
    </Text>
  </Pressable>
);
