import { platformName } from '@libs/platform/device/platformName';
import { format } from 'date-fns/format';
import { isSameMonth } from 'date-fns/isSameMonth';
import { startOfDay } from 'date-fns/startOfDay';

import { type Catch, momentOf } from './catches';

export interface CatchGroup {
  title: string;
  photos: Catch[];
  /** Of a day's group: its local midnight. */
  epochTime?: number;
}

export const newestFirst = (catches: readonly Catch[]) =>
  catches.toSorted((a, b) => (Number(b.createdOn) || 0) - (Number(a.createdOn) || 0));

/** In the order of each key's first catch. Catches without a key are left out. */
export const groupBy = <Key>(catches: readonly Catch[], keyOf: (fish: Catch) => Key | null | undefined) => {
  const groups = new Map<Key, Catch[]>();
  for (const fish of catches) {
    const key = keyOf(fish);
    if (key === null || key === undefined) continue;
    const group = groups.get(key);
    if (group) group.push(fish);
    else groups.set(key, [fish]);
  }
  return groups;
};

const byTitle = (catches: readonly Catch[], titleOf: (fish: Catch) => string): CatchGroup[] =>
  [...groupBy(catches, titleOf)].map(([title, photos]) => ({ title, photos }));

const dayOf = (fish: Catch) => {
  const moment = momentOf(fish);
  return moment ? startOfDay(moment).getTime() : -Infinity;
};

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

export const withoutGroups = (images: readonly (Catch | CatchGroup)[]): readonly Catch[] =>
  images.flatMap((each) => ('photos' in each ? each.photos : each));

/** A trip is a day at one water. */
export const countThisMonth = (catches: readonly Catch[], now = new Date()) => {
  const recent = catches.filter((fish) => isSameMonth(momentOf(fish) ?? Number.NaN, now));
  const trips = new Set(recent.map((fish) => `${dayOf(fish)}-${fish.bodyOfWaterId ?? ''}`));
  return { tripsCount: trips.size, catchesCount: recent.length };
};

/** Eleven cards and their pages read the same list: each result is worked out once for it. */
export const oncePerList = <Result, Rest extends unknown[] = []>(
  workOut: (catches: readonly Catch[], ...rest: Rest) => Result,
) => {
  const known = new WeakMap<readonly Catch[], { rest: Rest; result: Result }>();
  return (catches: readonly Catch[], ...rest: Rest) => {
    const last = known.get(catches);
    if (last?.rest.length === rest.length && last.rest.every((each, index) => each === rest[index]))
      return last.result;
    const result = workOut(catches, ...rest);
    known.set(catches, { rest, result });
    return result;
  };
};
