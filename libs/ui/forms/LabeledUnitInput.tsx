import { cn } from '@libs/ui/cn';
import { PlainTextInput } from '@libs/ui/inputs/textField/PlainTextInput';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

import { AutocompleteInput } from './AutocompleteInput';
import { FormRow, FormRowLabel } from './FormRow';
import { useFormField } from './useFormField';

interface Props extends Omit<ComponentProps<typeof PlainTextInput>, 'ref' | 'onChange'> {
  /** The form's field. */
  name: string;
  label?: ReactNode;
  unit?: string;
  /** Earlier entries to pick from. */
  suggestions?: readonly string[];
  inline?: boolean;
  disabled?: boolean;
  /** After the unit. */
  rightComponent?: ReactNode;
  textColorClassname?: string;
}

/** A row of a form for a text or a number. The field gets the text as it was typed. */
export const LabeledUnitInput = ({
  name,
  label,
  unit,
  placeholder,
  suggestions,
  inline,
  disabled = false,
  rightComponent,
  textColorClassname = 'text-text-neutral-01',
  className,
  ...props
}: Props) => {
  const { field, error } = useFormField(name);
  const placeholderColor = useThemeColors()['text-neutral-04'];
  const input = {
    ref: field.ref,
    value: String(field.value ?? ''),
    placeholder,
    placeholderTextColor: placeholderColor,
    editable: !disabled,
    accessibilityLabel: typeof label === 'string' ? label : placeholder,
    onBlur: field.onBlur,
  };
  return (
    <FormRow inline={inline} error={error} className={className}>
      <View className="min-h-6 flex-row items-center gap-2">
        {typeof label === 'string' ? (
          <FormRowLabel className={textColorClassname}>{label}</FormRowLabel>
        ) : (
          label
        )}
        <View className="min-w-12 flex-1 flex-row">
          {suggestions?.length ? (
            <AutocompleteInput
              {...input}
              suggestions={suggestions}
              maxSuggestions={5}
              className={textColorClassname}
              onChange={field.onChange}
              onSelect={field.onChange}
              {...props}
            />
          ) : (
            <PlainTextInput
              {...input}
              clearButtonMode="while-editing"
              textAlignVertical="center"
              numberOfLines={1}
              onChangeText={field.onChange}
              {...props}
              className={cn('w-full px-1 py-0 text-right font-secondary-700 text-sm', textColorClassname)}
            />
          )}
        </View>
        {unit && <FormRowLabel className={cn('shrink-0', textColorClassname)}>{unit}</FormRowLabel>}
        {rightComponent}
      </View>
    </FormRow>
  );
};
