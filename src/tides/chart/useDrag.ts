import { useLayoutEffect, useMemo, useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';

interface Finger {
  x: number;
  absoluteX: number;
}

interface Handlers {
  onBegin: (finger: Finger) => void;
  onMove: (finger: Finger) => void;
  onEnd: () => void;
}

/** Takes a touch at once, before the sheet around can, and keeps it while its handlers change. */
export const useDrag = (handlers: Handlers) => {
  const latest = useRef(handlers);
  useLayoutEffect(() => {
    latest.current = handlers;
  });
  /* oxlint-disable react/refs -- only the gesture's handlers read it, never a render */
  return useMemo(() => {
    // Outside the chain: the build makes worklets of what stands in it, and those would freeze the ref.
    const calls: Handlers = {
      onBegin: (finger) => latest.current.onBegin(finger),
      onMove: (finger) => latest.current.onMove(finger),
      onEnd: () => latest.current.onEnd(),
    };
    return Gesture.Pan()
      .runOnJS(true)
      .minDistance(0)
      .onBegin(calls.onBegin)
      .onStart(calls.onMove)
      .onUpdate(calls.onMove)
      .onFinalize(calls.onEnd);
  }, []);
  /* oxlint-enable react/refs */
};
