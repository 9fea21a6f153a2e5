import { useQuery } from '@apollo/client/react';
import type { BodyOfWater } from '@libs/common/records/BodyOfWater';
import { FETCH_WATER } from '@libs/data-access/operations/waters';
import { useMemo } from 'react';

import { toWater } from '@/waters/model/Water';
import { parseWaterbodyId } from '@/waters/model/waterFacts';

/** All about a water. Until the server has answered, or if it doesn't, what the map knows of it. */
export const useWaterbody = (record: BodyOfWater) => {
  const id = parseWaterbodyId(record.id) || undefined;
  const { data, loading, error, refetch } = useQuery(FETCH_WATER, {
    variables: { id: id === undefined ? undefined : String(id), uuid: record.uuid },
  });
  const known = useMemo(() => toWater(record), [record]);
  const details = data?.bodyOfWater ?? undefined;
  return { water: details ?? known, hasDetails: !!details, loading, error, refetch };
};
