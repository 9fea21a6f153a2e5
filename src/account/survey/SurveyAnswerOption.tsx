import { cn } from '@libs/ui/cn';
import { FontAwesome } from '@libs/ui/icons';
import { Pressable, Text, View } from 'react-native';

interface Props {
  answer: string;
  isSelected: boolean;
  /** Choosing one answer gives up the others. */
  isSingleChoice: boolean;
  onSelect: () => void;
}

export const SurveyAnswerOption = ({ answer, isSelected, isSingleChoice, onSelect }: Props) => (
  <Pressable
    accessibilityRole={isSingleChoice ? 'radio' : 'checkbox'}
    accessibilityLabel={answer}
    aria-checked={isSelected}
    onPress={onSelect}
    className={cn(
      'min-h-14 w-full flex-row items-center gap-3 rounded-xl border px-4 py-3 active:opacity-80',
      isSelected ? 'border-border-accent-02 bg-background-neutral-02' : 'border-border-neutral-02',
    )}
  >
    <View
      className={cn(
        'size-6 items-center justify-center rounded-md border',
        isSelected ? 'border-background-brand-01 bg-background-brand-01' : 'border-border-neutral-04',
      )}
    >
      {isSelected && <FontAwesome name="check" className="text-14 text-text-brand-on-brand-01" />}
    </View>
    <Text className="flex-1 font-primary-600 text-16 text-text-neutral-01">{answer}</Text>
  </Pressable>
);
