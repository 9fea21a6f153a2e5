/*
 * Covers two insights, wind speed and wind direction, each with a card, a page and a drill-down.
 * The two pages are joined by a toggle, which reports the chosen tab through `onTabChange`. Speeds
 * keep their raw range as the key for rows, routes and filters, and are turned into the reader's
 * unit only where text is made. Both drill-downs filter the shown catches by the route's value and
 * show each catch's wind speed beside it.
 */
import { toFiniteNumber } from '@libs/common/format/numbers';
import { useUnits } from '@libs/common/units';
import { useThemeColors } from '@libs/ui/theme/useTheme';

import { useShownCatches } from '@/journal/catch/state/JournalGalleryProvider';
import { useCatchNavigation, useCatchParams } from '@/journal/catch/state/routes';
import { bestOf, fullestFirst } from '@/journal/insights/buckets/buckets';
import {
  extractWindDirectionData,
  extractWindSpeedData,
  filterCatchesForWindDirection,
  filterCatchesForWindSpeedRange,
  getDirectionLabel,
  getWindSpeedRangeLabel,
  inUnit,
  windUnit,
} from '@/journal/insights/buckets/wind';
import { InsightBarChart } from '@/journal/insights/charts/InsightBarChart';
import { InsightRadarChart } from '@/journal/insights/charts/InsightRadarChart';
import { Breakdown, formatBreakdownValue } from '@/journal/insights/contract/Breakdown';
import { DrillDown } from '@/journal/insights/contract/DrillDown';
import { askFor, finding, InsightSection } from '@/journal/insights/contract/InsightSection';
import type { CardProps, PageProps } from '@/journal/insights/contract/insightTypes';
import { Answer, Caption, Toggle } from '@/journal/insights/contract/pageParts';
import type { Catch } from '@/journal/model/catches';
import { WIND_SPEED_COLORS } from '@/journal/model/conditionsPalette';

/**
 * Each page names its own `value` as the active tab, so a value changed here must change there
 * too. `as const` keeps the values as literal types instead of plain strings.
 */
const tabs = [
  { value: 'wind_speed', label: 'Speed' },
  { value: 'wind_direction', label: 'Direction' },
] as const;

/**
 * Every fifth bar is labelled with twice its position: bars 0, 5 and 10 stand for 0, 10 and 20
 * before conversion. This holds only while each bucket is two units wide and the first begins at
 * zero.
 */
const SpeedChart = ({ images, disabled }: { images: readonly Catch[]; disabled?: boolean }) => {
  const { system } = useUnits();
  return (
    <InsightBarChart
      data={extractWindSpeedData(images).chartData}
      labelOf={(_, bar) => (bar % 5 === 0 ? `${inUnit(String(2 * bar), system)}${windUnit(system)}` : '')}
      colors={WIND_SPEED_COLORS}
      xInsets={18}
      barWidth={8}
      disabled={disabled}
    />
  );
};

/**
 * Reads the unit system, so it must be called as a hook, on every render. Gives back the empty
 * result of `bestOf` when there is no best range, which callers use to choose their fallback.
 */
const useBestSpeed = (images: readonly Catch[]) => {
  const { system } = useUnits();
  const best = bestOf(extractWindSpeedData(images).chartData);
  return best && `${inUnit(best.range, system)} ${windUnit(system)}`;
};

/**
 * The hook call inside the props still runs once per render and under no condition, so the order
 * of hooks stays fixed.
 */
export const InsightSectionCatchesByWindSpeed = ({ images, onPress }: CardProps) => (
  <InsightSection
    id="wind_speed"
    onPress={onPress}
    insight={finding('wind speeds are', useBestSpeed(images)) || askFor('wind speed')}
  >
    <SpeedChart images={images} />
  </InsightSection>
);

