/*
 * Shows catches by calendar month as a card and a full page, with a drill-down into the weeks of
 * one month. The month travels through the route as the bucket's own value and becomes a name only
 * for display. The drill-down hands it to `extractMonth`, which returns both the list and the week
 * buckets, so chart and list come from the same selection.
 */
import { useShownCatches } from '@/journal/catch/state/JournalGalleryProvider';
import { useCatchNavigation, useCatchParams } from '@/journal/catch/state/routes';
import { bestOf } from '@/journal/insights/buckets/buckets';
import { extractCatchesByMonth, extractMonth, monthName } from '@/journal/insights/buckets/times';
import { InsightBarChart } from '@/journal/insights/charts/InsightBarChart';
import { Breakdown, formatBreakdownValue } from '@/journal/insights/contract/Breakdown';
import { DrillDown } from '@/journal/insights/contract/DrillDown';
import { finding, InsightSection } from '@/journal/insights/contract/InsightSection';
import { type CardProps, INSIGHT_TITLES, type PageProps } from '@/journal/insights/contract/insightTypes';
import { Answer, Caption } from '@/journal/insights/contract/pageParts';

export const InsightSectionCatchesOverTime = ({ images, onPress }: CardProps) => {
  const months = extractCatchesByMonth(images);
  // The test further down is on the bucket and not on its month, so a month numbered 0 would still
  // count as an answer.
  const best = bestOf(months);
  return (
    <InsightSection
      id="over_time"
      onPress={onPress}
      insight={
        finding('month is', best && monthName(best.month)) ||
        'Add more journal entries to see your most productive month'
      }
    >
      <InsightBarChart data={months} labelOf={({ month }) => monthName(month, 'narrow')} />
    </InsightSection>
  );
};

export const OverTimeInsightView = ({ images, currentInsight }: PageProps) => {
  const navigation = useCatchNavigation();
  const months = extractCatchesByMonth(images);
  // Month buckets are drawn even when there is no best one: the chart then stays in place,
  // disabled, while the list is emptied.
  const best = bestOf(months);
  return (
    <Breakdown
      items={best ? months : []}
      moduleName={currentInsight}
      rowOf={({ month, value }) => ({
        label: monthName(month),
        value: formatBreakdownValue(value),
        // Passes the month itself and not its name, since `extractMonth` and `monthName` both work
        // from that value.
        onPress: () => navigation.navigate('InsightCatchesOverMonth', { month }),
      })}
    >
      <Answer caption="Most productive Month" best={best && monthName(best.month)} />
      <InsightBarChart data={months} labelOf={({ month }) => monthName(month, 'short')} disabled={!best} />
      <Caption />
    </Breakdown>
  );
};

export const InsightCatchesOverMonth = () => {
  const { month } = useCatchParams<'InsightCatchesOverMonth'>();
  // Weeks are counted within the chosen month only, over the shown catches.
  const { catches, weeks } = extractMonth(useShownCatches(), month);
  // A week carries two texts: `label` goes under its bar, while `days` follows the month's name in
  // the answer. Without a best week the answer reads "No data" and the chart is disabled.
  const best = bestOf(weeks);
  const name = monthName(month);
  return (
    <DrillDown
      title={`${INSIGHT_TITLES.over_time}: ${name}`}
      catches={catches}
      emptyText={`No catches recorded during the month of ${name}`}
    >
      <Answer caption="Most productive Week" best={best && `${name} ${best.days}`} />
      <InsightBarChart data={weeks} labelOf={({ label }) => label} xInsets={28} disabled={!best} />
    </DrillDown>
  );
};
