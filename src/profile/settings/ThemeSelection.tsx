/*
 * Lets the user pick light, dark or the system's theme. A choice is applied through ThemeContext,
 * reported to analytics, and then the screen closes. The check mark follows the value that the
 * settings page stored before opening this screen, with the current theme as the fallback.
 */
import { ampli } from '@libs/data-access/ampli';
import { TEMP_CURRENT_THEME } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { Text } from '@libs/ui/Text';
import { type ThemeChoice, ThemeContext } from '@libs/ui/theme/ThemeProvider';
import { IonIcon, normalize } from '@libs/ui/UiKit';
import { useNavigation } from '@react-navigation/native';
import { useContext } from 'react';
import { Pressable, View } from 'react-native';

import { Page } from '@/profile/parts/Page';

/**
 * The Record type turns a theme without a label into a type error. The settings page shows the
 * same labels.
 */
export const themeLabels: Record<ThemeChoice, string> = {
  light: 'Light',
  dark: 'Dark',
  system: 'System Default',
};

/**
 * Sets the order on the screen. Unlike the labels, a theme left out here goes unnoticed by the
 * type checker.
 */
const choices = [
  ['light', 'sunny'],
  ['dark', 'moon'],
  ['system', 'phone-portrait-outline'],
] as const;

export const ThemeSelection = () => {
  const navigation = useNavigation();
  const { theme, effectiveTheme, setTheme } = useContext(ThemeContext);
  // As it was at the opening: the mark doesn't jump while the screen slides away.
  const marked = Storage.getItem(TEMP_CURRENT_THEME) || theme;
  const choose = (choice: ThemeChoice) => {
    setTheme(choice);
    ampli.settingsDarkModeToggled({ mode: choice === 'system' ? effectiveTheme : choice });
    // The rows can still be pressed while the screen slides away. Without this check a second tap
    // would go back once more and close the screen beneath.
    if (navigation.isFocused()) navigation.goBack();
  };
  return (
    <Page className="gap-0 pt-0">
      {choices.map(([choice, icon]) => (
        <Pressable
          key={choice}
          accessibilityRole="radio"
          aria-checked={choice === marked}
          className="flex-row items-center gap-3 border-b border-border-neutral-04 py-3 active:opacity-70"
          onPress={() => choose(choice)}
        >
          <View className="size-10 items-center justify-center rounded-full bg-background-neutral-02">
            <IonIcon name={icon} size={normalize(24)} />
          </View>
          <Text type="h3" style={{ flexGrow: 1 }}>
            {themeLabels[choice]}
          </Text>
          {choice === marked && (
            <IonIcon name="checkmark" size={normalize(24)} className="text-icon-success" />
          )}
        </Pressable>
      ))}
    </Page>
  );
};
