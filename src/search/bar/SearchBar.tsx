import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { cn, IonIcon, normalize, useThemeColors } from '@libs/ui/UiKit';
import type { ComponentProps } from 'react';
import { Pressable, View } from 'react-native';

export const SEARCH_PLACEHOLDER = 'Find places to paddle';

interface Props extends ComponentProps<typeof CustomTextInputField> {
  onSubmit?: () => void;
  /** Wins over `placeholder` unless it is empty. */
  replacePlaceholderText?: string;
  /** Makes the bar one button, for a search that opens elsewhere. */
  disabled?: boolean;
  onSearchBarPress?: () => void;
  roundedBorders?: boolean;
  bgColor?: string;
  iconColor?: string;
  iconClassName?: string;
}

export const SearchBar = ({
  value = '',
  onSubmit,
  placeholder,
  replacePlaceholderText,
  disabled = false,
  onSearchBarPress,
  roundedBorders = false,
  bgColor,
  iconColor,
  className,
  iconClassName,
  containerStyle,
  ...field
}: Props) => {
  const { colors, borderRadius } = useStyledTheme();
  const tokens = useThemeColors();
  const hint = replacePlaceholderText || placeholder || SEARCH_PLACEHOLDER;
  const content = (
    <>
      {value === '' && (
        <IonIcon
          testID="searchIcon"
          name="search-sharp"
          size={normalize(24)}
          color={iconColor ?? tokens['icon-neutral-01']}
          className={cn('ml-3', iconClassName)}
        />
      )}
      <CustomTextInputField
        hideLabel
        showHideKeyboard
        testID="searchInput"
        value={value}
        placeholder={hint}
        autoCorrect={false}
        returnKeyType="search"
        clearButtonMode="while-editing"
        tabIndex={disabled ? -1 : undefined}
        containerStyle={[{ flex: 1, width: 'auto', borderRadius: roundedBorders ? 8 : 0 }, containerStyle]}
        onSubmitEditing={() => onSubmit?.()}
        {...field}
      />
    </>
  );

  if (disabled)
    return (
      <View
        className={className}
        style={{ backgroundColor: bgColor ?? colors.navBackground, borderRadius: borderRadius[1] }}
      >
        <View aria-hidden pointerEvents="none" className="flex-row items-center">
          {content}
        </View>
        {/* Over the field, since a button must hold no other control. */}
        <Pressable
          testID="innerWrapper"
          role="button"
          accessibilityLabel={hint}
          className="absolute inset-0"
          onPress={onSearchBarPress}
        />
      </View>
    );
  return (
    <View
      testID="outerWrapper"
      className={cn(
        'flex-row items-center bg-neutrals-06 dark:bg-neutrals-19',
        roundedBorders && 'rounded-lg',
        className,
      )}
      style={bgColor ? { backgroundColor: bgColor } : undefined}
    >
      {content}
    </View>
  );
};
