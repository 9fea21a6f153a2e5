import { skipToken, useQuery } from '@apollo/client/react';
import { SHOP_REPORTS_FOR_BODY_OF_WATER_QUERY } from '@libs/data-access/operations/shops';
import { ShopAvatar } from '@libs/ui/display/ShopAvatar';
import { ListRows, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { Text, View } from 'react-native';

import { byline, readTime, timeOf } from '@/shops/model/formats';
import { ratingLabel } from '@/shops/model/labels';
import type { ShopReport } from '@/shops/model/records';
import { RatingDot } from '@/shops/parts/chips';
import { Chevron, Row, RowText } from '@/shops/parts/rows';

const publishedMs = ({ publishedAt }: ShopReport) => readTime(publishedAt)?.getTime() ?? 0;

/** The server sends them in no order, so more are asked for than are shown. */
const useShopReportsForBodyOfWater = (bodyOfWaterId: string | undefined, count = 5) => {
  const { data } = useQuery(
    SHOP_REPORTS_FOR_BODY_OF_WATER_QUERY,
    bodyOfWaterId ? { variables: { bodyOfWaterId, limit: 50 }, fetchPolicy: 'cache-and-network' } : skipToken,
  );
  return (data?.shopReportsForBodyOfWater ?? [])
    .toSorted((a, b) => publishedMs(b) - publishedMs(a))
    .slice(0, count);
};

const ShopReportRow = ({ report, onPress }: { report: ShopReport; onPress: () => void }) => {
  const name = report.shop?.name || 'Shop';
  return (
    <Row accessibilityLabel={`Read report from ${name}`} onPress={onPress} className="gap-2.5 px-3">
      <ShopAvatar logoUrl={report.shop?.logoUrl} shopName={name} size={32} />
      <RowText title={name} subtitle={byline(report.author, timeOf(report))} />
      <View className="flex-row items-center gap-1.5">
        <RatingDot rating={report.rating} />
        <Text className="font-secondary-700 text-2xs tracking-wider text-text-neutral-02">
          {ratingLabel(report.rating)}
        </Text>
      </View>
      <Chevron />
    </Row>
  );
};

interface Props {
  bodyOfWaterId?: string;
  onReportPress: (report: ShopReport) => void;
}

/**
 * What shops have lately said about a water. Nothing, as long as there is no report. No screen shows it: reports
 * are listed by shop, in `ShopAllReportsScreenContainer`.
 */
export const WaterbodyShopReportsSection = ({ bodyOfWaterId, onReportPress }: Props) => {
  const reports = useShopReportsForBodyOfWater(bodyOfWaterId);
  if (reports.length === 0) return null;
  return (
    <ListSection
      title="Official Shop Reports"
      badge={reports.length}
      leftIcon={<SectionIcon tone="fishing-access" name="document-text" />}
    >
      <ListRows>
        {reports.map((report) => (
          <ShopReportRow key={report.uuid} report={report} onPress={() => onReportPress(report)} />
        ))}
      </ListRows>
    </ListSection>
  );
};
