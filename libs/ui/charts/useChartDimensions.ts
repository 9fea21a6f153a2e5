import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** 0 until the chart's box is laid out. A hidden screen reports no width: the last one stays. */
export const useChartDimensions = () => {
  const [width, setWidth] = useState(0);
  const onLayout = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width > 0) setWidth(layout.width);
  }, []);
  return { width, onLayout };
};
