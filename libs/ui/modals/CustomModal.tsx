import { Text } from '@libs/ui/Text';
import { HAIRLINE } from '@libs/ui/theme/hairline';
import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, View } from 'react-native';

import { ModalWindow } from './ModalWindow';

interface Props {
  /** The system's back action, or Escape. Nothing else closes the modal. */
  handleClose?: () => void;
  header?: string;
  subHeader?: string;
  children?: ReactNode;
}

/** A centred dialog, shown as long as it is mounted. */
export const CustomModal = ({ handleClose, header, subHeader, children }: Props) => {
  const { colors, borderRadius } = useStyledTheme();
  return (
    <ModalWindow aria-label={header ?? subHeader ?? 'Notice'} onRequestClose={handleClose}>
      <KeyboardAvoidingView
        behavior="padding"
        className="flex-1 justify-center"
        style={{ backgroundColor: colors.transparentBackground }}
      >
        <View
          accessibilityViewIsModal
          role="alertdialog"
          aria-label={header ?? subHeader}
          onStartShouldSetResponder={() => true}
          className="max-h-full w-full max-w-110 shrink self-center"
          style={{
            paddingHorizontal: normalize(30),
            paddingVertical: normalize(30, 'height'),
          }}
        >
          <ScrollView
            keyboardShouldPersistTaps="handled"
            className="shrink grow-0"
            style={{ backgroundColor: colors.light, borderRadius: borderRadius[1], boxShadow: HAIRLINE }}
            contentContainerStyle={{ padding: '5%' }}
          >
            <View style={{ gap: normalize(5, 'height'), marginBottom: normalize(10, 'height') }}>
              {header && (
                <Text type="h1" center color="dark" accessibilityRole="header">
                  {header}
                </Text>
              )}
              {subHeader && (
                <Text type="h3" center color="dark">
                  {subHeader}
                </Text>
              )}
            </View>
            {children}
          </ScrollView>
        </View>
      </KeyboardAvoidingView>
    </ModalWindow>
  );
};
