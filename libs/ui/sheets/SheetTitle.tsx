import { useScreenReaderFocus } from '@libs/platform/device/useScreenReaderFocus';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';

/** The heading of a sheet, to which a phone's screen reader is led when that opens. */
export const SheetTitle = (props: ComponentProps<typeof Text>) => (
  <Text ref={useScreenReaderFocus(props.children)} accessibilityRole="header" {...props} />
);
