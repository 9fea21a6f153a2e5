import { type Catch, getPreferredSpecies, toTitleCase } from '@/journal/model/catches';
import { groupBy, oncePerList } from '@/journal/model/catchLists';

import { fullestFirst } from './buckets';

/** The most frequent first; of equals, the one that was met first. */
const byName = (catches: readonly Catch[], nameOf: (fish: Catch) => string | null | undefined) =>
  fullestFirst(
    [...groupBy(catches, (fish) => nameOf(fish) || undefined)].map(([label, group]) => ({
      label,
      value: group.length,
    })),
  );

export const extractSpeciesData = oncePerList((catches) =>
  byName(catches, (fish) => getPreferredSpecies(fish)?.toLowerCase()).map(({ label, value }) => ({
    label: toTitleCase(label),
    value,
  })),
);

/** As the angler wrote them: case and blanks matter. */
export const extractFlyTypeData = oncePerList((catches) => byName(catches, ({ gearType }) => gearType));

/** Also those that only the measuring took for this species. */
export const filterCatchesForSpecies = (catches: readonly Catch[], label: string) =>
  catches.filter(({ species, estimatedSpecies }) =>
    [species, estimatedSpecies].some((name) => name?.toLowerCase() === label.toLowerCase()),
  );
