import { Button } from '@libs/ui/UiKit';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { StepString } from '@/reels/flow/StepHeader';
import { useFlyToRiver } from '@/reels/map/useReelCamera';
import { totalSteps } from '@/reels/model/reelChoices';
import { useVudeReels } from '@/reels/model/VudeReelsContext';
import { SearchBarResult } from '@/search';

export const PositionReelDrawerView = () => {
  const { currentStep, selectedReelWater, setCurrentStepKey, setIsPreviewMode, resetPositionReelState } =
    useVudeReels();
  const flyToRiver = useFlyToRiver();
  const { bottom } = useSafeAreaInsets();
  const change = () => {
    setCurrentStepKey('choose-location');
    resetPositionReelState();
  };
  const next = () => {
    setIsPreviewMode(false);
    setCurrentStepKey('choose-style');
  };
  return (
    <View className="flex-1 justify-between px-6 pt-5" style={{ paddingBottom: bottom + 16 }}>
      <View className="items-center gap-1">
        <Text role="heading" className="font-primary-600 text-20 text-text-neutral-01">
          Position your reel
        </Text>
        {currentStep && <StepString step={currentStep.index} totalSteps={totalSteps} />}
      </View>
      {selectedReelWater && (
        // Side by side: screen readers can't reach a button within a button.
        <View className="flex-row items-center rounded-xl bg-background-neutral-02 pr-3">
          <View className="flex-1">
            <SearchBarResult
              className="mt-0"
              item={selectedReelWater}
              hideStates
              onPress={() => flyToRiver(600)}
            />
          </View>
          <Button size="small" variant="subtle-01" onPress={change}>
            <Button.Text>Change</Button.Text>
          </Button>
        </View>
      )}
      <Button onPress={next}>
        <Button.Text>Next</Button.Text>
      </Button>
    </View>
  );
};
