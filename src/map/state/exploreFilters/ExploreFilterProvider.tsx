import { forgetOnSignOut } from '@libs/data-access/storage/forget';
import { type ReactNode, useEffect, useState } from 'react';

import { createExploreFilterStore, FilterContext } from './useExploreFilters';

/** Mounted once, at the root: the map, the filter screens and the list of waters share the filters. */
export const ExploreFilterProvider = ({ children }: { children: ReactNode }) => {
  const [store] = useState(createExploreFilterStore);
  useEffect(() => forgetOnSignOut(() => store.setState(store.getInitialState())), [store]);
  return <FilterContext value={store}>{children}</FilterContext>;
};
