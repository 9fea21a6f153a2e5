import { useQuery } from '@apollo/client/react';
import { GET_POIS_BY_BODY_OF_WATER } from '@libs/data-access/operations/places';
import { useMemo } from 'react';

import type { WaterPlace } from '@/waters/model/Water';

const none: WaterPlace[] = [];

/** The places along a water, without their details. */
export const useWaterPlaces = (waterUuid: string | undefined) => {
  const { data, error, refetch } = useQuery(GET_POIS_BY_BODY_OF_WATER, {
    variables: { bodyOfWaterUuid: waterUuid ?? '' },
    skip: !waterUuid,
  });
  const places = data?.poisByBodyOfWater ?? none;
  const isKnown = !!data || !waterUuid;
  return useMemo(() => ({ places, isKnown, error, refetch }), [places, isKnown, error, refetch]);
};

export type WaterPlaces = ReturnType<typeof useWaterPlaces>;
