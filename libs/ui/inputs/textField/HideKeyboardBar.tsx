import { IconButton } from '@libs/ui/buttons/iconButton/IconButton';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { InputAccessoryView, Keyboard, View } from 'react-native';

/** The fields name it as their `inputAccessoryViewID`. */
export const hideKeyboardBar = 'hideKeyboard';

/** A bar over the keyboard of iOS, where a field of several lines has no other key that closes it. */
export const HideKeyboardBar = ({ onPress }: { onPress: () => void }) => {
  const { colors } = useStyledTheme();
  return (
    <InputAccessoryView nativeID={hideKeyboardBar}>
      <View style={{ alignItems: 'center', backgroundColor: colors.light }}>
        <IconButton
          isMaterialIcon
          name="keyboard-hide"
          color={colors.primary}
          accessibilityLabel="Hide Keyboard"
          onPress={() => {
            onPress();
            Keyboard.dismiss();
          }}
        />
      </View>
    </InputAccessoryView>
  );
};
