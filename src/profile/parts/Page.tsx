import { cn } from '@libs/ui/UiKit';
import { useKeyboardSpace } from '@libs/ui/useKeyboard';
import type { ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** For the content of what scrolls: it ends this far above the phone's lower edge, or its keyboard. */
export const useEndSpace = (space = 24) => ({
  flexGrow: 1,
  paddingBottom: useSafeAreaInsets().bottom + space + useKeyboardSpace(),
});

interface PageProps {
  className?: string;
  /** Has text fields, whose keyboard mustn't hide its end. */
  isForm?: boolean;
  children: ReactNode;
}

/** A screen that scrolls as one column. */
export const Page = ({ className, isForm, children }: PageProps) => (
  <ScrollView
    className="flex-1 bg-background-neutral-01"
    contentInsetAdjustmentBehavior="automatic"
    automaticallyAdjustKeyboardInsets={isForm}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={useEndSpace()}
  >
    <View className={cn('w-full max-w-160 grow gap-4 self-center px-4 pt-4', className)}>{children}</View>
  </ScrollView>
);

export const Centered = ({ children }: { children: ReactNode }) => (
  <View className="grow items-center justify-center gap-3 p-8">{children}</View>
);

export const Hint = ({ className, children }: { className?: string; children: ReactNode }) => (
  <Text className={cn('font-secondary text-14 text-text-neutral-03', className)}>{children}</Text>
);
