import { formatDateToMMDDYYYY } from '@libs/common/format/dates';
import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { IconButton } from '@libs/ui/buttons/iconButton/IconButton';
import { ApprovedTag, PendingTag, RejectedTag } from '@libs/ui/display/StatusTag';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { Button } from '@libs/ui/UiKit';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { LineColor } from '@/reels/LineColor';
import { getOrderPageUrl, orderSuffix, type ReelSubmission } from '@/reels/model/orderPage';
import { mapStyleOptions, portStyleOptions } from '@/reels/model/reelChoices';
import { useHasColorChoices } from '@/reels/model/useColorChoices';
import { ReelPicture } from '@/reels/ReelPicture';

const secondary = 'font-secondary-500 text-14 text-text-neutral-02';
const primary = 'font-secondary-500 text-14 text-text-neutral-01';

const Status = ({ status, paymentReceived }: ReelSubmission) => {
  if (status === 'A') return <ApprovedTag text="Accepted" />;
  if (status === 'R') return <RejectedTag text="Rejected" />;
  return status === 'P' && <PendingTag text={paymentReceived ? 'In progress' : 'Waiting for payment'} />;
};

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View className="flex-row items-center justify-between gap-2">
    <Text className={secondary}>{label}</Text>
    {children}
  </View>
);

const labelOf = (options: { label: string; value: string }[], chosen?: string | null) =>
  options.find(({ value }) => value === chosen)?.label ?? 'N/A';

export const VudeReelSubmissionCard = ({ data, onMore }: { data: ReelSubmission; onMore: () => void }) => {
  const hasColorChoices = useHasColorChoices();
  const { iconSize } = useStyledTheme();
  const date = (data.createdOn && formatDateToMMDDYYYY(data.createdOn)) || 'N/A';
  return (
    <View className="gap-3 rounded-2xl bg-background-neutral-02 p-4">
      <View className="flex-row items-start">
        <View className="flex-1 gap-1">
          <Text role="heading" className="font-primary-600 text-17 text-text-neutral-01">
            {`Submission${orderSuffix(data)}`}
          </Text>
          <View className="flex-row flex-wrap items-center gap-x-2 gap-y-1">
            <Text className="font-secondary-500 text-12 text-text-neutral-02">{`Date submitted: ${date}`}</Text>
            <Status {...data} />
          </View>
        </View>
        {data.status === 'P' && !data.paymentReceived && (
          <IconButton
            isMaterialIcon
            name="more-vert"
            size={iconSize.small}
            backgroundColor="transparent"
            borderRadius={90}
            accessibilityLabel={`More options for submission${orderSuffix(data)}`}
            onPress={onMore}
          />
        )}
      </View>
      <View className="flex-row gap-4">
        <ReelPicture uri={data.screenshotUri} />
        <View className="flex-1 gap-1">
          <Row label="Reel Color">
            <Text className={primary}>{labelOf(mapStyleOptions, data.reelColor)}</Text>
          </Row>
          <Row label="Reel Style">
            <Text className={primary}>{labelOf(portStyleOptions, data.reelStyle)}</Text>
          </Row>
          {hasColorChoices && (
            <Row label="Line Color">
              <LineColor color={data.lineColor} />
            </Row>
          )}
          <Text className="mt-1 font-secondary-600 text-14 text-text-neutral-02">Custom Engraving</Text>
          <Text className={primary}>{data.notes || 'N/A'}</Text>
          {!data.paymentReceived && (
            <Button
              size="small"
              className="mt-2 min-w-25 self-start rounded-full"
              onPress={() => void openInAppBrowser(getOrderPageUrl(data))}
            >
              <Button.Text>Buy Now</Button.Text>
            </Button>
          )}
        </View>
      </View>
    </View>
  );
};
