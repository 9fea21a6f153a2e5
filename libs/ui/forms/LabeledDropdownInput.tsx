import { cn } from '@libs/ui/cn';
import { IonIcon } from '@libs/ui/icons';
import { Dropdown } from '@libs/ui/inputs/dropdown/Dropdown';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

import { FormRow, FormRowLabel } from './FormRow';
import { useFormField } from './useFormField';

interface Props extends Partial<ComponentProps<typeof Dropdown>> {
  /** The form's field. */
  name: string;
  label?: string;
  options: ComponentProps<typeof Dropdown>['options'];
  inline?: boolean;
  /** After the dropdown. */
  rightComponent?: ReactNode;
  /** Of the label. */
  textColorClassname?: string;
  className?: string;
}

const valueText = { textAlign: 'right', fontFamily: 'Figtree-SemiBold', fontSize: 16 } as const;

/** A row of a form for a choice from a list. */
export const LabeledDropdownInput = ({
  name,
  label,
  inline,
  rightComponent,
  textColorClassname,
  className,
  ...props
}: Props) => {
  const { field, error } = useFormField(name);
  const colors = useThemeColors();
  return (
    <FormRow inline={inline} error={error} className={className}>
      <View className="min-h-6 flex-row items-center justify-between gap-3">
        {label && <FormRowLabel className={cn('shrink', textColorClassname)}>{label}</FormRowLabel>}
        {/* The label wraps before the chosen text is cut. */}
        <View className={cn('grow flex-row items-center gap-2', label ? 'max-w-2/3 shrink-0' : 'shrink')}>
          <Dropdown
            accessibilityLabel={label}
            value={field.value ?? ''}
            onChange={field.onChange}
            primaryColor={colors['text-brand-01']}
            fieldStyle={{ minHeight: 24, justifyContent: 'center', paddingRight: 20 }}
            dropdownIcon={
              <IonIcon
                name="chevron-down"
                size={16}
                className="absolute right-0 self-center text-text-brand-01"
              />
            }
            selectedItemContainerStyle={{ flexGrow: 1, alignItems: 'flex-end', justifyContent: 'center' }}
            selectedItemStyle={[valueText, { color: colors['text-neutral-01'] }]}
            placeholderStyle={[valueText, { color: colors['text-neutral-04'] }]}
            {...props}
          />
          {rightComponent && <View className="shrink-0">{rightComponent}</View>}
        </View>
      </View>
    </FormRow>
  );
};
