import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { FullWindowOverlay } from 'react-native-screens';

import { isBrowser, platformName } from '../device/platformName';

/** iOS shows a modal screen in front of the app's own view, and so in front of all that the root draws. */
export const hasScreensInFront = platformName === 'ios' && !isBrowser;

interface Props {
  /** Screen readers reach nothing behind it. */
  isModal?: boolean;
  children?: ReactNode;
}

/** Draws in front of all screens that are there when it mounts: so mount it only while it shows something. */
export const Front = ({ isModal = false, children }: Props) =>
  hasScreensInFront ? (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>
      <GestureHandlerRootView pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        {children}
      </GestureHandlerRootView>
    </FullWindowOverlay>
  ) : (
    children
  );
