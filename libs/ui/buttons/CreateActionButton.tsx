import { Button, type ButtonIconProps } from '@libs/ui/Button';
import { cn } from '@libs/ui/cn';
import { type ComponentProps, isValidElement, type ReactElement, type ReactNode } from 'react';
import { View } from 'react-native';

interface Props extends Omit<ComponentProps<typeof Button>, 'children'> {
  text: string;
  /** An icon as it is, or a component such as `PlusIcon`. */
  icon?: ReactElement | ((props: ButtonIconProps) => ReactNode);
  /** Before the text, in place of after it. */
  leftAlignIcon?: boolean;
  /** Over the end of a list. */
  bottomFloat?: boolean;
  textProps?: ComponentProps<typeof Button.Text>;
}

/** Creates a new one of what its screen lists. */
export const CreateActionButton = ({
  text,
  icon,
  leftAlignIcon = false,
  bottomFloat = false,
  textProps,
  className,
  ...props
}: Props) => {
  const drawn = isValidElement(icon) ? icon : icon && <Button.Icon icon={icon} />;
  return (
    <View
      pointerEvents="box-none"
      className={cn('items-center', bottomFloat ? 'absolute inset-x-0 bottom-6 z-10' : 'grow')}
    >
      <Button
        variant="subtle-01"
        size="large"
        // The variant has no fill, and the list would show through.
        className={cn('gap-2', bottomFloat && 'bg-background-neutral-01 shadow-md', className)}
        {...props}
      >
        {leftAlignIcon && drawn}
        <Button.Text {...textProps} style={[textProps?.style, leftAlignIcon && { flex: 2 }]}>
          {text}
        </Button.Text>
        {!leftAlignIcon && drawn}
      </Button>
    </View>
  );
};
