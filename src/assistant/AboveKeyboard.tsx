import { useHeaderHeight } from '@react-navigation/elements';
import type { PropsWithChildren } from 'react';
import { KeyboardAvoidingView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** A screen that ends with a text field, which the keyboard pushes up. */
export const AboveKeyboard = ({ children }: PropsWithChildren) => {
  const { bottom } = useSafeAreaInsets();
  return (
    // The space over the phone's edge lies behind the keyboard.
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={useHeaderHeight() - bottom}
      className="flex-1"
    >
      <View className="w-full max-w-180 flex-1 self-center" style={{ paddingBottom: bottom }}>
        {children}
      </View>
    </KeyboardAvoidingView>
  );
};
