import { isBrowser } from '@libs/platform/device/platformName';
import { ThemeScope } from '@libs/ui/theme/ThemeScope';
import { useScheme } from '@libs/ui/theme/useTheme';
import { Modal, type ModalProps } from 'react-native';

interface Props extends ModalProps {
  animationType?: 'fade' | 'slide';
}

/** A window over the whole screen, in the look of what opens it. */
export const ModalWindow = ({ animationType = 'fade', children, ...props }: Props) => (
  // A browser's Modal hears the keyboard only after its animation.
  <Modal transparent {...props} animationType={isBrowser ? 'none' : animationType}>
    {/* It draws elsewhere, out of reach of a scope around it. */}
    <ThemeScope scheme={useScheme()}>{children}</ThemeScope>
  </Modal>
);
