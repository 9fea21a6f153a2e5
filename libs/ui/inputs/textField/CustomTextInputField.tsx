import { BottomSheetTextInput, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { isBrowser } from '@libs/platform/device/platformName';
import { HiddenInReplays } from '@libs/platform/services/crashReports';
import { IconButton } from '@libs/ui/buttons/iconButton/IconButton';
import type { IonIconName } from '@libs/ui/icons';
import { Text } from '@libs/ui/Text';
import { normalize } from '@libs/ui/theme/normalize';
import type { StyledThemeColor } from '@libs/ui/theme/styled/StyledTheme';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useAnnouncement } from '@libs/ui/useAnnouncement';
import { type ComponentProps, type ReactNode, type RefObject, useId, useRef } from 'react';
import {
  Dimensions,
  Keyboard,
  Platform,
  type StyleProp,
  TextInput,
  View,
  type ViewStyle,
} from 'react-native';

import { FloatingLabel } from './FloatingLabel';
import { HideKeyboardBar } from './HideKeyboardBar';

/** On a tablet or in a browser the box would outgrow its floating label. */
const windowHeight = Math.min(Dimensions.get('window').height, 950);

interface Props extends ComponentProps<typeof TextInput> {
  designType?: 'standard' | 'filled' | 'underline';
  /** The placeholder then stands inside the box. */
  hideLabel?: boolean;
  isFocused?: boolean;
  onPlaceholderFocus?: () => void;
  focusedTextColor?: StyledThemeColor;
  labelInactiveColor?: StyledThemeColor;
  textColor?: string;
  placeHolderTextColor?: string;
  /** Of the "filled" box. */
  backgroundColor?: string;
  noShadow?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** On iOS, also for a single line. */
  showHideKeyboard?: boolean;
  disabled?: boolean;
  error?: string;
  hideErrorText?: boolean;
  /** After the input, inside the box. */
  right?: ReactNode;
  /** Of a password: hides the text. */
  isObscured?: boolean;
  icon?: IonIconName;
  handleVisibilityPress?: () => void;
  secureTextEntryColor?: string;
  secureTextEntryBgColor?: string;
  isBottomSheet?: boolean;
  inputRef?: RefObject<TextInput | null>;
  /** Given by forms that move the focus to the next field themselves. */
  currentRef?: TextInput | null;
}

