import { qmAmpli } from '@libs/data-access/ampli';
import { BackgroundVudeReelsIntroImg } from '@libs/ui/assets/ImageAssets';
import { CloseButton } from '@libs/ui/buttons/CloseButton';
import { BlurredBackground } from '@libs/ui/display/BlurredBackground';
import { ModalWindow } from '@libs/ui/modals/ModalWindow';
import { Button, useThemeColors } from '@libs/ui/UiKit';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';

import { useVudeReels } from '@/reels/model/VudeReelsContext';

import { ReelCarousel } from './ReelCarousel';

const headline = 'text-center font-primary-600 text-32 text-text-accent-on-accent-03';
const paragraph = 'font-secondary-500 text-15 leading-5.5 text-text-neutral-02';

const Cover = () => {
  const colors = useThemeColors();
  const ground = colors['background-neutral-01'];
  const line = { fill: 'none', stroke: colors['text-accent-on-accent-03'], strokeWidth: 2.5 };
  return (
    <View className="items-center bg-black pt-14">
      <BackgroundVudeReelsIntroImg
        resizeMode="cover"
        style={[StyleSheet.absoluteFill, { width: '100%', height: '100%', opacity: 0.7 }]}
      />
      <View accessible role="heading">
        <Text className={headline}>Where Your River</Text>
        <Text className={headline}>Meets Your Reel</Text>
      </View>
      <Svg aria-hidden width={160} height={56}>
        <Path d="M4 36c20-22 34 14 56-2s32-14 56-4" strokeLinecap="round" {...line} />
        <Circle cx={134} cy={32} r={18} {...line} />
        <Circle cx={134} cy={32} r={4} {...line} />
      </Svg>
      <LinearGradient colors={[`${ground}00`, ground]} style={{ height: 100, alignSelf: 'stretch' }} />
    </View>
  );
};

/** Presents the custom reel, and leads to its first step. */
export const IntroVudeReelsModal = () => {
  const { setCurrentStepKey } = useVudeReels();
  const [width, setWidth] = useState(0);
  const close = () => setCurrentStepKey(null);
  const customize = () => {
    setCurrentStepKey('choose-location');
    qmAmpli.vudeReelFlowStarted();
  };
  return (
    <ModalWindow animationType="fade" aria-label="Custom reel" onRequestClose={close}>
      <View className="flex-1 items-center justify-center">
        <BlurredBackground androidBgColor="#000" blurAmount={1} blurType="regular" roundedBorders={false} />
        <View
          className="h-[85%] w-[90%] max-w-150 overflow-hidden rounded-3xl bg-background-neutral-01 shadow-lg"
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        >
          <CloseButton onClose={close} />
          <ScrollView tabIndex={0} contentContainerStyle={{ paddingBottom: 100 }}>
            <Cover />
            <View className="gap-3 px-6 pb-6">
              <Text className="font-secondary-600 text-17 text-text-neutral-02">
                Together with Vude, Quillmere Fish puts Rivanet in your hand.
              </Text>
              <Text className={paragraph}>
                Create your own custom precision-crafted reel, featuring Quillmere&apos;s detailed river maps:
                choose your favorite river section and make it a part of your gear.
              </Text>
              <Text className={paragraph}>
                Crafted from premium materials and designed for performance, these reels aren&apos;t just a
                statement piece—they&apos;re built to fish.
              </Text>
            </View>
            <View className="gap-3 bg-background-neutral-02 py-4">
              {width > 0 && <ReelCarousel width={width} />}
              <Text className="text-center font-secondary-500 text-12 text-text-neutral-02">
                Ported & solid styles available
              </Text>
            </View>
            <View className="px-6 pt-6">
              <Text className={paragraph}>
                Reels start at $695, and every purchase gives back to conservation organizations.
              </Text>
            </View>
          </ScrollView>
          <View className="absolute inset-x-0 bottom-0 bg-background-neutral-01 px-6 py-4">
            <Button onPress={customize}>
              <Button.Text>Customize</Button.Text>
            </Button>
          </View>
        </View>
      </View>
    </ModalWindow>
  );
};
