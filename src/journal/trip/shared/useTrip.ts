import { useFragment, useQuery } from '@apollo/client/react';
import { JOURNAL_ENTRY_FRAGMENT, JOURNAL_ENTRY_QUERY } from '@libs/data-access/operations/trips';

import type { Trip } from '@/journal/trip/types';

/** The trip comes from the cache itself: the list has brought it there, and of a new one the server knows nothing. */
export const useTrip = (uuid: string) => {
  const { loading, error, refetch } = useQuery(JOURNAL_ENTRY_QUERY, {
    variables: { uuid },
    fetchPolicy: 'cache-and-network',
  });
  const { data, complete } = useFragment({
    fragment: JOURNAL_ENTRY_FRAGMENT,
    from: { __typename: 'JournalEntry', uuid },
  });
  return {
    entry: complete ? (data as Trip) : undefined,
    loading,
    error,
    refetch,
  };
};
