import { choiceState } from '@libs/ui/choiceState';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { Pressable, Text } from 'react-native';

interface Props {
  children: string;
  onPress?: () => void;
  active?: boolean;
}

/** A chip in the colours of the filters. No screen shows it: a `FilterSection` has `Chip`. */
export const FilterChip = ({ children, onPress, active = false }: Props) => {
  const { filterCopy, filterSectionBackground } = useStyledTheme().colors;
  return (
    <Pressable
      accessibilityRole="button"
      {...choiceState(active)}
      hitSlop={8}
      onPress={onPress}
      className="items-center justify-center rounded-full border px-3 py-1.5 active:opacity-70"
      style={{ borderColor: filterCopy, backgroundColor: active ? filterCopy : undefined }}
    >
      <Text
        className="font-primary-700 text-12"
        style={{ color: active ? filterSectionBackground : filterCopy }}
      >
        {children}
      </Text>
    </Pressable>
  );
};
