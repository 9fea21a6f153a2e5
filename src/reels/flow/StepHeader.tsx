import { Button } from '@libs/ui/UiKit';
import { Text, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { totalSteps } from '@/reels/model/reelChoices';
import { useVudeReels } from '@/reels/model/VudeReelsContext';

export const StepString = ({ step, totalSteps: total }: { step: number; totalSteps: number }) => (
  <Text className="font-secondary-600 text-12 text-text-neutral-03">{`STEP ${step}/${total}`}</Text>
);

interface Props extends Pick<ViewProps, 'onLayout'> {
  hint: string;
  onBack: () => void;
  disabled?: boolean;
}

/** The top of a step that covers the screen. */
export const StepHeader = ({ hint, onBack, disabled, onLayout }: Props) => {
  const { currentStep } = useVudeReels();
  const { top } = useSafeAreaInsets();
  return (
    <View className="gap-1 bg-background-neutral-01 px-6" style={{ paddingTop: top + 8 }} onLayout={onLayout}>
      <Button variant="subtle-02" offset="left" disabled={disabled} onPress={onBack}>
        <Button.Text>Back</Button.Text>
      </Button>
      {currentStep && <StepString step={currentStep.index} totalSteps={totalSteps} />}
      <Text role="heading" className="font-primary-600 text-24 text-text-neutral-01">
        {currentStep?.label}
      </Text>
      <Text className="font-secondary-500 text-14 text-text-neutral-02">{hint}</Text>
    </View>
  );
};