export const WindSpeedInsightView = ({ images, currentInsight, onTabChange }: PageProps) => {
  const navigation = useCatchNavigation();
  const { system } = useUnits();
  const color = useThemeColors()['background-accent-02'];
  // Decides three things at once: the answer, whether the chart is disabled, and whether any rows
  // are listed.
  const best = useBestSpeed(images);
  return (
    <Breakdown
      items={best ? extractWindSpeedData(images).breakdownData : []}
      moduleName={currentInsight}
      rowOf={({ range, value }) => ({
        label: getWindSpeedRangeLabel(range, system),
        field: range,
        color,
        value: formatBreakdownValue(value),
        // Sends the raw range and not the label, because the label changes with the unit system
        // while the filter needs the same text for every reader.
        onPress: () => navigation.navigate('InsightCatchesByWindSpeedRange', { windSpeedRange: range }),
      })}
    >
      <Answer caption="Most productive wind speeds" best={best} />
      <SpeedChart images={images} disabled={!best} />
      <Toggle tabs={tabs} activeTab="wind_speed" onTabChange={onTabChange} />
      <Caption />
    </Breakdown>
  );
};

export const InsightSectionCatchesByWindDirection = ({ images, onPress }: CardProps) => {
  const directions = extractWindDirectionData(images);
  // The finding shows both forms of the winner, the label first and the `direction` key in
  // brackets.
  const best = bestOf(directions);
  return (
    <InsightSection
      id="wind_direction"
      onPress={onPress}
      insight={
        finding('wind direction is', best && `${best.label} (${best.direction})`) || askFor('wind direction')
      }
    >
      <InsightRadarChart data={directions} />
    </InsightSection>
  );
};

export const WindDirectionInsightView = ({ images, currentInsight, onTabChange }: PageProps) => {
  const navigation = useCatchNavigation();
  const color = useThemeColors()['background-brand-03'];
  // The chart gets the directions in the order they were extracted, while the rows go through
  // `fullestFirst`, so the list's order says nothing about the chart's.
  const directions = extractWindDirectionData(images);
  return (
    <Breakdown
      items={fullestFirst(directions)}
      moduleName={currentInsight}
      rowOf={({ direction, label, value }) => ({
        label,
        field: direction,
        color,
        value: formatBreakdownValue(value),
        // The `direction` key goes into the route. The drill-down looks its label up again with
        // `getDirectionLabel`.
        onPress: () =>
          navigation.navigate('InsightCatchesByWindDirectionRange', { windDirection: direction }),
      })}
    >
      <Answer caption="Most productive direction" best={bestOf(directions)?.label} />
      <InsightRadarChart data={directions} size={260} />
      <Toggle tabs={tabs} activeTab="wind_direction" onTabChange={onTabChange} />
      <Caption />
    </Breakdown>
  );
};

/**
 * A hook because the formatter follows the reader's units. Both drill-downs use it, so a change
 * here shows in the speed list and the direction list.
 */
const useSpeedTab = () => {
  const { formatWindSpeed } = useUnits();
  return {
    label: 'Wind Speed',
    // The speed may be stored as text, so it is made a number, or null, before it is formatted.
    of: (fish: Catch) => formatWindSpeed(toFiniteNumber(fish.windSpeed)).formatted,
  };
};

/**
 * `toReversed` flips a copy, which leaves the shared list of shown catches in its own order for
 * other screens. The hooks among the props run unconditionally and must stay that way.
 */
export const InsightCatchesByWindSpeedRange = () => {
  const { windSpeedRange } = useCatchParams<'InsightCatchesByWindSpeedRange'>();
  const label = getWindSpeedRangeLabel(windSpeedRange, useUnits().system);
  return (
    <DrillDown
      title={`Wind speed: ${label}`}
      catches={filterCatchesForWindSpeedRange(useShownCatches(), windSpeedRange).toReversed()}
      emptyText={`No catches recorded during ${label} conditions`}
      measure={useSpeedTab()}
      color={useThemeColors()['background-brand-01']}
    />
  );
};

/**
 * The list is already narrowed to one direction, so the figure beside each catch is its speed.
 */
export const InsightCatchesByWindDirectionRange = () => {
  const { windDirection } = useCatchParams<'InsightCatchesByWindDirectionRange'>();
  const label = getDirectionLabel(windDirection);
  return (
    <DrillDown
      title={`Wind direction: ${label}`}
      catches={filterCatchesForWindDirection(useShownCatches(), windDirection).toReversed()}
      emptyText={`No catches recorded during winds blowing ${label.toLowerCase()}`}
      measure={useSpeedTab()}
      color={useThemeColors()['background-brand-03']}
    />
  );
};
