import { useLayoutEffect } from 'react';

import { storeContext } from '@/map/state/storeContext';

import type { WaterSearchState } from './createWaterSearchStore';

const context = storeContext<WaterSearchState>('useWaterSearch must be used within a WaterSearchProvider');

export const WaterSearchContext = context.Context;

/** What the user is searching for. Select no more than is shown: the text changes with every key. */
export const useWaterSearch = context.useSelected;

export const useWaterSearchStore = context.useStoreApi;

/** The shared text for a view with a search field: it begins empty, and leaves with the view. */
export const useFreshSearchQuery = () => {
  const { searchQuery, setSearchQuery } = useWaterSearch((search) => ({
    searchQuery: search.searchQuery,
    setSearchQuery: search.setSearchQuery,
  }));
  useLayoutEffect(() => {
    setSearchQuery('');
    return () => setSearchQuery('');
  }, [setSearchQuery]);
  return [searchQuery, setSearchQuery] as const;
};
