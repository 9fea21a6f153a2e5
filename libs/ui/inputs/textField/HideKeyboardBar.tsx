import { IconButton } from '@libs/ui/buttons/iconButton/IconButton';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { InputAccessoryView, Keyboard, View } from 'react-native';

interface Props {
  /** The field's `inputAccessoryViewID`. The system gives a bar only to the first field that it finds by that name. */
  nativeID: string;
  onPress: () => void;
}

/** A bar over the keyboard of iOS, where a field of several lines has no other key that closes it. */
export const HideKeyboardBar = ({ nativeID, onPress }: Props) => {
  const { colors } = useStyledTheme();
  return (
    <InputAccessoryView nativeID={nativeID}>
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
