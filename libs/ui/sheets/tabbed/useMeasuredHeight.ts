import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** A view that moves is measured anew, a point off now and then. That must not change what depends on it. */
const TOLERANCE = 2;

/** Keeps a measure of a view: its height, unless told otherwise. */
export const useMeasuredHeight = (first: number, measure: 'height' | 'y' = 'height') => {
  const [held, setHeld] = useState(first);
  const onLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => {
      const next = nativeEvent.layout[measure];
      setHeld((current) => (Math.abs(next - current) > TOLERANCE ? next : current));
    },
    [measure],
  );
  return [held, onLayout, setHeld] as const;
};
