import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

import { isBrowser } from './platformName';

/** Whether a phone's screen reader is on. Browsers don't tell. */
export const useScreenReader = () => {
  const [isOn, setOn] = useState(false);
  useEffect(() => {
    if (isBrowser) return undefined;
    AccessibilityInfo.isScreenReaderEnabled().then(setOn, () => undefined);
    const changes = AccessibilityInfo.addEventListener('screenReaderChanged', setOn);
    return () => changes.remove();
  }, []);
  return isOn;
};
