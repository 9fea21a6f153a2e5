import { MaterialIcon } from '@libs/ui/icons';
import { PlainTextInput } from '@libs/ui/inputs/textField/PlainTextInput';
import { normalize } from '@libs/ui/theme/normalize';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { View } from 'react-native';

interface Props {
  onChangeText: (text: string) => void;
  placeholder?: string;
  accessibilityLabel?: string;
  autoFocus?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
}

/** Narrows down a list that is on the phone already. */
export const LocalSearchInput = ({
  onChangeText,
  placeholder = 'Search by Species',
  accessibilityLabel = placeholder || 'Search',
  autoFocus,
  onFocus,
  onBlur,
}: Props) => {
  const colors = useThemeColors();
  return (
    <View className="h-10 w-full flex-row items-center rounded-full bg-background-neutral-01 pr-3 pl-2">
      <MaterialIcon name="search" size={20} className="text-text-brand-01" />
      <PlainTextInput
        accessibilityLabel={accessibilityLabel}
        autoCorrect={false}
        autoFocus={autoFocus}
        clearButtonMode="while-editing"
        placeholder={placeholder}
        placeholderTextColor={colors['text-neutral-02']}
        className="py-0 pl-2 font-secondary-500 text-16 text-text-neutral-01"
        style={{ height: normalize(32, 'height') }}
        onChangeText={onChangeText}
        onFocus={onFocus}
        onBlur={onBlur}
      />
    </View>
  );
};
