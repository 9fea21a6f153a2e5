import { lastPressedControl } from '@libs/platform/device/lastPress';
import { useScreenReader } from '@libs/platform/device/useScreenReader';
import { type RefObject, useEffect, useState } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

const UNTIL_REACHABLE_MS = 100;

/** The latest last. */
let open: object[] = [];

/**
 * At the end of what has opened around this place, those who don't see it are back at what they had pressed. With a
 * browser's keyboard this also leads into it, and into what it goes on to show.
 */
export const useOpenedFocus = (_place: RefObject<View | null>, _shown?: object, _isBeside = false) => {
  const isReadOut = useScreenReader();
  const [opener] = useState(lastPressedControl);
  useEffect(() => {
    if (!isReadOut || !opener) return undefined;
    open = [...open, opener];
    return () => {
      const isLatest = open.at(-1) === opener;
      open = open.filter((other) => other !== opener);
      if (!isLatest) return;
      setTimeout(() => {
        if (opener.isConnected) AccessibilityInfo.sendAccessibilityEvent(opener as never, 'focus');
      }, UNTIL_REACHABLE_MS);
    };
  }, [isReadOut, opener]);
};
