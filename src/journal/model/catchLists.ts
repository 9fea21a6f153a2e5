import { isSameMonth } from 'date-fns/isSameMonth';
import { startOfDay } from 'date-fns/startOfDay';

import { momentOf } from './catchDates';
import type { Catch } from './catches';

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

/** The local midnight before it. Catches without a date come before all others. */
export const dayOf = (fish: Catch) => {
  const moment = momentOf(fish);
  return moment ? startOfDay(moment).getTime() : -Infinity;
};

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
