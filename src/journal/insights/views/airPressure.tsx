/*
 * Shows catches by air pressure as a card, a full page and a drill-down. Card and page both take
 * their chart and best answer from `usePressures`, so the two agree for the same catches. The page
 * also lists pressure trends, a separate grouping from the chart's buckets, and pressing one
 * navigates with its key. The drill-down reads that key back from the route and picks the matching
 * catches out of the shown ones.
 */
import { inHgToMbar } from '@libs/common/format/conversions';
import { toFiniteNumber } from '@libs/common/format/numbers';
import { useUnits } from '@libs/common/units';

import { useShownCatches } from '@/journal/catch/state/JournalGalleryProvider';
import { useCatchNavigation, useCatchParams } from '@/journal/catch/state/routes';
import { bestOf } from '@/journal/insights/buckets/buckets';
import {
  extractCatchesByAirPressure,
  extractPressureTrends,
  hasPressure,
} from '@/journal/insights/buckets/sky';
import { InsightBarChart } from '@/journal/insights/charts/InsightBarChart';
import { Breakdown } from '@/journal/insights/contract/Breakdown';
import { DrillDown } from '@/journal/insights/contract/DrillDown';
import { finding, InsightSection } from '@/journal/insights/contract/InsightSection';
import type { CardProps, PageProps } from '@/journal/insights/contract/insightTypes';
import { Caption, InsightHeader, ShareStrip } from '@/journal/insights/contract/pageParts';
import type { Catch } from '@/journal/model/catches';
import { AIR_PRESSURE_GRADIENT, AIR_PRESSURE_RANGES } from '@/journal/model/conditionsPalette';

const usePressures = (images: readonly Catch[]) => {
  const { system, formatPressure } = useUnits();
  const buckets = extractCatchesByAirPressure(images);
  // Bucket pressures are in inches of mercury and are converted for the label only, so the
  // grouping is the same in both unit systems. In metric a bucket at 30 reads 1016, rounded from
  // about 1015.9.
  const labelOf = ({ pressure }: { pressure: number }) =>
    String(system === 'metric' ? Math.round(inHgToMbar(pressure)) : pressure);
  // Stays undefined without a best bucket, which lets the card fall back to its prompt and the
  // page to "No data". The 0 given to `formatPressure` is a dummy, as only the unit is used.
  const best = bestOf(buckets);
  return {
    best: best && `${labelOf(best)} ${formatPressure(0).unit}`,
    chart: (
      <InsightBarChart
        data={buckets}
        labelOf={labelOf}
        colors={AIR_PRESSURE_GRADIENT}
        xInsets={18}
        disabled={!best}
      />
    ),
  };
};

export const InsightSectionCatchesByAirPressure = ({ images, onPress }: CardProps) => {
  const { best, chart } = usePressures(images);
  return (
    <InsightSection
      id="air_pressure"
      onPress={onPress}
      insight={
        finding('air pressure is', best) ||
        'Add more journal entries with air pressure to see your most productive air pressure'
      }
    >
      {chart}
    </InsightSection>
  );
};

export const CatchesByAirPressureView = ({ images, currentInsight }: PageProps) => {
  const navigation = useCatchNavigation();
  const { best, chart } = usePressures(images);
  // `total` comes from the extractor and not from the rows, so it decides both whether rows are
  // listed and how much of the strip they fill.
  const { trends, total } = extractPressureTrends(images);
  return (
    <Breakdown
      items={total > 0 ? trends : []}
      moduleName={currentInsight}
      rowOf={({ key, label, color, value }) => ({
        label,
        color,
        value: String(value),
        // The key must be one of `AIR_PRESSURE_RANGES`, since the drill-down looks up its label
        // there without a fallback.
        onPress: () => navigation.navigate('InsightCatchesByAirPressure', { rangeKey: key }),
      })}
    >
      <InsightHeader line1="Most productive pressure" line2={best ?? 'No data'} />
      {chart}
      <Caption />
      <ShareStrip rows={trends} total={total} />
    </Breakdown>
  );
};

/**
 * A catch needs a pressure reading as well as the right trend, because the list prints the reading
 * beside it. `useShownCatches` is a hook called inside the JSX, so no early return may come before
 * it.
 */
export const InsightCatchesByAirPressure = () => {
  const { rangeKey } = useCatchParams<'InsightCatchesByAirPressure'>();
  const { formatPressure } = useUnits();
  const { label } = AIR_PRESSURE_RANGES[rangeKey];
  return (
    <DrillDown
      title={`Air Pressure: ${label}`}
      catches={useShownCatches().filter(
        (fish) => hasPressure(fish) && fish.airPressureTrendStatus === rangeKey,
      )}
      emptyText={`No catches found during ${label.toLowerCase()} air pressure`}
      measure={{
        label: 'Air Pressure',
        of: (fish) => formatPressure(toFiniteNumber(fish.airPressure)).formatted,
      }}
    />
  );
};
