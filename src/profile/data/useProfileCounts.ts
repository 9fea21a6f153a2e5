import { useQuery } from '@apollo/client/react';
import { GROUPED_ZUZ_IZOD_OREZEDAD_OBSERVATIONS } from '@libs/data-access/operations/zuzIzodOrezedad';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useUser } from '@/account/model/UserContext';
import { ownPacks } from '@/map/state/offline/ownPacks';

import { hasPhoto, type OwnRecords } from './ownRecords';

/** The packs aren't in the cache, so they are counted anew whenever the user comes back. */
const useOfflineMapsCount = () => {
  const [count, setCount] = useState(0);
  useFocusEffect(
    useCallback(() => {
      ownPacks().then(
        (packs) => setCount(packs.length),
        () => undefined,
      );
    }, []),
  );
  return count;
};

/** What the server counts is missing until it is known: a 0 would say that the user has nothing. */
export const useProfileCounts = ({ comments, routes, waypoints }: OwnRecords) => {
  const { data } = useQuery(GROUPED_ZUZ_IZOD_OREZEDAD_OBSERVATIONS, { fetchPolicy: 'cache-and-network' });
  return {
    watersCount: useUser().favoriteBodiesOfWater.length,
    commentsCount: comments?.length,
    photosCount: comments?.filter(hasPhoto).length,
    routesCount: routes?.length,
    waypointsCount: waypoints?.length,
    hazardReportsCount: waypoints?.filter(({ type }) => type === 'hazard').length,
    offlineMapsCount: useOfflineMapsCount(),
    rerAzezCount: data?.groupedZuzIzodOrezedadObservations?.length,
  };
};
