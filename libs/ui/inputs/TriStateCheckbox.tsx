import { cn } from '@libs/ui/cn';
import { FontAwesome } from '@libs/ui/icons';
import type { TokenName } from '@libs/ui/theme/tokens';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { Pressable, View } from 'react-native';

interface Props {
  isChecked: boolean;
  /** Some of what it stands for is chosen. */
  isPartial?: boolean;
  /** Without it the box only shows its state, inside a row that is pressed as a whole. */
  onPress?: () => void;
  accessibilityLabel?: string;
  /** Of the marked box, in place of the brand's. */
  color?: TokenName;
}

export const TriStateCheckbox = ({
  isChecked,
  isPartial = false,
  onPress,
  accessibilityLabel,
  color,
}: Props) => {
  const colors = useThemeColors();
  const isMarked = isChecked || isPartial;
  const box = (
    <View
      className={cn(
        'size-5.5 items-center justify-center rounded-md border-2',
        isMarked ? 'border-background-brand-01 bg-background-brand-01' : 'border-border-neutral-03',
      )}
      style={isMarked && color && { borderColor: colors[color], backgroundColor: colors[color] }}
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
