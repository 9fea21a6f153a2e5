import { skipToken, useQuery } from '@apollo/client/react';
import { SEARCH_USERS } from '@libs/data-access/operations/follows';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { useEffect, useState } from 'react';

import { TYPING_PAUSE_MS } from '@/community/shared/useSearchTerm';

const SHORTEST = 2;

/** The people whose names match a text, once the user pauses. `isActive` is false while the text is too short. */
export const usePeopleSearch = (text: string, limit: number) => {
  const [query, setQuery] = useState('');
  const isLongEnough = text.length >= SHORTEST;
  if (!isLongEnough && query) setQuery('');
  useEffect(() => {
    if (!isLongEnough) return undefined;
    const timer = setTimeout(() => setQuery(text), TYPING_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [text, isLongEnough]);

  const { data, loading, error, refetch } = useQuery(
    SEARCH_USERS,
    query ? { variables: { query, limit }, fetchPolicy: 'network-only' } : skipToken,
  );
  const isSearching = useIsOnline() && loading;
  const isActive = query !== '';
  const people = (isActive && !error && data?.searchUsers) || [];
  return {
    people,
    isActive,
    isSearching,
    hasNobody: isActive && people.length === 0,
    /** For what stands there then. */
    query: { loading, error, refetch },
  };
};
