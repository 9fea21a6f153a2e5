import { usePictureComposer } from '@libs/platform/photos/usePictureComposer';
import { FormScrollView } from '@libs/ui/forms/FormScrollView';
import { ActionModal } from '@libs/ui/modals/ActionModal';
import { Button, useThemeColors } from '@libs/ui/UiKit';
import { useCloseKey } from '@libs/ui/useCloseKey';
import { useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, type ScrollView, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { StepHeader } from '@/reels/flow/StepHeader';
import { useReelLayout } from '@/reels/model/reelLayout';
import { reelShapes } from '@/reels/model/reelShapes';
import { useVudeReels } from '@/reels/model/VudeReelsContext';

import { StyleOptions } from './StyleOptions';
import { useSubmitReel } from './useSubmitReel';

/** Covers the map but for the reel's face. */
export const ChooseStyleView = () => {
  const { mapStyle, portStyle, chooseStyleReelTop, chooseStyleViewScrollY, ...reel } = useVudeReels();
  const layout = useReelLayout();
  const shapes = reelShapes(layout, {
    mapStyle,
    portStyle,
    ground: useThemeColors()['background-neutral-01'],
  });
  const { viewRef, underlay, compose } = usePictureComposer(layout.picture, shapes);
  const { isSubmitting, submitReel } = useSubmitReel(compose);
  const [isAsking, setAsking] = useState(false);
  const scroll = useRef<ScrollView>(null);

  // The reel stands in the middle of the screen, unless the header reaches farther down.
  const [headerHeight, setHeaderHeight] = useState(0);
  const reelTop = Math.max(headerHeight, Math.round((layout.screenHeight - layout.picture.height) / 2));
  useLayoutEffect(() => chooseStyleReelTop.set(reelTop), [chooseStyleReelTop, reelTop]);

  const backToPositionReel = () => {
    if (!isSubmitting) {
      reel.setCurrentStepKey('position-reel');
      reel.resetChooseStyleState();
    }
    return true;
  };
  useCloseKey(backToPositionReel);
  const confirm = () => {
    setAsking(false);
    Keyboard.dismiss();
    scroll.current?.scrollTo({ y: 0 });
    void submitReel();
  };

  return (
    <View className="flex-1">
      <FormScrollView
        scrollRef={scroll}
        bounces={false}
        overScrollMode="never"
        onScroll={({ nativeEvent }) => chooseStyleViewScrollY.set(nativeEvent.contentOffset.y)}
      >
        <View className="bg-background-neutral-01" style={{ height: reelTop }}>
          <StepHeader
            hint="This is what will be etched on your custom reel by Vude."
            disabled={isSubmitting}
            onBack={backToPositionReel}
            onLayout={({ nativeEvent }) => setHeaderHeight(Math.ceil(nativeEvent.layout.height))}
          />
        </View>
        <View className="flex-row">
          <View className="flex-1 bg-background-neutral-01" />
          <View ref={viewRef} collapsable={false} accessible role="img" aria-label="Preview of your reel">
            {underlay}
            <Svg {...layout.picture}>
              {shapes.map((shape, order) => (
                <Path key={order} fillRule="evenodd" {...shape} />
              ))}
            </Svg>
          </View>
          <View className="flex-1 bg-background-neutral-01" />
        </View>
        <StyleOptions disabled={isSubmitting} />
      </FormScrollView>
      <View className="flex-row gap-3 border-t border-border-neutral-01 bg-background-neutral-01 px-6 py-3">
        <Button variant="subtle-02" disabled={isSubmitting} onPress={backToPositionReel}>
          <Button.Text>Back</Button.Text>
        </Button>
        <Button className="flex-1" disabled={isSubmitting} onPress={() => setAsking(true)}>
          <Button.Text>{isSubmitting ? 'Saving...' : 'Next'}</Button.Text>
        </Button>
      </View>
      {isAsking && (
        <ActionModal
          headerText="Ready to continue with your design?"
          subHeaderText="Once you continue, you won't be able to make changes."
          closeText="Cancel"
          confirmText="Next"
          handleClose={() => setAsking(false)}
          handleConfirm={confirm}
        />
      )}
    </View>
  );
};
