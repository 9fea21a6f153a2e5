import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { searchIndex } from '@libs/platform/services/hostedSearch';
import { useEffect, useState } from 'react';

import type { LatLng } from '@/search/model/coordinateInput';
import type { IndexHit } from '@/search/model/records';

const WATERS_AND_PLACES = 'prod_all_geospatial';

/** Under the hosted service's own names. */
export type SearchParameters = Parameters<typeof searchIndex>[1];

export type SearchStatus = 'loading' | 'answered' | 'failed' | 'offline';

/** Ranks by the distance from a position, or without one from where the service thinks the phone is. */
export const searchAround = (position?: LatLng | null): SearchParameters => ({
  ...(position
    ? { aroundLatLng: `${position.latitude},${position.longitude}` }
    : { aroundLatLngViaIP: true }),
  aroundRadius: 'all',
  // Only with this does a hit tell how far away it is.
  getRankingInfo: true,
});

const none: never[] = [];

/**
 * The hits of the hosted index for a view's text and parameters, which come and go with the view: no search leaves
 * anything behind for the next. Until an answer is there the earlier hits stay; a late one for an older text is dropped.
 */
export const useIndexSearch = <Hit extends object = IndexHit>(
  parameters: SearchParameters,
  indexName = WATERS_AND_PLACES,
) => {
  const isOnline = useIsOnline();
  const [attempt, setAttempt] = useState(0);
  const asked = JSON.stringify(parameters);
  const question = `${indexName} ${attempt} ${asked}`;
  const [answer, setAnswer] = useState<{ question: string; hits?: Hit[] }>();

  useEffect(() => {
    if (!isOnline) return undefined;
    let isLatest = true;
    searchIndex<Hit>(indexName, JSON.parse(asked)).then(
      (hits) => isLatest && setAnswer({ question, hits }),
      (error) => {
        console.warn('The search had no answer:', error);
        if (isLatest) setAnswer({ question });
      },
    );
    return () => {
      isLatest = false;
    };
  }, [indexName, asked, question, isOnline]);

  let status: SearchStatus = isOnline ? 'loading' : 'offline';
  if (answer?.question === question && answer.hits) status = 'answered';
  else if (answer?.question === question && isOnline) status = 'failed';

  return {
    hits: (status === 'offline' ? undefined : answer?.hits) ?? (none as Hit[]),
    status,
    retry: () => setAttempt((count) => count + 1),
  };
};
