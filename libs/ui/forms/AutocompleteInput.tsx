import { cn } from '@libs/ui/cn';
import { IonIcon } from '@libs/ui/icons';
import { PlainTextInput } from '@libs/ui/inputs/textField/PlainTextInput';
import { type ComponentProps, useEffect, useRef, useState } from 'react';
import { Keyboard, Pressable, ScrollView, Text, View } from 'react-native';

import { matchSuggestions } from './matchSuggestions';
import { useFloatAbove } from './useFloatAbove';

interface Props extends Omit<ComponentProps<typeof PlainTextInput>, 'onChange' | 'onSelect' | 'value'> {
  value?: string | null;
  onChange: (text: string) => void;
  /** Gets the suggestion that was picked. */
  onSelect: (suggestion: string) => void;
  suggestions: readonly string[];
  maxSuggestions?: number;
}

/** A text to type freely or to pick from a list below it. */
export const AutocompleteInput = ({
  value,
  onChange,
  onSelect,
  suggestions,
  maxSuggestions = 7,
  editable = true,
  onBlur,
  className,
  ...props
}: Props) => {
  const [isOpen, setOpen] = useState(false);
  const root = useRef<View>(null);
  useFloatAbove(root, isOpen);
  useEffect(() => {
    const listener = Keyboard.addListener('keyboardDidHide', () => setOpen(false));
    return () => listener.remove();
  }, []);

  const text = value ?? '';
  const rows = text.trim()
    ? matchSuggestions(text, suggestions, maxSuggestions)
    : suggestions.slice(0, maxSuggestions);
  return (
    <View ref={root} className={cn('w-full', isOpen && 'z-10')}>
      <View className="flex-row items-center gap-1">
        <PlainTextInput
          autoCorrect={false}
          autoCapitalize="none"
          {...props}
          value={text}
          editable={editable}
          className={cn(
            'w-full px-1 py-0 text-right font-secondary-700 text-sm text-text-neutral-01',
            className,
          )}
          onChangeText={(typed) => {
            onChange(typed);
            setOpen(true);
          }}
          onBlur={(event) => {
            setOpen(false);
            onBlur?.(event);
          }}
        />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={isOpen ? 'Hide suggestions' : 'Show suggestions'}
          aria-expanded={isOpen}
          disabled={!editable}
          hitSlop={12}
          // A browser would take the focus from the field, which closes the list before the press opens it again.
          onPointerDown={(event) => event.preventDefault()}
          onPress={() => setOpen(!isOpen)}
        >
          <IonIcon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} className="text-text-brand-01" />
        </Pressable>
      </View>
      {isOpen && (
        <View
          role="menu"
          className="absolute top-full right-0 z-10 mt-1 w-full overflow-hidden rounded-lg bg-background-neutral-03 shadow-lg"
          onPointerDown={(event) => event.preventDefault()}
        >
          {rows.length > 0 ? (
            <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" className="max-h-48">
              {rows.map((row, index) => (
                <Pressable
                  key={row}
                  role="menuitem"
                  className={cn(
                    'px-3 py-2.5 active:opacity-60',
                    index < rows.length - 1 && 'border-b border-border-neutral-02',
                  )}
                  onPress={() => {
                    onSelect(row);
                    setOpen(false);
                  }}
                >
                  <Text
                    numberOfLines={1}
                    className="text-right font-secondary-500 text-sm text-text-neutral-01"
                  >
                    {row}
                  </Text>
                </Pressable>
              ))}
            </ScrollView>
          ) : (
            <Text className="p-3 text-center font-secondary-500 text-sm text-text-neutral-02">
              No suggestions found
            </Text>
          )}
        </View>
      )}
    </View>
  );
};
