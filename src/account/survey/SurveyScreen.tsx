import { ampli } from '@libs/data-access/ampli';
import { platformName } from '@libs/platform/device/platformName';
import { DoubleTapCover } from '@libs/platform/dialogs/DoubleTapCover';
import { Pager, type PagerHandle } from '@libs/ui/media/Pager';
import { Button, MaterialIcon, ProgressBar } from '@libs/ui/UiKit';
import { useEffect, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLaunchStepScreen } from '@/account/launch/useLaunchStepScreen';

import { isSingleChoice } from './answering';
import { type SurveyAnswers, type SurveyQuestion, tandrelOriginalSurveyQuestions } from './questions';
import { SurveyQuestionSlide } from './SurveyQuestionSlide';
import { useSurveyResponses } from './SurveyResponsesProvider';

const sendToAnalytics = (questions: SurveyQuestion[], answers: SurveyAnswers) => {
  for (const { id, amplitudeEvent } of questions) {
    const chosen = answers[id];
    if (chosen?.length) amplitudeEvent?.({ [id.replace('onboarding_', '')]: chosen });
  }
};

interface Props {
  questions?: SurveyQuestion[];
}

/** One question at a time. Leaving it by other ways than "Finish" keeps no answers. */
export const SurveyScreen = ({ questions = tandrelOriginalSurveyQuestions }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  const { setSurveyResponses } = useSurveyResponses();
  const close = useLaunchStepScreen('survey');
  const pager = useRef<PagerHandle>(null);
  const [width, setWidth] = useState(0);
  const [index, setIndex] = useState(0);
  const [answers, setAnswers] = useState<SurveyAnswers>({});
  const isLast = index === questions.length - 1;

  const shownId = questions[index]?.id;
  useEffect(() => {
    if (shownId) ampli.onboardingPageViewed({ page_name: shownId });
  }, [shownId]);

  const show = (next: number) => {
    setIndex(next);
    pager.current?.show(next);
  };
  const goOn = (given: SurveyAnswers) => {
    if (!isLast) {
      ampli.onboardingPageNext({ page_name: questions[index + 1]?.id });
      show(index + 1);
      return;
    }
    sendToAnalytics(questions, given);
    setSurveyResponses(given);
    close();
  };
  const answer = (question: SurveyQuestion, chosen: string[]) => {
    const given = { ...answers, [question.id]: chosen };
    setAnswers(given);
    if (isSingleChoice(question)) goOn(given);
  };

  return (
    <View
      className="flex-1 bg-background-neutral-01"
      style={{ paddingTop: platformName === 'ios' ? 0 : top }}
      onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
    >
      <View className="h-14 w-full max-w-160 flex-row items-center self-center px-6">
        <View className="w-8">
          {index > 0 && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Go back to previous question"
              hitSlop={8}
              onPress={() => show(index - 1)}
              className="active:opacity-60"
            >
              <MaterialIcon name="arrow-back-ios-new" size={24} />
            </Pressable>
          )}
        </View>
        {questions.length > 1 && (
          <ProgressBar
            progress={((index + 1) / questions.length) * 100}
            accessibilityLabel={`Question ${index + 1} of ${questions.length}`}
            className="h-1.5 flex-1"
          />
        )}
        <View className="w-8" />
      </View>
      <View className="flex-1">
        {width > 0 && (
          <Pager
            ref={pager}
            items={questions}
            width={width}
            enabled={false}
            renderPage={(question) => (
              <SurveyQuestionSlide
                question={question}
                chosen={answers[question.id] ?? []}
                onAnswer={(chosen) => answer(question, chosen)}
              />
            )}
          />
        )}
      </View>
      <View
        className="items-center border-t border-border-neutral-01 px-6 pt-4"
        style={{ paddingBottom: Math.max(bottom, 16) }}
      >
        <Button size="large" fullWidth className="max-w-148" onPress={() => goOn(answers)}>
          <Button.Text>{isLast ? 'Finish' : 'Continue'}</Button.Text>
        </Button>
        {/* The button stays where it is, and its second tap would skip a question. */}
        <DoubleTapCover key={index} />
      </View>
    </View>
  );
};
