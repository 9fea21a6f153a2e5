import { FrontModal, type FrontModalProps } from '@libs/platform/dialogs/FrontModal';
import { ThemeScope } from '@libs/ui/theme/ThemeScope';
import { useScheme } from '@libs/ui/theme/useTheme';
import { HeaderHeightContext } from '@react-navigation/elements';
import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

/** Outside all screens it always is. */
const useIsScreenInView = () => {
  const screen = useContext(NavigationContext);
  const listen = useCallback(
    (notify: () => void) => {
      const ends = [screen?.addListener('focus', notify), screen?.addListener('blur', notify)];
      return () => ends.forEach((end) => end?.());
    },
    [screen],
  );
  return useSyncExternalStore(listen, () => screen?.isFocused() !== false);
};

/**
 * A window over the whole screen, in the look of what opens it. It makes way for what a link or a notification opens,
 * and is there again once its own screen is.
 */
export const ModalWindow = ({ visible = true, children, ...props }: FrontModalProps) => {
  const isInView = useIsScreenInView();
  return (
    <FrontModal {...props} visible={visible && isInView}>
      {/* It draws elsewhere, out of reach of a scope around it, and beneath no header. */}
      <ThemeScope scheme={useScheme()}>
        <HeaderHeightContext value={0}>{children}</HeaderHeightContext>
      </ThemeScope>
    </FrontModal>
  );
};
