import { cn } from '@libs/ui/cn';
import { Pressable, type PressableProps } from 'react-native';

interface Props extends PressableProps {
  accessibilityLabel: string;
}

/** Something of a list that opens when it is pressed. */
export const Card = ({ className, ...props }: Props) => (
  <Pressable accessibilityRole="button" {...props} className={cn('gap-2 active:opacity-70', className)} />
);
