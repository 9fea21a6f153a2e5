import { cn } from '@libs/ui/cn';
import { FontAwesome } from '@libs/ui/icons';
import { Pressable, View } from 'react-native';

interface Props {
  isChecked: boolean;
  /** Some of what it stands for is chosen. */
  isPartial: boolean;
  /** Without it the box only shows its state, inside a row that is pressed as a whole. */
  onPress?: () => void;
  accessibilityLabel?: string;
}

export const TriStateCheckbox = ({ isChecked, isPartial, onPress, accessibilityLabel }: Props) => {
  const isMarked = isChecked || isPartial;
  const box = (
    <View
      className={cn(
        'size-5.5 items-center justify-center rounded-md border-2',
        isMarked ? 'border-background-brand-01 bg-background-brand-01' : 'border-border-neutral-03',
      )}
    >
      {isMarked && (
        <FontAwesome name={isChecked ? 'check' : 'minus'} size={12} className="text-icon-brand-on-brand-01" />
      )}
    </View>
  );
  if (!onPress) return box;
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isChecked || (isPartial ? 'mixed' : false)}
      hitSlop={12}
      className="active:opacity-70"
      onPress={onPress}
    >
      {box}
    </Pressable>
  );
};
