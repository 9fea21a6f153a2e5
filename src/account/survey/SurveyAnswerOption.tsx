import { cn } from '@libs/ui/cn';
import { TriStateCheckbox } from '@libs/ui/inputs/TriStateCheckbox';
import { Pressable, Text } from 'react-native';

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
      isSelected ? 'border-border-brand-01 bg-background-neutral-02' : 'border-border-neutral-02',
    )}
  >
    <TriStateCheckbox isChecked={isSelected} />
    <Text className="flex-1 font-primary-600 text-16 text-text-neutral-01">{answer}</Text>
  </Pressable>
);
