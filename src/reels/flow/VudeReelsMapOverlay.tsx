import { platformName } from '@libs/platform/device/platformName';
import { useRoute } from '@react-navigation/native';
import { type ComponentProps, useContext, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { useMapStore } from '@/map/state/MapContext';
import { useReelCamera } from '@/reels/map/useReelCamera';
import { useVudeReels, VudeReelsContext } from '@/reels/model/VudeReelsContext';
import { PositionReelView } from '@/reels/position/PositionReelView';
import { ChooseStyleView } from '@/reels/style/ChooseStyleView';

import { IntroVudeReelsModal } from './IntroVudeReelsModal';
import { ReviewSubmissionView } from './ReviewSubmissionView';
import { SelectReelLocationView } from './SelectReelLocationView';

const fading = platformName === 'ios' && { entering: FadeIn.duration(500), exiting: FadeOut.duration(500) };

const Steps = (hint: ComponentProps<typeof PositionReelView>) => {
  const { currentStepKey: step } = useVudeReels();
  useReelCamera();
  // Back to what the user was making on the map.
  const map = useMapStore();
  useEffect(() => () => map.getState().resetDrawers(), [map]);
  // A window is in front of all, and what fades out keeps its own for so long.
  if (step === 'intro') return <IntroVudeReelsModal />;
  return (
    <Animated.View
      key={step}
      pointerEvents="box-none"
      style={[StyleSheet.absoluteFill, { zIndex: 1 }]}
      {...fading}
    >
      {step === 'choose-location' && <SelectReelLocationView />}
      {step === 'position-reel' && <PositionReelView {...hint} />}
      {step === 'choose-style' && <ChooseStyleView />}
      {step === 'review' && <ReviewSubmissionView />}
    </Animated.View>
  );
};

/** The step of the design, over the map of the Explore tab. */
export const VudeReelsMapOverlay = () => {
  const design = useContext(VudeReelsContext);
  const reel = useRoute().name === 'Map' ? design : null;
  const [knowsPreview, setKnowsPreview] = useState(false);
  // That map goes only at sign-out, and the design with it.
  const resetState = reel?.resetState;
  useEffect(() => resetState, [resetState]);
  return reel?.currentStepKey ? <Steps knowsPreview={knowsPreview} onPreviewHint={setKnowsPreview} /> : null;
};
