import { FrontModal } from '@libs/platform/dialogs/FrontModal';
import { cn } from '@libs/ui/cn';
import { ThemeScope } from '@libs/ui/theme/ThemeScope';
import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface FullscreenOverlayOptions {
  /** Drawn outside navigation and the features' providers: it may use the theme and what it closes over. */
  content: ReactNode;
  /** Lets the screen below show where the panel has no background. */
  transparent?: boolean;
  containerClassName?: string;
  /** The phone's back button; the panel then goes by itself. */
  onRequestClose?: () => void;
}

interface FullscreenOverlay {
  showFullscreenOverlay: (options: FullscreenOverlayOptions) => void;
  hideFullscreenOverlay: () => void;
  isFullscreenOverlayVisible: boolean;
}

const Context = createContext<FullscreenOverlay | undefined>(undefined);

/** Any screen can put a panel over the whole app, one at a time. */
export const FullscreenOverlayProvider = ({ children }: { children: ReactNode }) => {
  const { top, right, bottom, left } = useSafeAreaInsets();
  // The last panel stays while it slides away.
  const [options, setOptions] = useState<FullscreenOverlayOptions>();
  const [isVisible, setVisible] = useState(false);
  const showFullscreenOverlay = useCallback((next: FullscreenOverlayOptions) => {
    setOptions(next);
    setVisible(true);
  }, []);
  const hideFullscreenOverlay = useCallback(() => setVisible(false), []);
  const overlay = useMemo(
    () => ({ showFullscreenOverlay, hideFullscreenOverlay, isFullscreenOverlayVisible: isVisible }),
    [showFullscreenOverlay, hideFullscreenOverlay, isVisible],
  );
  return (
    <Context value={overlay}>
      {children}
      <FrontModal
        aria-label="Full screen"
        visible={isVisible}
        animationType="slide"
        onRequestClose={() => {
          options?.onRequestClose?.();
          hideFullscreenOverlay();
        }}
      >
        <ThemeScope scheme="dark" brand="TD">
          <View style={{ flex: 1, backgroundColor: options?.transparent ? undefined : '#000000' }}>
            <View
              className={cn('flex-1', options?.containerClassName ?? 'bg-background-neutral-01')}
              style={{ paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left }}
            >
              {options?.content}
            </View>
          </View>
        </ThemeScope>
      </FrontModal>
    </Context>
  );
};

export const useFullscreenOverlay = () => {
  const overlay = useContext(Context);
  if (!overlay) throw new Error('useFullscreenOverlay must be used within FullscreenOverlayProvider');
  return overlay;
};
