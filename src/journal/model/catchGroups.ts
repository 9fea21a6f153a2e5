/*
 * Applies the stored sort and filter settings to the catches. The result is a list of groups for a
 * known sort and a flat list otherwise, and `withoutGroups` turns either back into plain catches
 * in the order shown.
 */
import { platformName } from '@libs/platform/device/platformName';
import { format } from 'date-fns/format';

import type { Catch } from './catches';
import { dayOf, groupBy } from './catchLists';

interface CatchGroup {
  title: string;
  photos: Catch[];
  /** Of a day's group: its local midnight. */
  epochTime?: number;
}

const byTitle = (catches: readonly Catch[], titleOf: (fish: Catch) => string): CatchGroup[] =>
  [...groupBy(catches, titleOf)].map(([title, photos]) => ({ title, photos }));

/**
 * Undated catches share the key -Infinity, which the descending sort puts last. It has to be
 * caught before `format`, which throws on an invalid date.
 */
const byDay = (catches: readonly Catch[]): CatchGroup[] =>
  [...groupBy(catches, dayOf)]
    .toSorted(([a], [b]) => b - a)
    .map(([epochTime, photos]) =>
      epochTime === -Infinity
        ? { title: 'Undated', photos }
        : {
            title: format(epochTime, platformName === 'android' ? 'MM/dd/yyyy' : 'MMM dd, yyyy'),
            epochTime,
            photos,
          },
    );

export const filterImages = (catches: readonly Catch[], sortBy: string, filterFields: string[]) => {
  const kept = filterFields.includes('favorites') ? catches.filter((fish) => fish.isFavorite) : catches;
  if (sortBy === 'date') return byDay(kept);
  if (sortBy === 'waterbody') return byTitle(kept, (fish) => fish.river ?? 'No waterbody associations');
  if (sortBy === 'species') return byTitle(kept, (fish) => fish.species || 'No species associations');
  return kept;
};

/**
 * Tells a group from a catch by its `photos` key alone, so a catch must never have a field of that
 * name.
 */
export const withoutGroups = (images: readonly (Catch | CatchGroup)[]): readonly Catch[] =>
  images.flatMap((each) => ('photos' in each ? each.photos : each));
