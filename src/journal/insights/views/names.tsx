/*
 * Shows catches by species and by fly type, two insights that share one card and one page. The
 * `kinds` table supplies the extractor, colours and wording for each, and the exported wrappers
 * only choose the id. Both card and page treat the first extracted name as the leader. Pressing a
 * row sends its label to one of two drill-downs, and these differ in how they match catches.
 */
import { useShownCatches } from '@/journal/catch/state/JournalGalleryProvider';
import { useCatchNavigation, useCatchParams } from '@/journal/catch/state/routes';
import {
  extractFlyTypeData,
  extractSpeciesData,
  filterCatchesForSpecies,
} from '@/journal/insights/buckets/names';
import { InsightsPieChart, InsightsStackedBarChart } from '@/journal/insights/charts/shareCharts';
import { Breakdown, formatBreakdownValue } from '@/journal/insights/contract/Breakdown';
import { DrillDown } from '@/journal/insights/contract/DrillDown';
import { InsightSection, Strong } from '@/journal/insights/contract/InsightSection';
import type { CardProps, PageProps } from '@/journal/insights/contract/insightTypes';
import { Answer, Caption } from '@/journal/insights/contract/pageParts';
import { getFlyTypeChartColors, SPECIES_COLORS } from '@/journal/model/conditionsPalette';

/**
 * The keys double as the card's id and the page's module name. The fly colours are fetched once,
 * when the module loads, and not on each render.
 */
const kinds = {
  species: {
    extract: extractSpeciesData,
    colors: SPECIES_COLORS,
    caption: 'Most caught',
    prompt: 'Add more journal entries with species data to see your most caught species',
  },
  fly_type: {
    extract: extractFlyTypeData,
    colors: getFlyTypeChartColors(),
    caption: 'Most productive fly',
    prompt: 'Add more journal entries with fly pattern data to see your most productive flies',
  },
};

interface Kind {
  id: keyof typeof kinds;
}

const NamesCard = ({ id, images, onPress }: Kind & CardProps) => {
  const { extract, colors, prompt } = kinds[id];
  const names = extract(images);
  // No sorting happens here, so the extractor has to return the fullest name first. An empty list
  // leaves `best` undefined, and the card shows the prompt instead.
  const [best] = names;
  // The share is of all the catches passed in, including those without a name: 3 of 8 gives 37.5,
  // shown as 38%. The division can't meet a zero, as a best name exists only when there are
  // catches.
  const lead = best && (
    <>
      <Strong>{best.label}</Strong>
      {' lead your stats ('}
      <Strong>{`${Math.round((100 * best.value) / images.length)}%`}</Strong>
      {' of fish caught)'}
    </>
  );
  return (
    <InsightSection id={id} onPress={onPress} insight={lead ?? prompt}>
      <InsightsStackedBarChart data={names} colors={colors} />
    </InsightSection>
  );
};

const NamesPage = ({ id, images }: Kind & PageProps) => {
  const navigation = useCatchNavigation();
  const { extract, colors, caption } = kinds[id];
  const names = extract(images);
  // Colours repeat when names outnumber them: with five colours, the row at index 5 gets the first
  // again. List and pie receive the same names in the same order.
  return (
    <Breakdown
      items={names}
      moduleName={id}
      rowOf={({ label, value }, index) => ({
        label,
        color: colors[index % colors.length],
        value: formatBreakdownValue(value),
        // The two routes name their param differently, hence a branch instead of a lookup in
        // `kinds`.
        onPress: () =>
          id === 'species'
            ? navigation.navigate('InsightCatchesBySpeciesDetail', { species: label })
            : navigation.navigate('InsightCatchesByFlyTypeDetail', { flyType: label }),
      })}
    >
      <Answer caption={caption} best={names[0]?.label} />
      <InsightsPieChart data={names} colors={colors} />
      <Caption />
    </Breakdown>
  );
};

export const InsightSectionCatchesBySpecies = (props: CardProps) => <NamesCard id="species" {...props} />;
export const InsightSectionCatchesByFlyType = (props: CardProps) => <NamesCard id="fly_type" {...props} />;
export const SpeciesInsightView = (props: PageProps) => <NamesPage id="species" {...props} />;
export const FlyTypeInsightView = (props: PageProps) => <NamesPage id="fly_type" {...props} />;

/**
 * Matching is left to `filterCatchesForSpecies`, from the same module as the extractor that made
 * the label, so the two should change together.
 */
export const SpeciesInsightBreakdownView = () => {
  const { species } = useCatchParams<'InsightCatchesBySpeciesDetail'>();
  return (
    <DrillDown
      title={`Species: ${species}`}
      catches={filterCatchesForSpecies(useShownCatches(), species)}
      emptyText={`No catches found for species ${species}`}
      moduleName="species"
    />
  );
};

/**
 * A catch belongs here only if its `gearType` equals the label exactly, capitals included, so the
 * extractor's labels must stay the raw values.
 */
export const FlyTypeInsightBreakdownView = () => {
  const { flyType } = useCatchParams<'InsightCatchesByFlyTypeDetail'>();
  return (
    <DrillDown
      title={`Fly Type: ${flyType}`}
      catches={useShownCatches().filter(({ gearType }) => gearType === flyType)}
      emptyText={`No catches found for fly type ${flyType}`}
      moduleName="fly_type"
    />
  );
};
