import { BottomSheetFooter, type BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { Button } from '@libs/ui/Button';
import { ErrorText } from '@libs/ui/display/ErrorText';
import { IonIcon } from '@libs/ui/icons';
import { commitOpenEdits } from '@libs/ui/inputs/openEdits';
import { normalize } from '@libs/ui/theme/normalize';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import type { ComponentProps, ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

interface Props extends ComponentProps<typeof View> {
  handleSave?: () => void;
  disabled?: boolean;
  isSubmitting?: boolean;
  text?: string;
  /** In place of `text`. */
  textComponent?: ReactNode;
  showIcon?: boolean;
  errorText?: string;
  /** Of the button. */
  width?: DimensionValue;
  insets?: Partial<EdgeInsets>;
  /** Together with `animatedFooterPosition`: stays at the visible end of its sheet. */
  isBottomSheet?: boolean;
  animatedFooterPosition?: BottomSheetFooterProps['animatedFooterPosition'];
  paddingHorizontal?: number;
}

/** The save bar at the foot of a form or a sheet. No screen shows it: they use `SaveFooterV2`. */
export const SaveFooter = ({
  handleSave,
  disabled = false,
  isSubmitting = false,
  text,
  textComponent,
  showIcon = false,
  errorText,
  width = '87%',
  insets,
  isBottomSheet = false,
  animatedFooterPosition,
  paddingHorizontal,
  style,
  ...props
}: Props) => {
  const backgroundColor = useThemeColors()['background-neutral-01'];
  const frame = {
    width: '100%',
    backgroundColor,
    paddingHorizontal,
    paddingBottom: insets?.bottom ? insets.bottom + normalize(5) : normalize(24),
  } as const;
  const content = (
    <View className="w-full items-center gap-2">
      <Button
        variant="subtle-01"
        size="large"
        disabled={disabled || isSubmitting}
        onPressIn={commitOpenEdits}
        onPress={handleSave}
        style={{ width }}
      >
        {showIcon && <Button.Icon icon={(icon) => <IonIcon {...icon} name="save" />} />}
        {textComponent ?? (
          <Button.Text className="font-primary-700">
            {text || (isSubmitting ? 'Saving...' : 'Save')}
          </Button.Text>
        )}
      </Button>
      {Boolean(errorText) && <ErrorText className="text-center">{errorText}</ErrorText>}
    </View>
  );
  if (isBottomSheet && animatedFooterPosition)
    return (
      <BottomSheetFooter
        {...props}
        animatedFooterPosition={animatedFooterPosition}
        style={StyleSheet.flatten([frame, { paddingTop: normalize(12) }, style])}
      >
        {content}
      </BottomSheetFooter>
    );
  return (
    <View {...props} style={[frame, { alignItems: 'flex-end', justifyContent: 'flex-end' }, style]}>
      {content}
    </View>
  );
};
