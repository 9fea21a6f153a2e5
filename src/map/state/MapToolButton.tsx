import { cn } from '@libs/ui/cn';
import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

/** Of the icon in a map tool. */
export const toolsIconSize = 28;

type Props = ComponentProps<typeof Pressable> & { accessibilityLabel: string };

/** The square button of every tool over the map. */
export const MapToolButton = ({ className, ...props }: Props) => (
  <Pressable
    accessibilityRole="button"
    {...props}
    className={cn(
      'h-11 w-11 items-center justify-center rounded-md bg-background-neutral-02 shadow-md active:opacity-80',
      className,
    )}
  />
);
