import { useEffect, useId } from 'react';
import { View, type ViewProps } from 'react-native';
import { create } from 'zustand';

/** How high each of them is at the moment, in points. */
const covers = create<Record<string, number>>(() => ({}));

/** What lies over the upper part of a screen, from its header down: a toast, or a tour's bubble. */
export const TopCover = ({ onLayout, ...props }: ViewProps) => {
  const id = useId();
  useEffect(() => () => covers.setState({ [id]: 0 }), [id]);
  return (
    <View
      {...props}
      onLayout={(event) => {
        covers.setState({ [id]: event.nativeEvent.layout.height });
        onLayout?.(event);
      }}
    />
  );
};

/** For buttons below the header: those that it reaches hide, or slices of them would look out. */
export const useTopCover = () => covers((heights) => Math.max(0, ...Object.values(heights)));
