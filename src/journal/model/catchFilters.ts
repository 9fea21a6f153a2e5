/*
 * Narrows catches by species, water and age, and builds the lists of names to choose from. A catch
 * must pass all three tests, but within one list any chosen name will do. Only the catch's own
 * names are put into Title Case, so the chosen ones must arrive in that form.
 */
import { differenceInDays } from 'date-fns/differenceInDays';

import { momentOf } from './catchDates';
import { type Catch, getPreferredSpecies, toTitleCase } from './catches';

export interface CatchFilters {
  /** Both in Title Case. */
  species: string[];
  waterbodies: string[];
  timeRange: string;
}

const daysBack: Record<string, number | undefined> = { '1year': 365, '90days': 90, '30days': 30, '7days': 7 };

export const isTimeLimited = (timeRange: string) => timeRange !== 'all' && timeRange !== '';

export const isNarrowed = ({ species, waterbodies, timeRange }: CatchFilters) =>
  species.length > 0 || waterbodies.length > 0 || isTimeLimited(timeRange);

/**
 * With nothing chosen everything passes. Once a name is chosen, a catch without one is left out.
 */
const isAmong = (chosen: string[], name?: string | null) =>
  chosen.length === 0 || (!!name && chosen.includes(toTitleCase(name)));

export const filterCatches = (catches: readonly Catch[], filters: CatchFilters, now = new Date()) => {
  // Hands back the very same array, so results that `oncePerList` keeps for it stay valid.
  if (!isNarrowed(filters)) return catches;
  // An unlisted range gives undefined, which means no limit.
  const limit = daysBack[filters.timeRange];
  const isRecent = (fish: Catch) => {
    if (limit === undefined) return true;
    const moment = momentOf(fish);
    // Counts full days, so 7 days and 23 hours still passes a limit of 7. Undated catches fail.
    return !!moment && differenceInDays(now, moment) <= limit;
  };
  return catches.filter(
    (fish) =>
      isAmong(filters.species, getPreferredSpecies(fish)) &&
      isAmong(filters.waterbodies, fish.river) &&
      isRecent(fish),
  );
};

/** The names to choose from: the chosen ones first, each half by the alphabet. */
export const choicesOf = (names: (string | null | undefined)[], chosen: string[]) => {
  // Title Case comes before the Set, so "clark fork" and "Clark Fork" merge into one.
  const sorted = [...new Set(names.filter(Boolean).map(toTitleCase))].toSorted((a, b) => a.localeCompare(b));
  return [
    ...sorted.filter((name) => chosen.includes(name)).map((name) => ({ [name]: true })),
    ...sorted.filter((name) => !chosen.includes(name)).map((name) => ({ [name]: false })),
  ];
};
