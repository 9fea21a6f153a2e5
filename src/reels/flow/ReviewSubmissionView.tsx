import { capitalize } from '@libs/common/format/texts';
import { qmAmpli } from '@libs/data-access/ampli';
import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { Spinner } from '@libs/ui/display/Spinner';
import { SuccessToast, ToastContext } from '@libs/ui/toasts';
import { Button, DividerSmall } from '@libs/ui/UiKit';
import { useCloseKey } from '@libs/ui/useCloseKey';
import { useContext } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LineColor } from '@/reels/LineColor';
import { getOrderPageUrl } from '@/reels/model/orderPage';
import { useHasColorChoices } from '@/reels/model/useColorChoices';
import { useVudeReels } from '@/reels/model/VudeReelsContext';
import { ReelPicture } from '@/reels/ReelPicture';

import { useLatestSubmission } from './useLatestSubmission';

const strong = 'font-secondary-600 text-16 text-text-neutral-01';
const plain = 'font-secondary-500 text-14 text-text-neutral-02';

/** The design is sent: the user pays for it now or later. */
export const ReviewSubmissionView = () => {
  const { currentStep, latestSubmissionId, selectedReelWater, mapStyle, portStyle, lineColor, resetState } =
    useVudeReels();
  const { submission, loading } = useLatestSubmission(latestSubmissionId);
  const hasColorChoices = useHasColorChoices();
  const isOnline = useIsOnline();
  const { showToast } = useContext(ToastContext);
  const { top } = useSafeAreaInsets();

  const handleBuyNow = () => {
    if (!submission) return;
    void openInAppBrowser(getOrderPageUrl(submission));
    resetState();
  };
  const handleSaveForLater = () => {
    qmAmpli.vudeReelSavedForLater();
    showToast(
      <SuccessToast>Your reel has been saved for later. View it in your Saved lists.</SuccessToast>,
      7000,
    );
    resetState();
    return true;
  };
  useCloseKey(handleSaveForLater);

  return (
    <View className="flex-1 bg-background-neutral-02" style={{ paddingTop: top }}>
      <ScrollView tabIndex={0} contentContainerClassName="grow justify-center gap-4 px-6 py-4">
        <Text role="heading" className="font-primary-600 text-26 text-text-neutral-01">
          {currentStep?.label}
        </Text>
        <Text className={plain}>
          This reel was made for more than just looks, it&apos;s built for the quiet, wild corners of the map.
          By buying yours now, you&apos;re joining a crew of anglers who chase solitude, story, and the soul
          of fly fishing.
        </Text>
        <DividerSmall />
        <View className="flex-row items-center justify-between">
          <Text className={strong}>Submission Number</Text>
          {loading && isOnline && !submission ? (
            <Spinner label="Loading order number..." />
          ) : (
            <Text className={strong}>{submission?.orderNumber ?? 'N/A'}</Text>
          )}
        </View>
        {!submission && !isOnline && (
          <Text className={plain}>
            You&apos;re offline. Your design is safe, and will be sent once you&apos;re connected again.
          </Text>
        )}
        <DividerSmall />
        <Text className={strong}>Items (1)</Text>
        <View className="flex-row items-center gap-4">
          <ReelPicture uri={submission?.screenshotUri} />
          <View className="flex-1 gap-1">
            <Text className={strong}>{selectedReelWater?.name}</Text>
            <Text className={plain}>Custom Reel</Text>
            <Text className={plain}>{capitalize(mapStyle)}</Text>
            <Text className={plain}>{capitalize(portStyle)}</Text>
            {hasColorChoices && <LineColor color={lineColor} />}
          </View>
        </View>
        <DividerSmall />
        <Text className="text-center font-secondary-500 text-12 text-text-neutral-02">
          Disclaimer: Slight variations in customization may appear due to manufacturing.
        </Text>
      </ScrollView>
      <View className="gap-2 px-6 pt-2 pb-4">
        <Button disabled={!submission} onPress={handleBuyNow}>
          <Button.Text>Buy Now</Button.Text>
        </Button>
        <Button variant="subtle-02" onPress={handleSaveForLater}>
          <Button.Text>Save For Later</Button.Text>
        </Button>
      </View>
    </View>
  );
};
