import { cn } from '@libs/ui/cn';
import { normalize } from '@libs/ui/theme/normalize';
import type { ComponentProps, ReactNode } from 'react';
import { Pressable, View } from 'react-native';

interface Props extends Omit<ComponentProps<typeof Pressable>, 'children'> {
  icon?: ReactNode;
  children: ReactNode;
}

/** A row of an action sheet. */
export const FullWidthButton = ({ icon, children, className, ...props }: Props) => (
  <Pressable
    accessibilityRole="button"
    className={cn('min-h-12 w-full justify-center active:opacity-60', className)}
    {...props}
  >
    {icon ? (
      <View className="flex-row items-center" style={{ gap: normalize(10) }}>
        {icon}
        {children}
      </View>
    ) : (
      children
    )}
  </Pressable>
);
