import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { ALL_HONEY_HOLES } from '@libs/data-access/operations/waypoints';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useUser } from '@/account/model/UserContext';

/** The user's waypoints, hazards included: those that the phone knows at once, and then the server's. */
export const useWaypoints = (fetchPolicy: WatchQueryFetchPolicy = 'cache-and-network') => {
  const { isLoggedIn } = useUser();
  const { data, loading, error, refetch } = useQuery(ALL_HONEY_HOLES, { skip: !isLoggedIn, fetchPolicy });
  return { waypoints: data?.zozedUzors, loading, error, refetch };
};

/** For a list: it asks again each time that its screen comes back into view. */
export const useFreshWaypoints = () => {
  const query = useWaypoints();
  const reload = () => void query.refetch().catch(console.warn);
  const isFocused = useIsFocused();
  const wasAway = useRef(false);
  const onReturn = useEffectEvent(reload);
  useEffect(() => {
    if (isFocused && wasAway.current) onReturn();
    wasAway.current = !isFocused;
  }, [isFocused]);
  return { ...query, reload };
};
