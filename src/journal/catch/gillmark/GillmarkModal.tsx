import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { getInitialLink, openLink } from '@libs/platform/links/links';
import { BackgroundAiObservationImg } from '@libs/ui/assets/ImageAssets';
import { CloseButton } from '@libs/ui/buttons/CloseButton';
import { BlurredBackground } from '@libs/ui/display/BlurredBackground';
import { ModalWindow } from '@libs/ui/modals/ModalWindow';
import { Button, normalize } from '@libs/ui/UiKit';
import { ScrollView, Text, useWindowDimensions, View } from 'react-native';

import { programmePage } from './gillmarkPages';

/** An app that a web link has opened may be given the page back by the system. */
const visitProgramme = async () => {
  const wasOpenedByWebLink = (await getInitialLink())?.startsWith('http');
  if (wasOpenedByWebLink || !(await openLink(programmePage))) await openInAppBrowser(programmePage);
};

const button = { height: normalize(52, 'height') };

export const GillmarkModal = ({ visible, handleClose }: { visible?: boolean; handleClose: () => void }) => {
  const { height } = useWindowDimensions();
  if (!visible) return null;
  return (
    <ModalWindow animationType="fade" aria-label="Gillmark">
      <View className="flex-1 items-center justify-center bg-black/75">
        <View
          className="max-h-[95%] w-[90%] max-w-110 overflow-hidden"
          style={{ height: Math.max(height * 0.65, normalize(700, 'height')), borderRadius: normalize(20) }}
        >
          <BlurredBackground
            blurType="ultraThinMaterial"
            androidBgColor="#000"
            opacity={0.85}
            roundedBorders={false}
          />
          <View className="h-2/5">
            <BackgroundAiObservationImg resizeMode="cover" style={{ width: '100%', height: '100%' }} />
            <CloseButton onClose={handleClose} />
          </View>
          {/* Dark, since the blur alone is as light as the screen behind it. */}
          <ScrollView className="bg-black/60" contentContainerClassName="grow justify-between gap-4 p-5">
            <Text
              accessibilityRole="header"
              className="text-center font-primary-700 text-white"
              style={{ fontSize: normalize(28) }}
            >
              Join us as we steward these waters
            </Text>
            <Text className="text-center font-secondary-500 text-sm text-white">
              Gillmark is a citizen science program from Derez Irevizovu that uses your trout photos to help
              monitor wild fish populations. An AI system identifies individual fish by their spot patterns to
              track movement and survival over time.
            </Text>
            <View className="gap-3">
              <Button
                variant="subtle-01"
                className="border-white"
                style={button}
                onPress={() => void visitProgramme()}
              >
                <Button.Text className="text-white">Visit Gillmark Website</Button.Text>
              </Button>
              <Button style={button} onPress={handleClose}>
                <Button.Text>Continue</Button.Text>
              </Button>
            </View>
          </ScrollView>
        </View>
      </View>
    </ModalWindow>
  );
};
