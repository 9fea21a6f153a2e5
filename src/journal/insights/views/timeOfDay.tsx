/*
 * Presents catches by time of day at three depths: a card with a chart, a page that splits the day
 * into parts, and a drill-down into one part. The card and the page get their catches as props and
 * share bestTime and Chart, so both name the same winner. Pressing a row on the page sends only a
 * range key and two hours through the route. The drill-down then reads the shown catches itself
 * and filters them by those hours.
 */
import { useShownCatches } from '@/journal/catch/state/JournalGalleryProvider';
import { useCatchNavigation, useCatchParams } from '@/journal/catch/state/routes';
import { bestOf } from '@/journal/insights/buckets/buckets';
import {
  calculateTimeRanges,
  extractCatchesByTimeOfDay,
  extractHourlyCatchesForRange,
  filterCatchesForTimeRange,
  formatHour,
  formatHourRange,
  getMostProductiveTimeRange,
} from '@/journal/insights/buckets/times';
import { InsightBarChart } from '@/journal/insights/charts/InsightBarChart';
import { Breakdown, formatBreakdownValue } from '@/journal/insights/contract/Breakdown';
import { DrillDown } from '@/journal/insights/contract/DrillDown';
import { finding, InsightSection } from '@/journal/insights/contract/InsightSection';
import type { CardProps, PageProps } from '@/journal/insights/contract/insightTypes';
import { Answer, Caption, ShareStrip } from '@/journal/insights/contract/pageParts';
import type { Catch } from '@/journal/model/catches';
import {
  COLORS_BY_TIME_OF_DAY_2HR,
  COLORS_BY_TIME_OF_DAY_SECTIONED,
  TIME_RANGES,
} from '@/journal/model/conditionsPalette';

/**
 * Only bars whose hour divides by four carry a label: 0, 4 and 8 do, while 2 and 6 get an empty
 * text.
 */
const Chart = ({ images, disabled }: { images: readonly Catch[]; disabled?: boolean }) => (
  <InsightBarChart
    data={extractCatchesByTimeOfDay(images)}
    labelOf={({ hour }) => (hour % 4 === 0 ? formatHour(hour) : '')}
    colors={COLORS_BY_TIME_OF_DAY_2HR}
    xInsets={24}
    disabled={disabled}
  />
);

/** The part of the day that holds the best two hours, which needn't be the part with the most catches. */
const bestTime = (images: readonly Catch[]) => {
  const best = bestOf(extractCatchesByTimeOfDay(images));
  // Without a best bucket the empty result passes straight through, so callers must test it before
  // they read `label` or `hours`.
  return best && { label: getMostProductiveTimeRange(best.hour).label, hours: formatHourRange(best.hour) };
};

export const InsightSectionCatchesByTimeOfDay = ({ images, onPress }: CardProps) => {
  // When there is no best time, `finding` gets that empty value instead of a text, and the `||`
  // below puts the request for more entries in its place.
  const best = bestTime(images);
  return (
    <InsightSection
      id="time_of_day"
      onPress={onPress}
      insight={
        finding('time of day is', best && `${best.label.toLowerCase()} (${best.hours})`) ||
        'Add more journal entries to see your most productive time of day'
      }
    >
      <Chart images={images} />
    </InsightSection>
  );
};

export const TimeOfDayInsightView = ({ images, currentInsight }: PageProps) => {
  const navigation = useCatchNavigation();
  const best = bestTime(images);
  // Worked out even when there is no best time, because ShareStrip takes the ranges either way.
  // Only the list of rows is emptied in that case.
  const ranges = calculateTimeRanges(images);
  return (
    <Breakdown
      items={best ? ranges : []}
      moduleName={currentInsight}
      rowOf={({ key, label, sublabel, color, value, start, end }) => ({
        label,
        sublabel,
        color,
        value: formatBreakdownValue(value),
        // The key and the hours travel together and must describe the same range: the drill-down
        // takes its title and colours from the key, but picks its catches by the hours.
        onPress: () =>
          navigation.navigate('InsightCatchesByTimeRange', { rangeKey: key, startHour: start, endHour: end }),
      })}
    >
      <Answer caption="Most successful time" best={best?.label} />
      <Chart images={images} disabled={!best} />
      <Caption />
      <ShareStrip rows={ranges} />
    </Breakdown>
  );
};

export const InsightCatchesByTimeRange = () => {
  const { rangeKey, startHour, endHour } = useCatchParams<'InsightCatchesByTimeRange'>();
  const images = useShownCatches();
  // The bars must run from the range's first hour, because its colours do: for the night they
  // stand for 22, 23, 0, 1, 2 and 3.
  const hours = extractHourlyCatchesForRange(images, startHour, endHour);
  const best = bestOf(hours);
  // A key that TIME_RANGES lacks would throw here, since there would be nothing to take the label
  // from.
  const { label } = TIME_RANGES[rangeKey];
  return (
    <DrillDown
      title={`Time of Day: ${label}`}
      catches={filterCatchesForTimeRange(images, startHour, endHour)}
      emptyText={`No catches found during the ${label.toLowerCase()}`}
    >
      {best && (
        <>
          <Answer caption="Most successful hour" best={formatHour(best.hour)} />
          <InsightBarChart
            data={hours}
            labelOf={({ hour }) => formatHour(hour)}
            colors={COLORS_BY_TIME_OF_DAY_SECTIONED[rangeKey]}
            xInsets={28}
          />
        </>
      )}
    </DrillDown>
  );
};
