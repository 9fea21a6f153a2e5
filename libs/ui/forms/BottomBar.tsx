import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

import { LabelButton } from '../buttons/LabelButton';

/** Stays under a page that scrolls. The tab bar beneath keeps it clear of the phone's edge. */
export const BottomBar = ({ children }: { children: ReactNode }) => (
  <View className="flex-row gap-3 border-t border-border-neutral-04 bg-background-neutral-01 px-4 py-3">
    {children}
  </View>
);

/** The bar with the one button that most pages have. */
export const BottomButton = (props: ComponentProps<typeof LabelButton>) => (
  <BottomBar>
    <LabelButton fullWidth {...props} />
  </BottomBar>
);
