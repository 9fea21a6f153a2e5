import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say what has happened, after what it is just saying. */
export const announce = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
