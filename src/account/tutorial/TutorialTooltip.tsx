import { Button } from '@libs/ui/Button';
import { useAnnouncement } from '@libs/ui/useAnnouncement';
import { Text, View } from 'react-native';

import { useTutorialTooltips } from '@/account/model/TutorialTooltipContext';

interface Props {
  title?: string;
  helperText: string;
  width?: number | '100%';
  /** As high as its content, if not given. */
  height?: number;
  /** "Next", or "Done" at the end of the tour, if not given. */
  nextButtonText?: string;
  hideNextButton?: boolean;
  /** In place of going to the tour's next step. */
  onNext?: () => void;
  /** Of the next button. */
  accessibilityLabel?: string;
  /** Gives a second button. */
  onDismiss?: () => void;
  dismissButtonText?: string;
}

/** The bubble that explains a control. */
export const TutorialTooltip = ({
  title,
  helperText,
  width = 280,
  height,
  nextButtonText,
  hideNextButton = false,
  onNext,
  accessibilityLabel,
  onDismiss,
  dismissButtonText = 'Dismiss',
}: Props) => {
  const { currentStepIndex, totalSteps, nextStep } = useTutorialTooltips();
  const label = nextButtonText ?? (currentStepIndex < totalSteps - 1 ? 'Next' : 'Done');
  useAnnouncement([title, helperText].filter(Boolean).join('. '));
  return (
    <View style={{ width, height }} className="max-w-110 rounded-lg bg-background-brand-01 p-4 shadow-lg">
      {title && (
        <Text
          accessibilityRole="header"
          className="mb-3 font-primary-700 text-16 text-text-neutral-01-light capitalize"
        >
          {title}
        </Text>
      )}
      <Text className="font-secondary text-14 leading-5 text-text-neutral-01-light">{helperText}</Text>
      {(onDismiss || !hideNextButton) && (
        <View className="mt-4 flex-row justify-end gap-2">
          {onDismiss && (
            <Button size="small" variant="neutral-02" onPress={onDismiss}>
              <Button.Text>{dismissButtonText}</Button.Text>
            </Button>
          )}
          {!hideNextButton && (
            <Button
              size="small"
              variant="primary-02"
              accessibilityLabel={accessibilityLabel}
              onPress={onNext ?? nextStep}
            >
              <Button.Text>{label}</Button.Text>
            </Button>
          )}
        </View>
      )}
    </View>
  );
};
