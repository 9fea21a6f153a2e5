/*
 * Shows catches by the readings of stream gauges, as height or as flow, at three depths: a page
 * for the chosen water, a screen for one station and a list for one trend. The exported components
 * only pick a half and read route params; `measures` supplies what differs between the halves.
 * `GaugeInsightView` groups catches by station and lists the stations when there are several, or
 * the trends when there is just one. Rows built by `useTrendRows` lead on to `TrendScreen`,
 * carrying the trend's key and the station.
 */
import { useUnits } from '@libs/common/units';
import { useMemo } from 'react';
import { Text, View } from 'react-native';

import { useShownCatches } from '@/journal/catch/state/JournalGalleryProvider';
import { useCatchNavigation, useCatchParams } from '@/journal/catch/state/routes';
import { useFlowHistories } from '@/journal/catch/state/useFlowHistories';
import { bestOf } from '@/journal/insights/buckets/buckets';
import {
  extractFlowTrends,
  extractGaugeBuckets,
  extractStations,
  filterCatchesForTrend,
  FLOW_AMOUNT,
  GAGE_HEIGHT,
} from '@/journal/insights/buckets/water';
import { InsightBarChart } from '@/journal/insights/charts/InsightBarChart';
import { Breakdown, type BreakdownRow, formatBreakdownValue } from '@/journal/insights/contract/Breakdown';
import { DrillDown } from '@/journal/insights/contract/DrillDown';
import { InsightsHeader } from '@/journal/insights/contract/InsightsHeader';
import {
  INSIGHT_TITLES,
  type PageProps,
  STREAM_FLOW_HALVES,
  type StreamFlowHalf,
} from '@/journal/insights/contract/insightTypes';
import { Caption, InsightHeader, ShareStrip, Toggle } from '@/journal/insights/contract/pageParts';
import type { Catch } from '@/journal/model/catches';
import { AIR_PRESSURE_RANGES, type PressureTrendKey } from '@/journal/model/conditionsPalette';

interface Half {
  half: StreamFlowHalf;
}

/**
 * The field names are also the route's param names, since the object is passed or spread into
 * `navigate` as it stands.
 */
interface Station {
  flowStationId: string;
  flowStationName: string;
}

type Navigation = ReturnType<typeof useCatchNavigation>;

/** All that tells heights from flows. */
const measures = {
  gage_height: {
    ...GAGE_HEIGHT,
    tab: 'Height',
    /** As the station reports them. */
    unit: 'ft',
    chartUnit: 'ft',
    captionOfSeveral: 'Most productive flow',
    // Each height bar carries its label.
    isLabelled: () => true,
    row: { label: 'Gage Height', of: (fish: Catch) => `${fish.gageHeight} ft` },
    stationScreen: 'InsightCatchesByGageHeightStation',
    // Spreading an undefined station adds nothing, so the params then hold the range alone and the
    // trend's screen doesn't narrow by station.
    openTrend: (navigation: Navigation, gageHeightRange: string, station?: Station) =>
      navigation.navigate('InsightCatchesByGageHeightRange', { gageHeightRange, ...station }),
  },
  flow_amount: {
    ...FLOW_AMOUNT,
    tab: 'Flow',
    /** For everybody: the buckets are fifty cubic feet wide at least. */
    unit: 'CFS',
    chartUnit: ' CFS',
    captionOfSeveral: 'Most productive flows',
    // Labels every second bar, starting with the second: bars 1, 3 and 5 get text, while 0, 2 and
    // 4 stay blank. Flow labels are longer, with more digits and a longer unit, and need the room.
    isLabelled: (bar: number) => bar % 2 === 1,
    row: { label: 'Flow', of: (fish: Catch) => `${fish.flowAmount} cfs` },
    stationScreen: 'InsightCatchesByFlowAmountStation',
    openTrend: (navigation: Navigation, flowAmountRange: string, station?: Station) =>
      navigation.navigate('InsightCatchesByFlowAmountRange', { flowAmountRange, ...station }),
  },
} as const;

/**
 * The unit is glued straight to the bucket's middle: 3 with "ft" reads "3ft", and with " ft" it
 * reads "3 ft".
 */
interface ChartProps extends Half {
  buckets: ReturnType<typeof extractGaugeBuckets>;
  /** With its blank, if it wants one. */
  unit: string;
  height: number;
  barWidth: number;
}

