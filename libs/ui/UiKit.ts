/** The kit's one entry for screens. Members of `libs/ui` import each other directly. */
export { Button } from './Button';
export { cn } from './cn';
export { FontAwesome, IonIcon, MaterialCommunityIcon, MaterialIcon } from './icons';
export { normalize } from './theme/normalize';
export { theme } from './theme/palette';
export { qmDarkColorVariables, qmLightColorVariables, TD_DARK, tdDarkColorVariables } from './theme/tokens';
export { useColor, useTheme, useThemeColors } from './theme/useTheme';
