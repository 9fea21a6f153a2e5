import { Button } from '@libs/ui/Button';
import { cn } from '@libs/ui/cn';
import { Pressable, Text, View } from 'react-native';

const variants = {
  brand: {
    bubble: 'bg-background-brand-01',
    text: 'text-text-neutral-01-light',
    down: 'border-t-border-brand-01',
    up: 'border-b-border-brand-01',
  },
  white: {
    bubble: 'bg-background-neutral-01',
    text: 'text-text-neutral-01',
    down: 'border-t-background-neutral-01',
    up: 'border-b-background-neutral-01',
  },
};

interface Props {
  text: string;
  variant?: keyof typeof variants;
  arrowPosition?: 'bottom' | 'top';
  /** A button in the bubble, which also needs `onActionPress`. */
  actionLabel?: string;
  /** Also runs when the bubble itself is pressed. */
  onActionPress?: () => void;
}

export const TooltipBubble = ({
  text,
  variant = 'brand',
  arrowPosition = 'bottom',
  actionLabel,
  onActionPress,
}: Props) => {
  const look = variants[variant];
  const hasButton = actionLabel !== undefined && onActionPress !== undefined;
  // Phones know no colour for the left and right edge alone.
  const arrow = 'size-0 border-x-8 border-transparent';
  return (
    <View className="items-center">
      {/* One pixel over the bubble, so that no seam shows. */}
      {arrowPosition === 'top' && <View className={cn(arrow, 'z-10 -mb-px border-b-8', look.up)} />}
      <Pressable
        // With a button inside, that is what screen readers and the keyboard reach.
        accessibilityRole={onActionPress && !hasButton ? 'button' : undefined}
        tabIndex={onActionPress && !hasButton ? 0 : -1}
        disabled={!onActionPress}
        onPress={onActionPress}
        className={cn('items-center rounded-lg px-4 py-2', hasButton && 'gap-2 py-3', look.bubble)}
      >
        <Text className={cn('text-center font-secondary-600 text-14', look.text)}>{text}</Text>
        {hasButton && (
          <Button
            size="small"
            variant="primary-01"
            // On the brand's own colour the fill alone wouldn't show.
            className="border border-text-neutral-01-light"
            accessibilityLabel={actionLabel}
            onPress={onActionPress}
          >
            <Button.Text>{actionLabel}</Button.Text>
          </Button>
        )}
      </Pressable>
      {arrowPosition === 'bottom' && <View className={cn(arrow, '-mt-px border-t-8', look.down)} />}
    </View>
  );
};
