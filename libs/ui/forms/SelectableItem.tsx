import { cn } from '@libs/ui/cn';
import { TriStateCheckbox } from '@libs/ui/inputs/TriStateCheckbox';
import type { TokenName } from '@libs/ui/theme/tokens';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import type { ComponentType } from 'react';
import { Pressable, Text, View } from 'react-native';

interface Props {
  value: string;
  selected?: boolean;
  onPress: (value: string) => void;
  /** A drawing. */
  icon?: ComponentType<{ width: number | string; height: number | string }>;
  /** Lines the text up with the options that have an icon. */
  displayEmptyIcon?: boolean;
  checkboxColor?: TokenName;
  textColorClassname?: string;
}

/** One option of a screen for picking several. */
export const SelectableItem = ({
  value,
  selected = false,
  onPress,
  icon: Icon,
  displayEmptyIcon = false,
  checkboxColor = 'border-brand-01',
  textColorClassname = 'text-text-neutral-01',
}: Props) => {
  const colors = useThemeColors();
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={value}
      aria-checked={selected}
      onPress={() => onPress(value)}
      className="my-1 min-h-14 flex-row items-center justify-between gap-3 rounded-lg border bg-background-neutral-02 px-3 py-2 active:opacity-80"
      style={{ borderColor: selected ? colors[checkboxColor] : 'transparent' }}
    >
      <View className="shrink flex-row items-center gap-3">
        {(Icon || displayEmptyIcon) && (
          <View className="size-10 items-center justify-center rounded-lg bg-background-accent-01">
            {Icon && <Icon width="75%" height="75%" />}
          </View>
        )}
        <Text className={cn('shrink font-secondary-700 text-base', textColorClassname)}>{value}</Text>
      </View>
      <TriStateCheckbox isChecked={selected} color={checkboxColor} />
    </Pressable>
  );
};
