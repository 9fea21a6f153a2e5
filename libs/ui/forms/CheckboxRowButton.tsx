import { cn } from '@libs/ui/cn';
import { MaterialIcon } from '@libs/ui/icons';
import { TriStateCheckbox } from '@libs/ui/inputs/TriStateCheckbox';
import { normalize } from '@libs/ui/theme/normalize';
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { FormRow, FormRowLabel } from './FormRow';
import { useFormField } from './useFormField';

interface Props {
  /** The form's field. */
  name: string;
  label: string;
  /** Before the label. */
  icon?: ReactNode;
  /** Adds an info button after the label. */
  onInfoPress?: () => void;
  /** Under the line. */
  bottomComponent?: ReactNode;
  inline?: boolean;
  disabled?: boolean;
}

/** A row of a form for yes or no. */
export const CheckboxRowButton = ({
  name,
  label,
  icon,
  onInfoPress,
  bottomComponent,
  inline,
  disabled = false,
}: Props) => {
  const { field, error } = useFormField(name);
  const isChecked = Boolean(field.value);
  const toggle = () => field.onChange(!isChecked);
  return (
    <FormRow
      inline={inline}
      error={error}
      className={cn('rounded-lg', error && 'border border-border-danger-01')}
    >
      {/* The info button stands between the two halves: screen readers don't look for buttons within a button. */}
      <View className={cn('min-h-6 flex-row items-center', disabled && 'opacity-50')}>
        <Pressable
          accessibilityRole="checkbox"
          accessibilityLabel={label}
          aria-checked={isChecked}
          disabled={disabled}
          hitSlop={10}
          onPress={toggle}
          className="shrink flex-row items-center gap-2"
        >
          {icon}
          <FormRowLabel>{label}</FormRowLabel>
        </Pressable>
        {onInfoPress && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`About ${label}`}
            hitSlop={{ top: 12, bottom: 12 }}
            onPress={onInfoPress}
            className="active:opacity-50"
            style={{ paddingHorizontal: normalize(6) }}
          >
            <MaterialIcon name="info-outline" size={normalize(20)} className="text-icon-accent-02" />
          </Pressable>
        )}
        <Pressable
          aria-hidden
          accessible={false}
          tabIndex={-1}
          disabled={disabled}
          hitSlop={10}
          onPress={toggle}
          className="grow items-end"
        >
          <TriStateCheckbox isChecked={isChecked} color="border-brand-01" />
        </Pressable>
      </View>
      {bottomComponent}
    </FormRow>
  );
};
