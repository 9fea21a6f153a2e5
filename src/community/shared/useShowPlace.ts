import { useApolloClient } from '@apollo/client/react';
import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { FETCH_POI } from '@libs/data-access/operations/places';
import { FETCH_WATER } from '@libs/data-access/operations/waters';
import { isOnline } from '@libs/platform/network/connectivity';
import { useRef, useState } from 'react';

import { showPlaceOnMap } from './showOnMap';

/** Of these the first that is given counts. */
interface Place {
  poiId?: number | string | null;
  waterUuid?: string | null;
  waterId?: number | string | null;
}

/** Looks a water or a place up, and opens it on the map. One that isn't found leaves the user where they are. */
export const useShowPlace = (owner: string) => {
  const client = useApolloClient();
  const [isBusy, setBusy] = useState(false);
  const isRunning = useRef(false);

  const open = async ({ poiId, waterUuid, waterId }: Place) => {
    // A request would wait for the signal, and pull the user to the map long after the tap.
    const fetchPolicy = isOnline() ? 'network-only' : 'cache-only';
    if (poiId) {
      const { data } = await client.query({
        query: FETCH_POI,
        variables: { id: String(poiId) },
        fetchPolicy,
      });
      if (data?.point) showPlaceOnMap(data.point);
    } else if (waterUuid || waterId) {
      const variables = waterUuid ? { uuid: waterUuid } : { id: String(waterId) };
      const { data } = await client.query({ query: FETCH_WATER, variables, fetchPolicy });
      if (data?.bodyOfWater) navigateToDashboardMap({ selectedWater: data.bodyOfWater });
    }
  };

  const showPlace = async (place: Place) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    await open(place).catch((error) => console.error(`[${owner}] Error navigating to location:`, error));
    isRunning.current = false;
    setBusy(false);
  };
  return { showPlace, isBusy };
};
