import { RECENT_SPECIES_SELECTIONS } from '@libs/data-access/storage/keys';
import { readStoredList, Storage } from '@libs/data-access/storage/storage';

const MOST = 5;

/** The latest first. What can't be read counts as none. */
export const readRecentSpecies = (): string[] =>
  readStoredList(RECENT_SPECIES_SELECTIONS).filter((name) => typeof name === 'string');

/** Puts them in front one after another, and returns the new list. */
export const keepRecentSpecies = (names: string[]) => {
  const recent = readRecentSpecies();
  for (const name of names) recent.unshift(name);
  const kept = [...new Set(recent)].slice(0, MOST);
  Storage.setItem(RECENT_SPECIES_SELECTIONS, JSON.stringify(kept));
  return kept;
};
