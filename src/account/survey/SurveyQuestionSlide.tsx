import { ScrollView, Text, View } from 'react-native';

import { captionOf, hasPictures, isSingleChoice, tapAnswer } from './answering';
import type { SurveyQuestion } from './questions';
import { SurveyAnswerOption } from './SurveyAnswerOption';
import { SurveyImageAnswerOption } from './SurveyImageAnswerOption';

interface Props {
  question: SurveyQuestion;
  chosen: string[];
  /** Not called for a tap that changes nothing. */
  onAnswer: (chosen: string[]) => void;
}

export const SurveyQuestionSlide = ({ question, chosen, onAnswer }: Props) => {
  const caption = captionOf(question);
  const tap = (value: string) => {
    const next = tapAnswer(question, chosen, value);
    if (next !== chosen) onAnswer(next);
  };
  return (
    <ScrollView contentContainerClassName="w-full max-w-160 self-center gap-3 px-6 pt-4 pb-8">
      <Text accessibilityRole="header" className="font-primary-700 text-24 text-text-neutral-01">
        {question.question}
      </Text>
      {caption && <Text className="font-secondary text-16 text-text-neutral-03">{caption}</Text>}
      <View className="mt-2 flex-row flex-wrap justify-between gap-y-3">
        {question.answers.map(({ value, label, SurveyImage }) =>
          hasPictures(question) && SurveyImage ? (
            <SurveyImageAnswerOption
              key={value}
              label={label}
              SurveyImage={SurveyImage}
              isSelected={chosen.includes(value)}
              onSelect={() => tap(value)}
            />
          ) : (
            <SurveyAnswerOption
              key={value}
              answer={label}
              isSelected={chosen.includes(value)}
              isSingleChoice={isSingleChoice(question)}
              onSelect={() => tap(value)}
            />
          ),
        )}
      </View>
    </ScrollView>
  );
};
