import { type ReactNode, useLayoutEffect } from 'react';
// oxlint-disable-next-line no-restricted-imports -- the one place that may
import { Keyboard, Modal, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { FadeIn, SlideInDown } from 'react-native-reanimated';

import { isBrowser } from '../device/platformName';
import { DoubleTapCover } from './DoubleTapCover';
import { Front, hasScreensInFront } from './Front';

export interface FrontModalProps {
  visible?: boolean;
  animationType?: 'fade' | 'slide';
  'aria-label': string;
  /** Android's back key, Escape in a browser, or a screen reader's gesture for leaving. */
  onRequestClose?: () => void;
  /** Brings its own background. */
  children?: ReactNode;
}

/**
 * A window over the whole screen, wherever it is mounted. On iOS React Native's own `Modal` never appears while a
 * modal screen or another `Modal` is shown, or still leaving, and doesn't tell.
 */
export const FrontModal = ({
  visible = true,
  animationType = 'fade',
  onRequestClose,
  children,
  ...named
}: FrontModalProps) => {
  useLayoutEffect(() => {
    // That of a field behind the window would stay in front of it. Android closes it by itself.
    if (visible && hasScreensInFront) Keyboard.dismiss();
  }, [visible]);
  if (!hasScreensInFront) {
    // A browser's Modal hears the keyboard only after its animation.
    const animation = isBrowser ? 'none' : animationType;
    return (
      <Modal
        {...named}
        transparent
        visible={visible}
        animationType={animation}
        onRequestClose={onRequestClose}
      >
        {/* On Android no gesture works in a window without a root of its own. */}
        <GestureHandlerRootView style={{ flex: 1 }}>
          {children}
          <DoubleTapCover />
        </GestureHandlerRootView>
      </Modal>
    );
  }
  if (!visible) return null;
  return (
    <Front isModal>
      <Animated.View
        entering={animationType === 'slide' ? SlideInDown : FadeIn}
        onAccessibilityEscape={onRequestClose}
        // Touches beside the content must not reach the button or list that holds this in React's tree.
        onStartShouldSetResponder={() => true}
        style={StyleSheet.absoluteFill}
      >
        {children}
        <DoubleTapCover />
      </Animated.View>
    </Front>
  );
};
