import { cn } from '@libs/ui/cn';
import { FontAwesome, type FontAwesomeName } from '@libs/ui/icons';
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, Text } from 'react-native';

interface Props extends Omit<PressableProps, 'children'> {
  label: string;
  /** Before the words. */
  icon?: FontAwesomeName;
  textClassName?: string;
  /** After the words. */
  children?: ReactNode;
}

/** Words in the accent colour that can be pressed. */
export const TextLink = ({ label, icon, textClassName, className, children, ...press }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    hitSlop={10}
    {...press}
    className={cn('flex-row items-center gap-2 active:opacity-60', press.disabled && 'opacity-50', className)}
  >
    {icon && <FontAwesome name={icon} size={12} className="text-text-accent-01" />}
    <Text className={cn('shrink font-primary-600 text-14 text-text-accent-01', textClassName)}>{label}</Text>
    {children}
  </Pressable>
);
