import { useQuery } from '@apollo/client/react';
import { GET_POIS_BY_BODY_OF_WATER } from '@libs/data-access/operations/places';
import { useMemo } from 'react';

import type { WaterPlace } from '@/waters/model/Water';

const none: WaterPlace[] = [];

/** The places along a water, without their details. */
export const useWaterPlaces = (waterUuid: string | undefined) => {
  const { data, loading } = useQuery(GET_POIS_BY_BODY_OF_WATER, {
    variables: { bodyOfWaterUuid: waterUuid ?? '' },
    skip: !waterUuid,
  });
  const places = data?.poisByBodyOfWater ?? none;
  return useMemo(() => ({ places, loading }), [places, loading]);
};

export type WaterPlaces = ReturnType<typeof useWaterPlaces>;