/**
 * Colours are taken from the buckets in their own order, so bar and colour share an index. Height
 * and bar width pass through untouched.
 */
const Chart = ({ half, buckets, unit, ...sizes }: ChartProps) => (
  <InsightBarChart
    data={buckets}
    labelOf={({ middle }, bar) => (measures[half].isLabelled(bar) ? `${middle}${unit}` : '')}
    colors={buckets.map(({ color }) => color)}
    xInsets={18}
    {...sizes}
  />
);

/** Falling, steady and rising, each as a row that leads to its catches at a station. */
const useTrendRows = (half: StreamFlowHalf, catches: readonly Catch[], station?: Station) => {
  const navigation = useCatchNavigation();
  // Trends borrow the names and colours of the air pressure ranges, so each trend key must exist
  // there. The range is spread last and wins where both objects have a field of the same name. The
  // histories are fetched for the very catches that are being sorted into trends.
  const trends = extractFlowTrends(catches, measures[half], useFlowHistories(catches)).map((trend) => ({
    ...trend,
    ...AIR_PRESSURE_RANGES[trend.key],
  }));
  const rows = trends.map(({ key, label, color, value }): BreakdownRow => ({
    label,
    field: key,
    color,
    value: formatBreakdownValue(value),
    onPress: () => measures[half].openTrend(navigation, key, station),
  }));
  // Both arrays have the same order and length; `GaugeInsightView` relies on that when it matches
  // them by index.
  return { trends, rows };
};

/** One half of the stream flow's page: the chosen water, station by station. */
const GaugeInsightView = ({ half, images, currentInsight, onTabChange }: Half & PageProps) => {
  const navigation = useCatchNavigation();
  // Both units are needed whichever half is shown, because the toggle labels its two tabs with
  // them. The height's unit follows the user's settings; the flow's is fixed.
  const units = { gage_height: useUnits().formatElevation(0).unit, flow_amount: measures.flow_amount.unit };
  const unit = units[half];
  const measure = measures[half];
  // Each station gets buckets made from its own catches only, so a busy station doesn't shape the
  // chart of a quiet one.
  const stations = extractStations(images, measure).map(({ id, name, images: own }) => ({
    params: { flowStationId: id, flowStationName: name },
    count: own.length,
    buckets: extractGaugeBuckets(own, measure, unit),
  }));
  // Called however many stations there are, since hooks may not be conditional. The result is used
  // only when there is one station, and then `stations[0]` is the right one to pass on.
  const { trends, rows } = useTrendRows(half, images, stations[0]?.params);
  const areSeveral = stations.length > 1;

  const stationRows = stations.map(({ params, count }): BreakdownRow => ({
    label: params.flowStationName,
    icon: 'waves-arrow-up',
    value: formatBreakdownValue(count),
    onPress: () => navigation.navigate(measure.stationScreen, params),
  }));
  // A trend without catches keeps its row, so the breakdown stays complete, but can't be opened.
  // For counts of 4, 0 and 2 only the middle row is disabled.
  const trendRows = rows.map((row, index) => ({ ...row, disabled: trends[index]!.value === 0 }));
  const isSingle = stations.length === 1;
  // With one station the header gives the best range and the rows are trends. With several, the
  // header is a caption only, each chart shows its own best range and the rows are stations. With
  // none, the caption is greyed, the list is empty and the toggle is left out.
  return (
    <Breakdown items={isSingle ? trendRows : stationRows} rowOf={(row) => row} moduleName={currentInsight}>
      <InsightHeader
        line1={areSeveral ? measure.captionOfSeveral : 'Most productive flow'}
        line2={isSingle ? `${bestOf(extractGaugeBuckets(images, measure, unit))?.range} ${unit}` : undefined}
        disabled={stations.length === 0}
      />
      {stations.map(({ params, buckets }) => (
        <View key={params.flowStationId} className="gap-2">
          <View className="flex-row gap-3">
            <Text numberOfLines={1} className="flex-1 font-secondary-700 text-14 text-text-neutral-02">
              {params.flowStationName}
            </Text>
            <Text className="font-secondary-700 text-14 text-text-neutral-01">{bestOf(buckets)?.range}</Text>
          </View>
          <Chart
            half={half}
            buckets={buckets}
            unit={` ${unit}`}
            height={areSeveral ? 130 : 180}
            barWidth={8}
          />
        </View>
      ))}
      {stations.length > 0 && (
        <>
          <Toggle
            tabs={STREAM_FLOW_HALVES.map((value) => ({
              value,
              label: `${measures[value].tab} (${units[value]})`,
            }))}
            activeTab={half}
            onTabChange={onTabChange}
          />
          <Caption text={areSeveral ? 'Flow Stations' : 'Breakdown'} />
        </>
      )}
      {isSingle && <ShareStrip rows={trends} />}
    </Breakdown>
  );
};

