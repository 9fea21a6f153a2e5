/*
 * Shows catches by cloud cover as a card, a full page and a drill-down. The bars come from one
 * extractor, while the best answer and the page's rows come from another that groups catches into
 * named forecasts. Pressing a row sends the forecast's key through the route, and the drill-down
 * keeps the shown catches for which `forecastOf` gives that same key.
 */
import { IonIcon } from '@libs/ui/icons';
import { View } from 'react-native';

import { useShownCatches } from '@/journal/catch/state/JournalGalleryProvider';
import { useCatchNavigation, useCatchParams } from '@/journal/catch/state/routes';
import { bestOf } from '@/journal/insights/buckets/buckets';
import {
  extractCatchesByCloudCover,
  extractCloudForecasts,
  forecastOf,
} from '@/journal/insights/buckets/sky';
import { InsightBarChart, VALUE_AXIS_WIDTH } from '@/journal/insights/charts/InsightBarChart';
import { Breakdown } from '@/journal/insights/contract/Breakdown';
import { DrillDown } from '@/journal/insights/contract/DrillDown';
import { askFor, finding, InsightSection } from '@/journal/insights/contract/InsightSection';
import type { CardProps, PageProps } from '@/journal/insights/contract/insightTypes';
import { Caption, InsightHeader, ShareStrip } from '@/journal/insights/contract/pageParts';
import type { Catch } from '@/journal/model/catches';
import { CLOUD_COVER_FORECASTS, CLOUD_COVER_GRADIENT } from '@/journal/model/conditionsPalette';

/**
 * The bars get no `labelOf`; three icons laid over the bottom edge mark the scale from clear to
 * overcast instead. The right inset equals the width of the value axis, so the icons spread out
 * under the bars alone.
 */
const Chart = ({ images, disabled }: { images: readonly Catch[]; disabled?: boolean }) => (
  <View>
    <InsightBarChart
      data={extractCatchesByCloudCover(images)}
      colors={CLOUD_COVER_GRADIENT}
      xInsets={18}
      disabled={disabled}
    />
    <View
      className="absolute bottom-0 left-0 flex-row justify-between px-2.5"
      style={{ right: VALUE_AXIS_WIDTH }}
    >
      {(['sunny', 'partly-sunny', 'cloudy'] as const).map((name) => (
        <IonIcon key={name} name={name} size={16} className="text-text-neutral-01" />
      ))}
    </View>
  </View>
);

/**
 * The sentence names the best forecast, not the tallest bar. The two are grouped separately, so
 * the tallest bar need not lie within the forecast that is named.
 */
export const InsightSectionCatchesByCloudCover = ({ images, onPress }: CardProps) => (
  <InsightSection
    id="cloud_cover"
    onPress={onPress}
    insight={finding('cloud cover is', bestOf(extractCloudForecasts(images))?.label) || askFor('cloud cover')}
  >
    <Chart images={images} />
  </InsightSection>
);

export const CatchesByCloudCoverView = ({ images, currentInsight }: PageProps) => {
  const navigation = useCatchNavigation();
  const forecasts = extractCloudForecasts(images);
  // One value steers the whole page: without a best forecast the list is empty, the chart is
  // disabled and the header reads "No data".
  const best = bestOf(forecasts);
  return (
    <Breakdown
      items={best ? forecasts : []}
      moduleName={currentInsight}
      rowOf={({ key, label, color, value }) => ({
        label,
        color,
        value: String(value),
        // The key is both the filter and the index into `CLOUD_COVER_FORECASTS` on the next
        // screen, so the two must keep the same set of keys.
        onPress: () => navigation.navigate('InsightCatchesByCloudCover', { cloudCoverType: key }),
      })}
    >
      <InsightHeader line1="Most productive cloud cover" line2={best?.label ?? 'No data'} />
      <Chart images={images} disabled={!best} />
      <Caption />
      <ShareStrip rows={forecasts} />
    </Breakdown>
  );
};

export const InsightCatchesByCloudCover = () => {
  const { cloudCoverType } = useCatchParams<'InsightCatchesByCloudCover'>();
  const { label } = CLOUD_COVER_FORECASTS[cloudCoverType];
  return (
    <DrillDown
      title={`Cloud Cover: ${label}`}
      catches={useShownCatches().filter((fish) => forecastOf(fish) === cloudCoverType)}
      emptyText={`No catches found during ${label.toLowerCase()} cloud cover`}
      measure={{ label: 'Cloud Cover', of: (fish) => `${fish.cloudCover}%` }}
    />
  );
};
