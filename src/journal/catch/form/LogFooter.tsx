import { SaveFooterV2 } from '@libs/ui/forms/FormKit';
import { useFocusEffect } from '@react-navigation/native';
import { type ComponentProps, useCallback, useState } from 'react';
import { View } from 'react-native';

const DOUBLE_TAP = 400;

/**
 * The button that logs a catch lies right under the "Save" of every picker. It is covered for a moment when its
 * screen comes into view, or the second of two quick taps would log a catch that is half filled in.
 */
export const LogFooter = (props: ComponentProps<typeof SaveFooterV2>) => {
  const [isCovered, setCovered] = useState(true);
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => setCovered(false), DOUBLE_TAP);
      return () => {
        clearTimeout(timer);
        setCovered(true);
      };
    }, []),
  );
  const cover = isCovered && <View collapsable={false} className="absolute inset-0" />;
  return <SaveFooterV2 {...props} secondaryComponent={cover} />;
};
