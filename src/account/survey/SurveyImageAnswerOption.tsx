import type { Picture } from '@libs/ui/assets/picture';
import { choiceState } from '@libs/ui/choiceState';
import { cn } from '@libs/ui/cn';
import { Pressable, Text, View } from 'react-native';

interface Props {
  label: string;
  SurveyImage: Picture;
  isSelected: boolean;
  onSelect: () => void;
}

export const SurveyImageAnswerOption = ({ label, SurveyImage, isSelected, onSelect }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={isSelected ? `${label}, selected` : label}
    {...choiceState(isSelected)}
    onPress={onSelect}
    className="w-[48%] gap-2 active:opacity-80"
  >
    <View
      className={cn(
        'aspect-video overflow-hidden rounded-xl border-2',
        isSelected ? 'border-border-brand-01' : 'border-border-neutral-02',
      )}
    >
      <SurveyImage resizeMode="cover" style={{ width: '100%', height: '100%' }} />
    </View>
    <Text
      className={cn(
        'text-center font-primary-700 text-14',
        isSelected ? 'text-text-accent-02' : 'text-text-neutral-01',
      )}
    >
      {label}
    </Text>
  </Pressable>
);
