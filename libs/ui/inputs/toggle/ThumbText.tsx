import { cn } from '@libs/ui/cn';
import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';

/** A label of a switch, whose style may change from frame to frame. */
export const ThumbText = ({ className, ...props }: ComponentProps<typeof Animated.Text>) => (
  <Animated.Text {...props} className={cn('shrink font-secondary-700 text-xs', className)} />
);
