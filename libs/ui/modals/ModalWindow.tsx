import { FrontModal, type FrontModalProps } from '@libs/platform/dialogs/FrontModal';
import { ThemeScope } from '@libs/ui/theme/ThemeScope';
import { useScheme } from '@libs/ui/theme/useTheme';

/** A window over the whole screen, in the look of what opens it. */
export const ModalWindow = ({ children, ...props }: FrontModalProps) => (
  <FrontModal {...props}>
    {/* It draws elsewhere, out of reach of a scope around it. */}
    <ThemeScope scheme={useScheme()}>{children}</ThemeScope>
  </FrontModal>
);
