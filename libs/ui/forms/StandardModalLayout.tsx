import type { ReactNode } from 'react';
import { View } from 'react-native';

import { FormScrollView } from './FormScrollView';

/** The body of a screen that picks a single value. */
export const StandardModalLayout = ({ children }: { children: ReactNode }) => (
  <View className="flex-1 bg-background-neutral-01 px-4">
    <FormScrollView>{children}</FormScrollView>
  </View>
);
