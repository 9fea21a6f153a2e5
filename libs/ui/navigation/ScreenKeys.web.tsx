import { useOpenedFocus } from '@libs/ui/useOpenedFocus';
import { useRef } from 'react';
import { View } from 'react-native';

export const ScreenKeys = () => {
  const place = useRef<View>(null);
  useOpenedFocus(place);
  return <View ref={place} style={{ position: 'absolute' }} />;
};
