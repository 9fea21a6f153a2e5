import { RECENT_SEARCH_RESULTS, RECENT_SEARCH_TERMS } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { useState } from 'react';

import type { RecentSearchResult } from '@/search/model/records';

interface RecentList<Entry> {
  key: string;
  most: number;
  /** For the log, when what is stored can't be read. */
  complaint: string;
  isEntry: (stored: unknown) => boolean;
  isSame: (one: Entry, other: Entry) => boolean;
}

const terms: RecentList<string> = {
  key: RECENT_SEARCH_TERMS,
  most: 5,
  complaint: 'Error loading recent search terms:',
  isEntry: (stored) => typeof stored === 'string',
  isSame: (one, other) => one.toLowerCase() === other.toLowerCase(),
};

const results: RecentList<RecentSearchResult> = {
  key: RECENT_SEARCH_RESULTS,
  most: 3,
  complaint: 'Error loading recent results:',
  isEntry: (stored) => typeof stored === 'object' && stored !== null,
  isSame: (one, other) => one.id === other.id && one.type === other.type,
};

const read = <Entry>({ key, complaint, isEntry }: RecentList<Entry>): Entry[] => {
  try {
    const stored: unknown = JSON.parse(Storage.getItem(key) || '[]');
    return Array.isArray(stored) ? stored.filter(isEntry) : [];
  } catch (error) {
    console.error(complaint, error);
    return [];
  }
};

const useRecentList = <Entry>(list: RecentList<Entry>) => {
  const [entries, setEntries] = useState(() => read(list));
  const add = (entry: Entry) => {
    const newest = [entry, ...read(list).filter((other) => !list.isSame(entry, other))].slice(0, list.most);
    Storage.setItem(list.key, JSON.stringify(newest));
    setEntries(newest);
  };
  const clear = () => {
    Storage.removeItem(list.key);
    setEntries([]);
  };
  return [entries, add, clear] as const;
};

/** What the user has last searched for and chosen, the newest first. */
export const useRecentSearchTerms = () => {
  const [recentSearches, addTerm, clearRecentSearches] = useRecentList(terms);
  const [recentResults, addResult, clearRecentResults] = useRecentList(results);
  return {
    recentSearches,
    addRecentSearch: (term?: string | null) => {
      if (term?.trim()) addTerm(term.trim());
    },
    clearRecentSearches,
    recentResults,
    addRecentResult: (result?: RecentSearchResult) => {
      if (result?.id) addResult(result);
    },
    clearRecentResults,
    clearAll: () => {
      clearRecentSearches();
      clearRecentResults();
    },
  };
};
