import { RowCard } from '@libs/ui/display/RowCard';
import { ShopAvatar } from '@libs/ui/display/ShopAvatar';
import { ScrollView, Text, View } from 'react-native';

import { byline, formatFlowCfs, formatWaterTempF, waterNameOf } from '@/shops/model/formats';
import { crowdingLabels, ratingLabel } from '@/shops/model/labels';
import type { ShopReport } from '@/shops/model/records';
import { RatingDot } from '@/shops/parts/chips';
import { Caption } from '@/shops/parts/fields';
import { Chevron, Row, RowText } from '@/shops/parts/rows';
import { Section } from '@/shops/parts/Section';

const strong = 'font-secondary-600 text-15 text-text-neutral-01';

const DetailSection = ({ title, text }: { title: string; text?: string | null }) =>
  !!text && (
    <Section title={title}>
      <Text selectable className="p-4 font-secondary text-15 leading-5.5 text-text-neutral-01">
        {text}
      </Text>
    </Section>
  );

const Conditions = ({ conditions }: Pick<ShopReport, 'conditions'>) => {
  const { flowCfs, waterTempF, weatherSummary, crowding } = conditions ?? {};
  const rows = [
    { label: 'Flow', value: flowCfs != null && formatFlowCfs(flowCfs) },
    { label: 'Water temp', value: waterTempF != null && formatWaterTempF(waterTempF) },
    { label: 'Weather', value: weatherSummary?.trim() },
    { label: 'Crowding', value: crowding && crowdingLabels[crowding] },
  ].filter(({ value }) => value);
  return (
    rows.length > 0 && (
      <Section title="Conditions">
        {rows.map(({ label, value }) => (
          <Row key={label} className="min-h-11">
            <Text className="font-secondary text-15 text-text-neutral-03">{label}</Text>
            <Text className={`flex-1 text-right ${strong}`}>{value}</Text>
          </Row>
        ))}
      </Section>
    )
  );
};

export const ShopReportDetailView = ({
  report,
  onShopPress,
}: {
  report: ShopReport;
  onShopPress: () => void;
}) => (
  <ScrollView contentContainerClassName="w-full max-w-180 gap-4 self-center p-4 pb-8">
    {/* Staff's own lists leave the shop out, and without a signal they are all that the phone knows. */}
    {!!report.shop && (
      <RowCard>
        <Row
          accessibilityRole="link"
          accessibilityLabel={`View ${report.shop.name} profile`}
          onPress={onShopPress}
        >
          <ShopAvatar logoUrl={report.shop.logoUrl} shopName={report.shop.name} size={48} />
          <RowText title={report.shop.name} subtitle={byline(report.author, report.publishedAt)} />
          <Chevron />
        </Row>
      </RowCard>
    )}
    <RowCard>
      <Row>
        <View className="gap-1">
          <Caption>Rating</Caption>
          <View className="flex-row items-center gap-2">
            <RatingDot rating={report.rating} />
            <Text className={strong}>{ratingLabel(report.rating)}</Text>
          </View>
        </View>
        <View className="flex-1 items-end gap-1">
          <Caption>Water</Caption>
          <Text numberOfLines={1} className={strong}>
            {waterNameOf(report)}
          </Text>
        </View>
      </Row>
    </RowCard>
    <DetailSection title="Report" text={report.body} />
    <Conditions conditions={report.conditions} />
    <DetailSection title="Hatches" text={report.hatches} />
    <DetailSection title="Recommended flies" text={report.recommendedFlies} />
    <DetailSection title="Techniques" text={report.techniques} />
    <DetailSection title="Outlook" text={report.outlook} />
  </ScrollView>
);
