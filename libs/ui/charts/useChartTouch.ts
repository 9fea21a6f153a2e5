import { useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';

import { nearestIndex } from './scales';

interface Options<Point> {
  data: readonly Point[];
  /** Index for index with `data`, from left to right. */
  xPositions: readonly number[];
  yPositions: readonly number[];
  /** It takes only sideways drags, and leaves the others to what scrolls around it. */
  letsScroll?: boolean;
  onTouchStart?: () => void;
  /** With each other point that the finger comes to. */
  onTouchPoint?: (point: Point) => void;
  onTouchEnd?: () => void;
}

/** Out of sight, until the marker has a point to sit on. */
const NOWHERE = -100;

/**
 * Moves a marker to the point nearest to a finger or a pressed mouse, without drawing the chart again. Give
 * `gesture` to a `GestureDetector` around the chart, and `touchX` and `touchY` to `Crosshair` and `ActiveDot`.
 */
export const useChartTouch = <Point>(options: Options<Point>) => {
  const touchX = useSharedValue(NOWHERE);
  const touchY = useSharedValue(NOWHERE);
  const { letsScroll = false } = options;
  const latest = useRef(options);
  useLayoutEffect(() => {
    latest.current = options;
  });

  /* oxlint-disable react/refs -- only the gesture's handlers read it, never a render */
  const { gesture, end } = useMemo(() => {
    // No plain variable: the build makes worklets of a gesture's handlers, and each would get a copy of it.
    const finger: { index?: number } = {};
    const move = ({ x }: { x: number }) => {
      const { data, xPositions, yPositions, onTouchPoint } = latest.current;
      const index = nearestIndex(xPositions, x);
      if (index < 0 || index === finger.index) return;
      finger.index = index;
      touchX.set(xPositions[index]!);
      touchY.set(yPositions[index]!);
      onTouchPoint?.(data[index]!);
    };
    const lift = () => {
      if (finger.index === undefined) return;
      finger.index = undefined;
      latest.current.onTouchEnd?.();
    };
    const pan = Gesture.Pan()
      .runOnJS(true)
      .onBegin((event) => {
        finger.index = -1;
        latest.current.onTouchStart?.();
        move(event);
      })
      .onUpdate(move)
      .onFinalize(lift);
    if (letsScroll) pan.activeOffsetX([-4, 4]).failOffsetY([-8, 8]);
    // At once: the sheet or the list around would take the finger otherwise.
    else pan.minDistance(0);
    return { gesture: pan, end: lift };
  }, [touchX, touchY, letsScroll]);
  /* oxlint-enable react/refs */

  // A chart that goes away under the finger must not leave its list unable to scroll.
  useEffect(() => end, [end]);

  return { touchX, touchY, gesture };
};
