import { FontAwesome } from '@libs/ui/icons';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { type ComponentProps, type ReactNode, useEffect, useRef } from 'react';
import { Pressable, type TextInput, View } from 'react-native';

import { cn } from '../cn';
import { PlainTextInput } from './textField/PlainTextInput';

interface Props extends Omit<ComponentProps<typeof TextInput>, 'children'> {
  /** Names the button that empties the field; without it there is none. */
  clearLabel?: string;
  /** Takes the focus after so many milliseconds: a field that is still sliding in can't. */
  focusAfter?: number;
  /** At the end of the field. */
  children?: ReactNode;
}

/** Looks for something, or narrows down the list beneath it. */
export const SearchField = ({ clearLabel, focusAfter, className, children, ...props }: Props) => {
  const colors = useThemeColors();
  const input = useRef<TextInput>(null);
  useEffect(() => {
    if (focusAfter === undefined) return undefined;
    const timer = setTimeout(() => input.current?.focus(), focusAfter);
    return () => clearTimeout(timer);
  }, [focusAfter]);
  return (
    <View
      className={cn(
        'h-11 flex-row items-center gap-2 rounded-full bg-background-neutral-02 pr-2 pl-4',
        className,
      )}
    >
      <FontAwesome name="magnifying-glass" size={14} className="text-icon-neutral-03" />
      <PlainTextInput
        ref={input}
        accessibilityLabel={props.placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
        placeholderTextColor={colors['text-neutral-03']}
        {...props}
        className="h-11 w-full py-0 font-secondary text-16 text-text-neutral-01 outline-none"
      />
      {!!clearLabel && !!props.value && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={clearLabel}
          hitSlop={10}
          className="size-6 items-center justify-center"
          onPress={() => props.onChangeText?.('')}
        >
          <FontAwesome name="xmark" className="text-icon-neutral-03" />
        </Pressable>
      )}
      {children}
    </View>
  );
};
