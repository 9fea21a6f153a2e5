import { useEffect, useRef } from 'react';
import { AccessibilityInfo, type Text } from 'react-native';

import { useScreenReader } from './useScreenReader';

/** Longer than a sheet takes to rise. */
const UNTIL_OPEN_MS = 600;

/** For the heading of what opens over the screen: leads a phone's screen reader there, also when its text changes. */
export const useScreenReaderFocus = (text: unknown) => {
  const heading = useRef<Text>(null);
  const isReadOut = useScreenReader();
  useEffect(() => {
    if (!isReadOut) return undefined;
    const timer = setTimeout(() => {
      if (heading.current) AccessibilityInfo.sendAccessibilityEvent(heading.current, 'focus');
    }, UNTIL_OPEN_MS);
    return () => clearTimeout(timer);
    // oxlint-disable-next-line react/exhaustive-effect-dependencies -- another text is another heading
  }, [isReadOut, text]);
  return heading;
};
