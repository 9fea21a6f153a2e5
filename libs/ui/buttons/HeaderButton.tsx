import { isIOS26OrLater } from '@libs/platform/device/isIOS26OrLater';
import { cn } from '@libs/ui/cn';
import { Pressable, type PressableProps } from 'react-native';

interface Props extends PressableProps {
  accessibilityLabel: string;
}

/** A button in a screen's header: its child is the icon. */
export const HeaderButton = ({ className, ...press }: Props) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={6}
    {...press}
    className={cn(
      'size-9 items-center justify-center rounded-full active:opacity-60 web:mx-2',
      // There the header draws a circle around its buttons by itself.
      !isIOS26OrLater && 'bg-background-neutral-02',
      press.disabled && 'opacity-50',
      className,
    )}
  />
);
