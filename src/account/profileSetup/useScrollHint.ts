import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Less than this isn't worth a hint. */
const SLACK = 20;

/** Whether there is more of a form below what is visible. */
export const useScrollHint = () => {
  const [showScrollHint, setShow] = useState(true);
  const heights = useRef({ viewport: 0, content: 0 });
  const measure = (measured: Partial<(typeof heights)['current']>) => {
    const { viewport, content } = Object.assign(heights.current, measured);
    if (viewport > 0 && content > 0) setShow(content > viewport + SLACK);
  };
  return {
    showScrollHint,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ viewport: nativeEvent.layout.height }),
    onContentSizeChange: (_: number, content: number) => measure({ content }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentSize, layoutMeasurement, contentOffset } = nativeEvent;
      setShow(contentSize.height - layoutMeasurement.height - contentOffset.y > SLACK);
    },
  };
};
