import { Appearance } from 'react-native';

export type ColorScheme = 'light' | 'dark';

/** What the user has set for the whole phone. */
export const getColorScheme = (): ColorScheme => (Appearance.getColorScheme() === 'dark' ? 'dark' : 'light');

/** Returns the function that stops listening. */
export const onColorSchemeChange = (listener: (scheme: ColorScheme) => void) => {
  const subscription = Appearance.addChangeListener(() => listener(getColorScheme()));
  return () => subscription.remove();
};
