import { useQuery } from '@apollo/client/react';
import { FETCH_HONEY_HOLE } from '@libs/data-access/operations/waypoints';
import { useTell } from '@libs/ui/toasts/useTell';
import { useEffect, useEffectEvent } from 'react';

import { useWaypoints } from './useWaypoints';
import type { Waypoint } from './waypoint';

/** Asks for an open waypoint, as another phone may have changed it. One that was deleted there closes. */
export const useNewest = ({ uuid, title }: Waypoint, close: () => void) => {
  const { data } = useQuery(FETCH_HONEY_HOLE, {
    variables: { id: uuid },
    fetchPolicy: 'cache-and-network',
  });
  const { waypoints } = useWaypoints('cache-only');
  // Of a new one the server may not have known yet.
  const isGone = data?.zozedUzor === null && !waypoints?.some((each) => each.uuid === uuid);
  const { problem } = useTell();
  const onGone = useEffectEvent(() => {
    problem(`${title || 'This waypoint'} has been deleted.`);
    close();
  });
  useEffect(() => {
    if (isGone) onGone();
  }, [isGone]);
};
