import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/**
 * Android's back key, or Escape in a browser, goes to what was opened last. `close` returns false to leave the key to
 * what lies beneath.
 */
export const useCloseKey = (close: () => boolean) => {
  const onPress = useEffectEvent(close);
  useEffect(() => BackHandler.addEventListener('hardwareBackPress', () => onPress()).remove, []);
};
