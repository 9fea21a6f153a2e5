/*
 * Shows the way into the stream flow insight: a card, and the page on which a water is chosen.
 * Both depend on the journal's waterbody filter, and the card shows real heights only when exactly
 * one water is selected. Otherwise it draws a blurred sample that leads to the page. Choosing a
 * water there sets the filter and moves on to the gage height half.
 */
import { useUnits } from '@libs/common/units';
import { BlurredBackground } from '@libs/ui/display/BlurredBackground';
import { useColor } from '@libs/ui/theme/useTheme';
import { useMemo } from 'react';
import { Pressable, Text, View } from 'react-native';

import { useJournalFilters } from '@/journal/catch/state/JournalFilterProvider';
import { bestOf, fullestFirst } from '@/journal/insights/buckets/buckets';
import { extractBodyOfWaterData, extractGaugeBuckets, GAGE_HEIGHT } from '@/journal/insights/buckets/water';
import { InsightBarChart } from '@/journal/insights/charts/InsightBarChart';
import { Breakdown, formatBreakdownValue } from '@/journal/insights/contract/Breakdown';
import { askFor, finding, InsightSection } from '@/journal/insights/contract/InsightSection';
import type { CardProps, PageProps } from '@/journal/insights/contract/insightTypes';
import { Caption } from '@/journal/insights/contract/pageParts';
import { toTitleCase } from '@/journal/model/catches';
import { getWaterColors } from '@/journal/model/conditionsPalette';

/**
 * Seven made-up counts, labelled from 1 to 7 in the user's unit. The chart is hidden from screen
 * readers, so they don't read the numbers out as real catches.
 */
const sample = [0, 1, 4, 2, 5, 1, 0].map((value) => ({ value }));
/**
 * One colour for each sample value; keep both lists the same length.
 */
const sampleColors = ['#A3E635', '#A3E635', '#84CC16', '#65A30D', '#4D7C0F', '#A3E635', '#3F6212'];

/** Heights of different waters don't compare: until one is chosen, a blurred sample stands in. */
const ObscureChart = ({ unit, onPress }: { unit: string; onPress: () => void }) => (
  <View className="overflow-hidden rounded-lg">
    <View aria-hidden>
      <InsightBarChart
        data={sample}
        labelOf={(_, bar) => `${bar + 1} ${unit}`}
        colors={sampleColors}
        xInsets={18}
      />
    </View>
    <BlurredBackground
      roundedBorders={false}
      blurAmount={5}
      blurType={useColor('chromeMaterialLight' as const, 'chromeMaterialDark' as const)}
    />
    <View className="absolute inset-0 items-center justify-center">
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        className="rounded-full bg-background-neutral-04 px-4 py-3 active:opacity-70"
      >
        <Text className="font-secondary-700 text-14 text-text-brand-02">Click to see details</Text>
      </Pressable>
    </View>
  </View>
);

export const InsightSectionCatchesByStreamFlow = ({ images, onPress }: CardProps) => {
  // Two selected waters count as none chosen, just like an empty filter.
  const isChosen = useJournalFilters().waterbodies.length === 1;
  const { unit } = useUnits().formatElevation(0);
  const buckets = useMemo(() => extractGaugeBuckets(images, GAGE_HEIGHT, unit), [images, unit]);
  const best = bestOf(buckets);
  // Serves both the card and the button over the sample. With a water chosen it names the height
  // half as the target; without one it names none, and the choice of water comes first.
  const open = () => onPress('stream_flow', isChosen ? 'gage_height' : undefined);
  // Without a best bucket this text would contain "undefined", so it may be used only behind the
  // check on `best` below. That check comes first in either case: with no gage data the card asks
  // for entries, even when no water is selected.
  const insight = isChosen
    ? finding('gage heights are', `${best?.range} ${unit}`)
    : 'Select a waterbody to see your most productive stream flow conditions';
  return (
    <InsightSection id="stream_flow" onPress={open} insight={best ? insight : askFor('stream flow')}>
      {isChosen ? (
        <InsightBarChart
          data={buckets}
          labelOf={({ middle }) => `${middle} ${unit}`}
          colors={buckets.map(({ color }) => color)}
          xInsets={18}
          barWidth={8}
        />
      ) : (
        <ObscureChart unit={unit} onPress={open} />
      )}
    </InsightSection>
  );
};

/** The page until a water is chosen. */
export const StreamFlowInsightView = ({ images, currentInsight, onTabChange }: PageProps) => {
  const { setWaterbodies } = useJournalFilters();
  const colors = getWaterColors();
  // Waters are listed by count, fullest first, and their colours follow that order, starting over
  // when the palette runs out: with four colours, the fifth water gets the first. A water's colour
  // can therefore change as catches are added.
  return (
    <Breakdown
      items={fullestFirst(extractBodyOfWaterData(images))}
      moduleName={currentInsight}
      rowOf={({ name, value }, index) => ({
        label: name,
        color: colors[index % colors.length],
        value: formatBreakdownValue(value),
        onPress: () => {
          // Passes a list of exactly one name, which is the condition the card tests for. The name
          // is put in title case for the filter, while the row shows it as extracted.
          setWaterbodies([toTitleCase(name)]);
          // Goes with the filter in the same press: the height page compares stations of one water
          // and has no chooser of its own.
          onTabChange('gage_height');
        },
      })}
    >
      <Caption text="Choose a Body of Water" divided={false} />
    </Breakdown>
  );
};
