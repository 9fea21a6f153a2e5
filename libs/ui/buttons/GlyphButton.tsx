import { cn } from '@libs/ui/cn';
import { FontAwesome, type FontAwesomeName } from '@libs/ui/icons';
import { Pressable, type PressableProps } from 'react-native';

interface Props extends Omit<PressableProps, 'children'> {
  icon: FontAwesomeName;
  accessibilityLabel: string;
  iconStyle?: 'regular';
  iconClassName?: string;
}

/** A small sign that can be pressed, in a row or a corner. */
export const GlyphButton = ({ icon, iconStyle, iconClassName, className, ...press }: Props) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={8}
    {...press}
    className={cn(
      'size-7 items-center justify-center active:opacity-60',
      press.disabled && 'opacity-50',
      className,
    )}
  >
    <FontAwesome
      name={icon}
      iconStyle={iconStyle}
      className={cn('text-16 text-icon-neutral-02', iconClassName)}
    />
  </Pressable>
);
