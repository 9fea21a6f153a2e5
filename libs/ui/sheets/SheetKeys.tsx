import { useCloseKey } from '@libs/ui/useCloseKey';
import { useRef } from 'react';
import { View } from 'react-native';

import { useKeyboardFocus } from './useKeyboardFocus';

/** First in a sheet's content, which is there only while the sheet is open: makes it usable by keys. */
export const SheetKeys = ({ close }: { close: () => boolean }) => {
  const place = useRef<View>(null);
  useKeyboardFocus(place);
  useCloseKey(close);
  return <View ref={place} style={{ position: 'absolute' }} />;
};
