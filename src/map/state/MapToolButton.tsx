import { cn } from '@libs/ui/cn';
import { useTopCover } from '@libs/ui/toasts/TopCover';
import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

/** Of the icon in a map tool. */
export const toolsIconSize = 28;

type Props = ComponentProps<typeof Pressable> & {
  accessibilityLabel: string;
  /** In points from the header down: what reaches farther lies over the button, which then hides. */
  hidesUnder?: number;
};

/** The square button of every tool over the map. */
export const MapToolButton = ({ className, hidesUnder = Infinity, ...props }: Props) => {
  const isCovered = useTopCover() > hidesUnder;
  return (
    <Pressable
      accessibilityRole="button"
      pointerEvents={isCovered ? 'none' : undefined}
      {...props}
      className={cn(
        'h-11 w-11 items-center justify-center rounded-md bg-background-neutral-02 shadow-md active:opacity-80',
        isCovered && 'opacity-0',
        className,
      )}
    />
  );
};
