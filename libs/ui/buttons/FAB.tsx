import { cn } from '@libs/ui/cn';
import { MaterialIcon } from '@libs/ui/icons';
import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

interface Props extends Omit<ComponentProps<typeof Pressable>, 'children'> {
  accessibilityLabel: string;
}

/** Floats over a list, to add to it. */
export const FAB = ({ className, ...props }: Props) => (
  <Pressable
    accessibilityRole="button"
    {...props}
    className={cn(
      'absolute right-4 bottom-4 size-14 items-center justify-center rounded-full bg-background-brand-01 shadow-lg active:opacity-80',
      className,
    )}
  >
    <MaterialIcon name="add" size={28} className="text-icon-brand-on-brand-01" />
  </Pressable>
);
