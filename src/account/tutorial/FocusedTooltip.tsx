import { everyInView } from '@libs/platform/device/everyInView';
import { type ReactNode, useContext, useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import { type Frame, type Spotlight, SpotlightContext } from './spotlight';

/** An anchor may still move, with the drawer or the page that it is in. */
const LOOK_AGAIN_MS = 200;

interface Props extends Partial<Omit<Spotlight, 'frame' | 'radius' | 'content'>> {
  isVisible: boolean;
  /** A `TutorialTooltip`. */
  content: ReactNode;
  /** In milliseconds, for what has to settle first. */
  delay?: number;
  /** A circle in place of a rectangle with round corners. */
  rounded?: boolean;
  disableBorderRadius?: boolean;
  /** Enlarges the lit area. */
  spotlightSizeOffset?: { width: number; height: number };
  /** Moves it. */
  spotlightPositionOffset?: { x: number; y: number };
  /** A touch on the anchor closes it too. For one that takes touches. */
  closeOnChildInteraction?: boolean;
  /** Shows it at once, for an anchor that stands still already. */
  useSyncMeasurements?: boolean;
  /** The anchor: it is lit, while everything around it is dimmed. */
  children?: ReactNode;
}

export const FocusedTooltip = ({
  isVisible,
  content,
  placement = 'top',
  delay = 0,
  rounded = false,
  disableBorderRadius = false,
  spotlightSizeOffset = { width: 0, height: 0 },
  spotlightPositionOffset = { x: 0, y: 0 },
  allowChildInteraction = false,
  closeOnChildInteraction = false,
  useSyncMeasurements = false,
  onClose,
  children,
  ...spotlight
}: Props) => {
  const show = useContext(SpotlightContext);
  const anchor = useRef<View>(null);

  const light = useEffectEvent(({ x, y, width, height }: Frame) => {
    const frame = {
      x: x + spotlightPositionOffset.x,
      y: y + spotlightPositionOffset.y,
      width: width + spotlightSizeOffset.width,
      height: height + spotlightSizeOffset.height,
    };
    const roundedRadius = rounded ? Math.max(frame.width, frame.height) / 2 : 8;
    const radius = disableBorderRadius ? 0 : roundedRadius;
    show({ ...spotlight, frame, radius, content, placement, allowChildInteraction, onClose });
  });

  useEffect(() => {
    if (!isVisible) return undefined;
    let isShown = true;
    let before = '';
    const look = () =>
      anchor.current?.measureInWindow((x, y, width, height) => {
        const now = [x, y, width, height].join();
        // A tab that is covered by another has no size.
        if (!isShown || now === before || width === 0) return;
        before = now;
        light({ x, y, width, height });
      });
    let stopLooking: (() => void) | undefined;
    const startLooking = () => {
      stopLooking = everyInView(LOOK_AGAIN_MS, look);
    };
    let start: ReturnType<typeof setTimeout> | undefined;
    if (useSyncMeasurements && delay === 0) startLooking();
    else start = setTimeout(startLooking, delay);
    return () => {
      isShown = false;
      clearTimeout(start);
      stopLooking?.();
      show(null);
    };
  }, [isVisible, delay, useSyncMeasurements, show]);
  const touch = isVisible && closeOnChildInteraction ? onClose : undefined;

  return (
    // Android would flatten it away, with nothing left to measure.
    <View ref={anchor} collapsable={false} onTouchEnd={touch}>
      {children}
    </View>
  );
};
