import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { LoadNotice } from '@libs/ui/display/LoadNotice';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { cn } from '@libs/ui/UiKit';
import type { ReactNode } from 'react';
import { ActivityIndicator, ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** For the content of what scrolls: it ends this far above the phone's lower edge. */
export const useEndSpace = (space = 24) => ({
  flexGrow: 1,
  paddingBottom: useSafeAreaInsets().bottom + space,
});

/** A screen that scrolls as one column. */
export const Page = ({ className, children }: { className?: string; children: ReactNode }) => (
  <ScrollView
    className="flex-1 bg-background-neutral-01"
    contentInsetAdjustmentBehavior="automatic"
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

/** Stands where there is nothing to show. */
export const Notice = ({ children }: { children: string }) => (
  <Centered>
    <Hint className="text-center text-16">{children}</Hint>
  </Centered>
);

/** Stands for what the server has yet to send. Without a signal that may take long, and the user is told. */
export const Loading = () =>
  useIsOnline() ? <Waiting /> : <Notice>You're offline. This will show once you're connected again.</Notice>;

/** The request failed with nothing at hand, which must not read as an empty list. */
export const Failed = ({ what, retry }: { what: string; retry: () => Promise<unknown> }) => (
  <View className="p-4">
    {/* Another failure comes back as the query's error. */}
    <LoadNotice what={what} loading={false} error retry={() => void retry().catch(() => undefined)} />
  </View>
);

export const Waiting = ({ text, size = 'large' }: { text?: string; size?: 'small' | 'large' }) => (
  <Centered>
    <ActivityIndicator size={size} color={useThemeColors()['text-accent-01']} accessibilityLabel="Loading" />
    {!!text && <Hint>{text}</Hint>}
  </Centered>
);
