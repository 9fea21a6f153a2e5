import { Text } from '@libs/ui/Text';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useAnnouncement } from '@libs/ui/useAnnouncement';
import { type ReactNode, useId, useState } from 'react';
import { Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { SelectList, type SelectListLook, type SelectOption } from './SelectList';

export interface SelectInputProps extends SelectListLook {
  options: readonly SelectOption[];
  /** The empty text for none. */
  value?: string | null;
  /** Gets the empty text when the chosen option is pressed again. */
  onChange: (value: string) => void;
  placeholder?: string;
  disabled?: boolean;
  /** With 1, a choice can only be replaced. */
  minSelectableItems?: number;
  error?: string;
  dropdownIcon?: ReactNode;
  renderSelectedItem?: (option: SelectOption) => ReactNode;
  /** Around the field and its error. */
  containerStyle?: StyleProp<ViewStyle>;
  fieldStyle?: StyleProp<ViewStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
  selectedItemStyle?: StyleProp<TextStyle>;
  selectedItemContainerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/** A field that opens a list of options from the bottom of the screen. `Dropdown` gives it the kit's look. */
export const SelectInput = ({
  options,
  value,
  onChange,
  placeholder = 'Select an option',
  disabled = false,
  minSelectableItems = 0,
  error,
  dropdownIcon,
  renderSelectedItem,
  containerStyle,
  fieldStyle,
  placeholderStyle,
  selectedItemStyle,
  selectedItemContainerStyle,
  accessibilityLabel,
  ...look
}: SelectInputProps) => {
  const [isOpen, setOpen] = useState(false);
  const errorId = useId();
  useAnnouncement(error);
  const { colors } = useStyledTheme();
  const tokens = useThemeColors();
  const chosen = value ? options.find((option) => option.value === value) : undefined;
  const shown = chosen?.label ?? placeholder;

  const choose = (picked: string) => {
    setOpen(false);
    if (picked !== value) onChange(picked);
    else if (minSelectableItems < 1) onChange('');
  };
  return (
    <View style={containerStyle}>
      <Pressable
        accessibilityRole="combobox"
        accessibilityLabel={accessibilityLabel ? `${accessibilityLabel}, ${shown}` : shown}
        aria-expanded={isOpen}
        aria-describedby={error ? errorId : undefined}
        disabled={disabled}
        onPress={() => setOpen(true)}
        className="active:opacity-70"
        style={[fieldStyle, Boolean(error) && { borderWidth: 1, borderColor: tokens['border-danger-01'] }]}
      >
        <View style={selectedItemContainerStyle}>
          {chosen && renderSelectedItem ? (
            renderSelectedItem(chosen)
          ) : (
            <Text numberOfLines={1} style={chosen ? selectedItemStyle : placeholderStyle}>
              {shown}
            </Text>
          )}
        </View>
        {dropdownIcon}
      </Pressable>
      {Boolean(error) && (
        <Text id={errorId} type="p3" style={{ color: colors.error }}>
          {error}
        </Text>
      )}
      {isOpen && (
        <SelectList
          title={accessibilityLabel ?? placeholder}
          options={options}
          value={value}
          onChoose={choose}
          onClose={() => setOpen(false)}
          {...look}
        />
      )}
    </View>
  );
};
