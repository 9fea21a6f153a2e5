import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';

const subscribe = (onChange: () => void) => {
  const listeners = [
    Keyboard.addListener('keyboardDidShow', onChange),
    Keyboard.addListener('keyboardDidHide', onChange),
  ];
  return () => listeners.forEach((listener) => listener.remove());
};

export const useIsKeyboardUp = () => useSyncExternalStore(subscribe, () => Keyboard.isVisible());
