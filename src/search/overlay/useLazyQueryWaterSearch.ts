import { useApolloClient } from '@apollo/client/react';
import type { BodiesOfWaterSearchQuery } from '@libs/data-access/generated/graphql';
import { FETCH_WATERS_BY_SEARCH } from '@libs/data-access/operations/waterLists';
import { useCallback, useRef, useState } from 'react';

import { handleError } from '@/account/model/handleError';
import type { LatLng } from '@/search/model/coordinateInput';

type Waters = BodiesOfWaterSearchQuery['bodiesOfWaterSearch'];

/** The backend's own search for waters. Only the latest request counts; when it fails, the earlier waters stay. */
export const useLazyQueryWaterSearch = () => {
  const client = useApolloClient();
  const latest = useRef(0);
  const [state, setState] = useState({ data: null as Waters | null, loading: false, called: false });

  const loadData = useCallback(
    async (searchQuery: string, userLocation?: LatLng) => {
      latest.current += 1;
      const request = latest.current;
      setState(({ data }) => ({ data, loading: true, called: true }));
      const answer = await client
        // Else the phone would keep an answer for every key that was ever typed.
        .query({
          query: FETCH_WATERS_BY_SEARCH,
          variables: { searchQuery, userLocation },
          fetchPolicy: 'no-cache',
        })
        .catch((error: Error) => void handleError(error));
      if (request !== latest.current) return;
      setState(({ data }) => ({
        data: answer?.data?.bodiesOfWaterSearch ?? data,
        loading: false,
        called: true,
      }));
    },
    [client],
  );

  return [loadData, state] as const;
};
