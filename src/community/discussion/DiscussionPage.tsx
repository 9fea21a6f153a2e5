import type { ComponentProps, ReactNode } from 'react';
import { Keyboard, KeyboardAvoidingView, Pressable, ScrollView, View } from 'react-native';

import { Page } from '@/community/shared/Page';

interface Props extends ComponentProps<typeof Page> {
  /** Under the page: its buttons, or the composer. */
  bar: ReactNode;
  isComposing: boolean;
  onDismissComposer: () => void;
}

/** A page that scrolls over a bar, and rises with the keyboard. A tap beside an open composer closes it. */
export const DiscussionPage = ({ bar, isComposing, onDismissComposer, children, ...header }: Props) => (
  <KeyboardAvoidingView behavior="padding" className="flex-1 bg-background-neutral-01">
    <View className="flex-1">
      <Page {...header}>
        <ScrollView
          className="flex-1"
          contentContainerClassName="gap-4 p-4"
          keyboardShouldPersistTaps="handled"
        >
          {children}
        </ScrollView>
      </Page>
      {isComposing && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Dismiss comment box"
          className="absolute inset-0"
          onPress={() => {
            Keyboard.dismiss();
            onDismissComposer();
          }}
        />
      )}
    </View>
    {bar}
  </KeyboardAvoidingView>
);
