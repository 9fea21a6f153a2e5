import { FontAwesome } from '@libs/ui/icons';
import { PlainTextInput } from '@libs/ui/inputs/textField/PlainTextInput';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { type ComponentProps, type ReactNode, useEffect, useRef } from 'react';
import { ActivityIndicator, type TextInput, View } from 'react-native';

interface Props extends Omit<ComponentProps<typeof TextInput>, 'children'> {
  accessibilityLabel: string;
  isSearching?: boolean;
  /** Takes the focus after so many milliseconds: a field that is still sliding in can't. */
  focusAfter?: number;
  /** At the end of the field. */
  children?: ReactNode;
}

export const SearchField = ({ isSearching, focusAfter, children, ...props }: Props) => {
  const colors = useThemeColors();
  const input = useRef<TextInput>(null);
  useEffect(() => {
    if (focusAfter === undefined) return undefined;
    const timer = setTimeout(() => input.current?.focus(), focusAfter);
    return () => clearTimeout(timer);
  }, [focusAfter]);
  return (
    <View className="h-11 flex-row items-center gap-2 rounded-full bg-background-neutral-02 pr-2 pl-4">
      <FontAwesome name="magnifying-glass" size={14} className="text-icon-neutral-03" />
      <PlainTextInput
        ref={input}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
        placeholderTextColor={colors['text-neutral-03']}
        {...props}
        className="h-11 w-full py-0 font-secondary text-16 text-text-neutral-01 outline-none"
      />
      {isSearching && <ActivityIndicator accessibilityLabel="Searching" color={colors['icon-neutral-03']} />}
      {children}
    </View>
  );
};