export const GageHeightInsightView = (props: PageProps) => <GaugeInsightView half="gage_height" {...props} />;
export const FlowAmountInsightView = (props: PageProps) => <GaugeInsightView half="flow_amount" {...props} />;

/**
 * Without a station id nothing is filtered out. With one, catches that have no `flowSite` drop out
 * too, as undefined equals no id. The memo keeps the array's identity until the catches or the
 * station change.
 */
const useCatchesAt = (stationId?: string) => {
  const catches = useShownCatches();
  return useMemo(
    () => catches.filter((fish) => !stationId || fish.flowSite?.id === stationId),
    [catches, stationId],
  );
};

/** Heights stay in feet here, as the station reports them. */
const StationScreen = ({ half }: Half) => {
  // The two routes carry the same params, which is what lets one component serve both. The whole
  // object is handed on, so a trend opened from here stays limited to this station.
  const station = useCatchParams<'InsightCatchesByGageHeightStation' | 'InsightCatchesByFlowAmountStation'>();
  const catches = useCatchesAt(station.flowStationId);
  const { trends, rows } = useTrendRows(half, catches, station);
  const measure = measures[half];
  // No unit is passed here, unlike on the page, so the range in the header must be paired with the
  // measure's own unit and not with the user's.
  const buckets = extractGaugeBuckets(catches, measure);
  const best = bestOf(buckets);
  return (
    <>
      <InsightsHeader title={INSIGHT_TITLES.stream_flow} backType="BACK" />
      <Breakdown items={best ? rows : []} rowOf={(row) => row} moduleName={half}>
        <InsightHeader
          line1="Most productive flow"
          line2={best && `${best.range} ${measure.unit}`}
          line3={station.flowStationName}
          disabled={!best}
        />
        {best && (
          <>
            <Chart half={half} buckets={buckets} unit={measure.chartUnit} height={220} barWidth={14} />
            <Caption />
            <ShareStrip rows={trends} />
          </>
        )}
      </Breakdown>
    </>
  );
};

export const InsightCatchesByGageHeightStation = () => <StationScreen half="gage_height" />;
export const InsightCatchesByFlowAmountStation = () => <StationScreen half="flow_amount" />;

const TrendScreen = ({ half, trend, stationId }: Half & { trend: string; stationId?: string }) => {
  const all = useCatchesAt(stationId);
  // The histories are asked for all catches of the station, before the trend is known, because the
  // trend of each catch is worked out from them.
  const catches = filterCatchesForTrend(all, measures[half], useFlowHistories(all), trend);
  // The trend arrives as a plain string and the cast checks nothing; an unknown one falls back to
  // the raw string in the title and header.
  const label = AIR_PRESSURE_RANGES[trend as PressureTrendKey]?.label ?? trend;
  return (
    <DrillDown
      title={`Streamflow: ${label}`}
      catches={catches.toReversed()}
      emptyText={`No catches recorded during ${label} conditions`}
      measure={measures[half].row}
    >
      <InsightHeader line1="Range" line2={label} disabled={catches.length === 0} />
    </DrillDown>
  );
};

/**
 * `flowStationId` may be absent, and the list then covers the shown catches of all stations.
 */
export const InsightCatchesByGageHeightRange = () => {
  const { gageHeightRange, flowStationId } = useCatchParams<'InsightCatchesByGageHeightRange'>();
  return <TrendScreen half="gage_height" trend={gageHeightRange} stationId={flowStationId} />;
};

export const InsightCatchesByFlowAmountRange = () => {
  const { flowAmountRange, flowStationId } = useCatchParams<'InsightCatchesByFlowAmountRange'>();
  return <TrendScreen half="flow_amount" trend={flowAmountRange} stationId={flowStationId} />;
};
