/*
 * Shows which water temperatures bring the most catches, as a card, as a page with one row per
 * river, and as a list for one river. useWaterTemps feeds both the card and the page, so their
 * chart and best temperature agree. Temperatures are grouped and coloured in Fahrenheit, and the
 * reader's unit system touches only the labels. A river's name is all that passes to the
 * drill-down, which filters the shown catches afresh.
 */
import { fToC } from '@libs/common/format/conversions';
import { useUnits } from '@libs/common/units';

import { getColorForValue } from '@/conditions';
import { useShownCatches } from '@/journal/catch/state/JournalGalleryProvider';
import { useCatchNavigation, useCatchParams } from '@/journal/catch/state/routes';
import { bestOf, totalOf } from '@/journal/insights/buckets/buckets';
import { extractRiverBreakdown, extractWaterTempData, fahrenheitOf } from '@/journal/insights/buckets/water';
import { InsightBarChart } from '@/journal/insights/charts/InsightBarChart';
import { Breakdown, formatBreakdownValue } from '@/journal/insights/contract/Breakdown';
import { DrillDown } from '@/journal/insights/contract/DrillDown';
import { askFor, finding, InsightSection } from '@/journal/insights/contract/InsightSection';
import type { CardProps, PageProps } from '@/journal/insights/contract/insightTypes';
import { Answer, Caption, ShareStrip } from '@/journal/insights/contract/pageParts';
import type { Catch } from '@/journal/model/catches';
import { WATER_TEMP_COLOR_STOPS } from '@/journal/model/conditionsPalette';

/**
 * Takes Fahrenheit, the scale of the colour stops, even when labels are in Celsius. A converted
 * number would pick the wrong colour.
 */
const colorOf = (degrees: number) => getColorForValue(degrees, WATER_TEMP_COLOR_STOPS);

const useWaterTemps = (images: readonly Catch[]) => {
  const { system } = useUnits();
  const buckets = extractWaterTempData(images);
  // Converts for the label alone: a bucket of 55 reads 55° in imperial and, from 12.8, 13° in
  // metric.
  const labelOf = ({ degrees }: { degrees: number }) =>
    `${system === 'metric' ? Math.round(fToC(degrees)) : degrees}°`;
  const best = bestOf(buckets);
  return {
    best: best && labelOf(best),
    total: totalOf(buckets),
    chart: (
      <InsightBarChart
        data={buckets}
        labelOf={labelOf}
        colors={buckets.map(({ degrees }) => colorOf(degrees))}
        xInsets={18}
        disabled={!best}
      />
    ),
  };
};

export const InsightSectionCatchesByWaterTemp = ({ images, onPress }: CardProps) => {
  const { best, chart } = useWaterTemps(images);
  return (
    <InsightSection
      id="water_temp"
      onPress={onPress}
      insight={finding('water temperatures are', best) || askFor('water temperature')}
    >
      {chart}
    </InsightSection>
  );
};

export const WaterTempInsightView = ({ images, currentInsight }: PageProps) => {
  const navigation = useCatchNavigation();
  const { best, total, chart } = useWaterTemps(images);
  // A river's colour comes from its mean temperature, not from its number of catches.
  const rivers = extractRiverBreakdown(images).map((row) => ({ ...row, color: colorOf(row.mean) }));
  // The empty text is blank when there is a best temperature but no river row, so the page doesn't
  // deny having data under a chart that shows some.
  return (
    <Breakdown
      items={rivers}
      moduleName={currentInsight}
      emptyText={best ? '' : 'No catches with water temperature data'}
      rowOf={({ river, color, value }) => ({
        label: river,
        color,
        value: formatBreakdownValue(value),
        onPress: () => navigation.navigate('InsightCatchesByWaterTempRiver', { river }),
      })}
    >
      <Answer caption="Most productive water temperatures" best={best} />
      {chart}
      <Caption />
      <ShareStrip rows={rivers} total={total} />
    </Breakdown>
  );
};

export const InsightCatchesByWaterTempRiver = () => {
  const { river } = useCatchParams<'InsightCatchesByWaterTempRiver'>();
  // The test is against null, so a reading of zero degrees still counts. The river must match the
  // route's name letter for letter.
  const catches = useShownCatches().filter((fish) => fish.river === river && fahrenheitOf(fish) !== null);
  return (
    <DrillDown
      title={river}
      catches={catches.toReversed()}
      emptyText={`No catches found for ${river} with water temperature data`}
      measure={{
        label: 'Water Temp',
        // Shows the reading as it was logged, with its own unit and no conversion: 12.5 with °C
        // stays 12.5°C for an imperial reader too.
        of: (fish) => `${fish.waterTemperature}${fish.waterTemperatureUnit || 'F'}`,
      }}
    />
  );
};
