import { useCloseKey } from '@libs/ui/useCloseKey';
import { useOpenedFocus } from '@libs/ui/useOpenedFocus';
import { useRef } from 'react';
import { View } from 'react-native';

interface Props {
  close: () => boolean;
  /** For a sheet that goes from one thing to the next. */
  shown?: object;
  /** What was pressed keeps the focus for as long as it is there. */
  isBeside?: boolean;
}

/** First in a sheet's content, which is there only while the sheet is open: makes it usable by keys. */
export const SheetKeys = ({ close, shown, isBeside }: Props) => {
  const place = useRef<View>(null);
  useOpenedFocus(place, shown, isBeside);
  useCloseKey(close);
  return <View ref={place} style={{ position: 'absolute' }} />;
};
