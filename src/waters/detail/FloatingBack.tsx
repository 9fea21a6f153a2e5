import { IconButton } from '@libs/ui/buttons/iconButton/IconButton';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Over the top left corner of a screen without a header. */
export const FloatingBack = () => {
  const navigation = useNavigation();
  const colors = useThemeColors();
  return (
    <View className="absolute left-3" style={{ top: useSafeAreaInsets().top + 8 }}>
      <IconButton
        elevated
        name="chevron-back"
        size={35}
        containerSize={44}
        borderRadius={90}
        color={colors['text-neutral-01']}
        backgroundColor={colors['background-neutral-01']}
        accessibilityLabel="Go back."
        onPress={() => navigation.goBack()}
      />
    </View>
  );
};
