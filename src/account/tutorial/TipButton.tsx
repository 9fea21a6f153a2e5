import { cn } from '@libs/ui/cn';
import { IonIcon } from '@libs/ui/icons';
import { Pressable, Text, View } from 'react-native';

import type { Tip } from './tips';

interface Props extends Pick<Tip, 'text' | 'icon'> {
  isDone: boolean;
  onPress: () => void;
}

export const TipButton = ({ text, icon, isDone, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={isDone ? `${text}, done` : text}
    disabled={isDone}
    onPress={onPress}
    className={cn(
      'min-h-16 flex-row items-center gap-3 rounded-xl border px-4 py-3 active:opacity-80',
      isDone ? 'border-text-success-01 bg-background-success-02' : 'border-border-neutral-02',
    )}
  >
    <View className="size-10 items-center justify-center rounded-full bg-background-brand-01">
      <IonIcon name={icon} className="text-20 text-text-brand-on-brand-01" />
    </View>
    <Text className={cn('flex-1 font-primary-600 text-16 text-text-neutral-01', isDone && 'line-through')}>
      {text}
    </Text>
    <IonIcon
      name={isDone ? 'checkmark-circle' : 'chevron-forward'}
      className={cn('text-20', isDone ? 'text-text-success-01' : 'text-icon-neutral-02')}
    />
  </Pressable>
);