export const CustomTextInputField = ({
  value,
  placeholder,
  designType = 'standard',
  hideLabel = false,
  isFocused = false,
  onPlaceholderFocus,
  focusedTextColor = 'dark',
  labelInactiveColor,
  textColor,
  placeHolderTextColor,
  backgroundColor,
  noShadow = false,
  containerStyle,
  multiline = false,
  showHideKeyboard = false,
  disabled = false,
  error,
  hideErrorText = false,
  right,
  secureTextEntry = false,
  isObscured = false,
  icon,
  handleVisibilityPress,
  secureTextEntryColor,
  secureTextEntryBgColor,
  isBottomSheet = false,
  inputRef,
  currentRef,
  onSubmitEditing,
  style,
  ...props
}: Props) => {
  const { colors, borderRadius, fontFamily } = useStyledTheme();
  const tokens = useThemeColors();
  const errorId = useId();
  const hasErrorText = Boolean(error) && !hideErrorText;
  useAnnouncement(hasErrorText && error);
  const ownRef = useRef<TextInput>(null);
  const ref = inputRef ?? ownRef;
  const blur = () => (currentRef ?? ref.current)?.blur();

  const isUp = isFocused || Boolean(value);
  const isFilled = designType === 'filled';
  const isUnderlined = designType === 'underline';
  const line = normalize(1, 'height');
  const labelKey = isUp ? focusedTextColor : labelInactiveColor;
  const labelColor = labelKey ? colors[labelKey] : tokens['text-neutral-03'];
  const keyboardBar =
    Platform.OS === 'ios' && (multiline || showHideKeyboard) ? `hideKeyboard${errorId}` : undefined;
  // The sheet's input is React Native's own, and takes the same properties. Outside of a sheet it throws, and in a
  // browser when it loses the focus.
  const isInSheet = useBottomSheetInternal(true) !== null && !isBrowser;
  const Input = (isBottomSheet && isInSheet ? BottomSheetTextInput : TextInput) as typeof TextInput;

  return (
    // Always there: a field that gets another parent is made anew, and its user types on into nothing.
    <View style={hasErrorText ? { width: '100%' } : { display: 'contents' }}>
      <View
        testID="textInputFieldContainer"
        style={[
          {
            position: 'relative',
            flexDirection: 'row',
            width: '100%',
            height: windowHeight / (multiline ? 10 : 20),
            minHeight: normalize(35),
            alignItems: multiline ? 'flex-start' : 'center',
          },
          isFilled && {
            backgroundColor: backgroundColor ?? tokens['background-neutral-02'],
            borderRadius: borderRadius[1],
            boxShadow: noShadow ? undefined : '0px 2px 5px #00000080',
          },
          isUnderlined && { borderBottomWidth: line, borderBottomColor: colors.lightGray },
          error && (isUnderlined ? { borderBottomColor: colors.error } : { borderWidth: line }),
          error && !isUnderlined && { borderColor: colors.error, borderRadius: borderRadius[1] },
          containerStyle,
        ]}
      >
        {!hideLabel && (
          <FloatingLabel
            text={placeholder}
            isUp={isUp}
            // A browser frames the field that has the focus.
            rise={normalize(isFilled ? 35 : isBrowser ? 32 : 25)}
            color={labelColor}
            height={windowHeight / 20 - normalize(20, 'height')}
            onPress={() => {
              ref.current?.focus();
              onPlaceholderFocus?.();
            }}
          />
        )}
        {/* On Android the mask draws no borders or corners, so it only holds the text. */}
        <HiddenInReplays
          style={{ flex: 1, minWidth: 0, flexDirection: 'row', alignSelf: 'stretch', alignItems: 'center' }}
        >
          <Input
            ref={ref}
            value={value}
            accessibilityLabel={placeholder}
            aria-describedby={hasErrorText ? errorId : undefined}
            placeholder={hideLabel ? placeholder : ''}
            placeholderTextColor={
              placeHolderTextColor ?? tokens[value ? 'text-neutral-01' : 'text-neutral-03']
            }
            autoCapitalize="none"
            dataDetectorTypes="all"
            editable={!disabled}
            multiline={multiline}
            secureTextEntry={secureTextEntry && isObscured}
            selectionColor={colors.primaryDark}
            inputAccessoryViewID={keyboardBar}
            onSubmitEditing={(event) => {
              onSubmitEditing?.(event);
              if (currentRef) return;
              ref.current?.blur();
              Keyboard.dismiss();
            }}
            {...props}
            style={[
              {
                flex: 1,
                minWidth: 0, // browsers make inputs some twenty letters wide
                height: '100%',
                color: textColor ?? tokens['text-neutral-01'],
                fontFamily: fontFamily.paragraph.regular,
                fontSize: normalize(16, 'height'),
                paddingHorizontal: normalize(10),
                paddingVertical: normalize(10, 'height'),
                textAlignVertical: multiline ? 'top' : 'center',
              },
              style,
            ]}
          />
        </HiddenInReplays>
        {right}
        {keyboardBar && <HideKeyboardBar nativeID={keyboardBar} onPress={blur} />}
        {secureTextEntry && (
          <IconButton
            name={icon}
            size={normalize(20)}
            color={secureTextEntryColor}
            backgroundColor={secureTextEntryBgColor ?? 'transparent'}
            accessibilityLabel="Tap to toggle password visibility."
            onPress={handleVisibilityPress}
          />
        )}
      </View>
      {hasErrorText && (
        <Text id={errorId} type="p3" color="error" style={{ marginTop: normalize(5, 'height') }}>
          {error}
        </Text>
      )}
    </View>
  );
};
