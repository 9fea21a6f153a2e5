import { ampli } from '@libs/data-access/ampli';
import { useEffect, useRef } from 'react';

/** Tells analytics of each text that finds nothing, but never of the same one twice in a row. */
export const useNoResultsReport = (query: string, foundNothing: boolean) => {
  const reported = useRef<string>(undefined);
  useEffect(() => {
    if (!foundNothing || reported.current === query) return;
    reported.current = query;
    ampli.searchNoResults({ query });
  }, [query, foundNothing]);
};
