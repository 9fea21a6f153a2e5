/*
 * Shows catches by moon phase as a card, a full page and a drill-down. Card and page draw the same
 * extracted phases on a radar chart and name the best one. A row on the page passes its label
 * through the route, and the drill-down compares that label with each shown catch's own phase.
 */
import { useThemeColors } from '@libs/ui/theme/useTheme';

import { useShownCatches } from '@/journal/catch/state/JournalGalleryProvider';
import { useCatchNavigation, useCatchParams } from '@/journal/catch/state/routes';
import { bestOf, fullestFirst } from '@/journal/insights/buckets/buckets';
import { extractMoonPhaseData, plainPhase } from '@/journal/insights/buckets/sky';
import { InsightRadarChart, MoonMark } from '@/journal/insights/charts/InsightRadarChart';
import { Breakdown, formatBreakdownValue } from '@/journal/insights/contract/Breakdown';
import { DrillDown } from '@/journal/insights/contract/DrillDown';
import { askFor, finding, InsightSection } from '@/journal/insights/contract/InsightSection';
import type { CardProps, PageProps } from '@/journal/insights/contract/insightTypes';
import { Answer, Caption } from '@/journal/insights/contract/pageParts';

export const InsightSectionCatchesByMoonPhase = ({ images, onPress }: CardProps) => {
  const phases = extractMoonPhaseData(images);
  return (
    <InsightSection
      id="moon_phase"
      onPress={onPress}
      insight={finding('moon phase is', bestOf(phases)?.label) || askFor('moon phase')}
    >
      <InsightRadarChart data={phases} Mark={MoonMark} />
    </InsightSection>
  );
};

export const MoonPhaseInsightView = ({ images, currentInsight }: PageProps) => {
  const navigation = useCatchNavigation();
  // Phases have no colours of their own here: the rows all share the theme's brand colour.
  const color = useThemeColors()['background-brand-03'];
  // The radar takes the phases in the extractor's order, which sets their places around the
  // circle; only the list below is sorted by count.
  const phases = extractMoonPhaseData(images);
  return (
    <Breakdown
      items={fullestFirst(phases)}
      moduleName={currentInsight}
      rowOf={({ label, value }) => ({
        label,
        color,
        value: formatBreakdownValue(value),
        // The route carries the display label, not a key, so the next screen can print it in its
        // title as it is.
        onPress: () => navigation.navigate('InsightCatchesByMoonPhase', { phase: label }),
      })}
    >
      <Answer caption="Most productive moon phase" best={bestOf(phases)?.label} />
      <InsightRadarChart data={phases} size={260} Mark={MoonMark} />
      <Caption />
    </Breakdown>
  );
};

export const InsightCatchesByMoonPhase = () => {
  const { phase } = useCatchParams<'InsightCatchesByMoonPhase'>();
  // Both sides go through `plainPhase`, so the label and the stored phase need only agree in that
  // form and not letter for letter. Dropping it on one side could leave the list empty.
  const catches = useShownCatches().filter((fish) => plainPhase(fish.moonPhase) === plainPhase(phase));
  return (
    <DrillDown
      title={`Moon phase: ${phase}`}
      catches={catches.toReversed()}
      emptyText={`No catches recorded during moon phase ${phase.toLowerCase()}`}
    />
  );
};
