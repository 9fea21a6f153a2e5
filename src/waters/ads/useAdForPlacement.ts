import { useQuery } from '@apollo/client/react';
import { ADS_BY_PLACEMENT } from '@libs/data-access/operations/ads';
import { useMemo } from 'react';

import { selectWeightedAd } from '@/waters/model/selectWeightedAd';

/** One of the ads for a slot. It stays until the server has others. */
export const useAdForPlacement = (placement: string) => {
  const { data, loading, error, refetch } = useQuery(ADS_BY_PLACEMENT, {
    variables: { placement },
    fetchPolicy: 'cache-and-network',
  });
  const ad = useMemo(() => selectWeightedAd(data?.adsByPlacement ?? []), [data]);
  return { ad, loading, error, refetch };
};
