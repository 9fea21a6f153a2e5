import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { ampli } from '@libs/data-access/ampli';
import { Button } from '@libs/ui/Button';
import { Drawer } from '@libs/ui/sheets/Drawer';
import { Text, View } from 'react-native';

import { useAppLaunch } from '@/account/model/AppLaunchFlowContext';
import { useTutorialTooltips } from '@/account/model/TutorialTooltipContext';
import { useMapContext } from '@/map/state/MapContext';

import { TipButton } from './TipButton';
import { describeProgress, type Tip, tips } from './tips';

/** The tour of My Waters begins in a drawer of its own, for which this one must be gone. */
const CLOSING_MS = 500;

const snapPoints = ['60%'];

/** Offers the tours that the user hasn't taken yet. */
export const DynamicOnboardingDrawer = () => {
  const { currentStep, findNextStep } = useAppLaunch();
  const tutorial = useTutorialTooltips();
  // Two drawers would cut each other off, so this one comes back when what the user looks at has closed.
  const isCovered = useMapContext(({ activeDrawer }) => !!activeDrawer);
  const done = tips.filter(({ flow }) => tutorial.completedFlows.includes(flow.name));
  const { title, text, skip } = describeProgress(done.length, tips.length);

  const hide = () => tutorial.setShowDynamicOnboardingDrawer(false);
  const start = ({ flow, logStart }: Tip) => {
    logStart();
    hide();
    if (flow.name === 'track-conditions') setTimeout(() => tutorial.startTutorial(flow), CLOSING_MS);
    else tutorial.startTutorial(flow);
  };
  const leave = () => {
    hide();
    void findNextStep(currentStep);
    tutorial.setRecentlyFinished(false);
  };

  return (
    <Drawer
      snapPoints={snapPoints}
      index={tutorial.showDynamicOnboardingDrawer && !isCovered ? 0 : -1}
      enablePanDownToClose={false}
    >
      <BottomSheetScrollView contentContainerStyle={{ padding: 24, gap: 12 }}>
        <Text className="font-secondary-600 text-12 text-text-neutral-03 uppercase">
          {`${tips.length} Quick Steps`}
        </Text>
        <Text accessibilityRole="header" className="font-primary-700 text-24 text-text-neutral-01">
          {title}
        </Text>
        <Text className="font-secondary text-16 text-text-neutral-03">{text}</Text>
        {done.length === tips.length && (
          <Button
            fullWidth
            onPress={() => {
              ampli.tutorialTooltipsFinished();
              leave();
            }}
          >
            <Button.Text>Explore the app</Button.Text>
          </Button>
        )}
        <View className="mt-2 gap-3">
          {tips.map((tip) => (
            <TipButton
              key={tip.flow.name}
              text={tip.text}
              icon={tip.icon}
              isDone={done.includes(tip)}
              onPress={() => start(tip)}
            />
          ))}
        </View>
        {skip && (
          <Button
            variant="subtle-01"
            className="self-center border-0"
            onPress={() => {
              ampli.tutorialTooltipsSkipped();
              leave();
            }}
          >
            <Button.Text>{skip}</Button.Text>
          </Button>
        )}
      </BottomSheetScrollView>
    </Drawer>
  );
};
