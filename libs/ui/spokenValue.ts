import type { Ref } from 'react';
import type { AccessibilityValue, View } from 'react-native';

/** For a button with a label that shows a value: its label takes the place of all that stands in it. */
export const spokenValue = (
  text: string | null | undefined,
): { accessibilityValue?: AccessibilityValue; ref?: Ref<View> } => ({
  accessibilityValue: text ? { text } : undefined,
});
