import { StyledButton } from '@libs/ui/buttons/StyledButton';
import { CustomModal } from '@libs/ui/modals/CustomModal';
import { Text } from '@libs/ui/Text';
import { readableOn } from '@libs/ui/theme/contrast';
import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import type { ReactNode } from 'react';
import { View } from 'react-native';

interface Props {
  headerText?: string;
  subHeaderText?: string;
  closeText?: string;
  confirmText?: string;
  confirmButtonColor?: string;
  handleClose?: () => void;
  handleConfirm?: () => void;
  /** Above the buttons, such as a list of what will be deleted. */
  children?: ReactNode;
}

/** Asks before something is done. Neither button closes it: whoever shows it removes it. */
export const ActionModal = ({
  headerText,
  subHeaderText,
  closeText = 'No',
  confirmText = 'Yes',
  confirmButtonColor,
  handleClose,
  handleConfirm,
  children,
}: Props) => {
  const { colors } = useStyledTheme();
  const confirmColor = confirmButtonColor ?? colors.primary;
  const buttonStyle = { flex: 1, alignSelf: 'stretch', borderRadius: 90, justifyContent: 'center' } as const;
  return (
    <CustomModal header={headerText} subHeader={subHeaderText} handleClose={handleClose}>
      <View className="items-start">{children}</View>
      <View
        className="flex-row items-stretch"
        style={{ gap: normalize(10), marginTop: normalize(10, 'height') }}
      >
        <StyledButton
          backgroundColor={colors.light}
          style={[buttonStyle, { borderWidth: 1, borderColor: colors.dark }]}
          onPress={handleClose}
        >
          <Text type="h3" bold center>
            {closeText}
          </Text>
        </StyledButton>
        <StyledButton
          backgroundColor={confirmColor}
          style={[buttonStyle, { borderWidth: 1, borderColor: confirmColor }]}
          onPress={handleConfirm}
        >
          <Text
            type="h3"
            bold
            center
            style={{ color: readableOn(confirmColor, colors.light, colors.alwaysLight, colors.alwaysDark) }}
          >
            {confirmText}
          </Text>
        </StyledButton>
      </View>
    </CustomModal>
  );
};
