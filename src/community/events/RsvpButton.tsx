import { cn } from '@libs/ui/cn';
import { FontAwesome, type FontAwesomeName } from '@libs/ui/icons';
import { Pressable, Text } from 'react-native';

interface Props {
  label: string;
  accessibilityLabel: string;
  icon?: FontAwesomeName;
  isFilled: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** An answer to an event, as a share of a row. */
export const RsvpButton = ({ label, icon, isFilled, ...props }: Props) => {
  const colour = isFilled ? 'text-text-accent-on-accent-04' : 'text-text-neutral-01';
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      className={cn(
        'min-h-11 flex-1 flex-row items-center justify-center gap-2 rounded-xl px-1 active:opacity-70',
        isFilled ? 'bg-background-accent-04' : 'bg-background-neutral-03',
        props.disabled && 'opacity-60',
      )}
    >
      {icon && <FontAwesome name={icon} size={16} className={colour} />}
      <Text className={cn('shrink text-center font-primary-600 text-15', colour)}>{label}</Text>
    </Pressable>
  );
};
