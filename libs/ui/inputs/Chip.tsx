import { choiceState } from '@libs/ui/choiceState';
import { cn } from '@libs/ui/cn';
import { Pressable, Text } from 'react-native';

interface Props {
  children: string;
  onPress?: () => void;
  active?: boolean;
}

export const Chip = ({ children, onPress, active = false }: Props) => (
  <Pressable
    accessibilityRole="button"
    {...choiceState(active)}
    hitSlop={4}
    onPress={onPress}
    className={cn(
      'min-h-9 items-center justify-center rounded-lg border border-border-neutral-01 px-3 py-1.5 active:opacity-80',
      active && 'bg-background-brand-01',
    )}
  >
    <Text
      className={cn(
        'font-primary-700 text-14',
        active ? 'text-text-brand-on-brand-01' : 'text-text-neutral-02',
      )}
    >
      {children}
    </Text>
  </Pressable>
);
