import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { isOnline } from '@libs/platform/network/connectivity';
import { useCallback, useEffect, useRef } from 'react';

import type { MapStore } from '@/map/state/createMapStore';
import { useMapStore } from '@/map/state/MapContext';
import type { MapRouteParams } from '@/map/state/mapRouteParams';
import { showPending } from '@/map/state/showPending';
import type { WaterPlace } from '@/waters/model/Water';

import { lookUps } from './lookUps';

export interface OnMap {
  kind: keyof typeof lookUps;
  /** The server's id, or the uuid. */
  id: string;
  /** What a list says of it. Then the phone's own copy is enough, where it has one. */
  known?: Partial<WaterPlace>;
}

/** What came of it. Of an `unplaced` record nobody knows where it is. */
export type Outcome =
  | { is: 'open' | 'left' | 'missing' | 'offline' }
  | { is: 'unplaced'; name?: string | null; geometry?: unknown }
  | { is: 'failed'; error: unknown };

/** For links and notifications, which go near its centre. */
export const WATER_ZOOM = 12;

interface Surroundings {
  client: ApolloClient;
  map: MapStore;
  /** For who is on a map already; otherwise the main one comes up. */
  show?: (params: MapRouteParams) => void;
  isGone?: () => boolean;
}

/**
 * Finds what a link, a notification or a list names, and opens it on the map if the user still waits for it. Without
 * a signal the phone's own copy is all there is: a request would wait, and pull the user away whenever it is answered.
 */
export const openOnMap = ({ kind, id, known }: OnMap, surroundings: Surroundings): Promise<Outcome> => {
  const { client, map, show = navigateToDashboardMap, isGone } = surroundings;
  const { loading, find } = lookUps[kind];
  const fetchPolicy = !isOnline() ? 'cache-only' : known ? 'cache-first' : 'network-only';
  const { activeDrawer: list } = map.getState();

  return showPending(map, { reason: `open-${kind}`, toastMessage: loading }, async (isWanted) => {
    const answer = await find(id, { client, fetchPolicy, known }).then(
      (found) => ({ found }),
      (error: unknown) => ({ error }),
    );
    // Whoever has closed a list no longer waits for what they chose there.
    if (!isWanted() || isGone?.() || (known && map.getState().activeDrawer !== list)) return { is: 'left' };
    if ('error' in answer) return { is: 'failed', error: answer.error };
    const { found } = answer;
    if (!found?.params && fetchPolicy === 'cache-only') return { is: 'offline' };
    if (!found) return { is: 'missing' };
    if (!found.params) return { ...found, is: 'unplaced' };
    show(found.params);
    return { is: 'open' };
  });
};

/** The same from a screen or a drawer. With that the waiting ends, too. */
export const useOpenOnMap = () => {
  const client = useApolloClient();
  const map = useMapStore();
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => void (isGone.current = true);
  }, []);
  return useCallback(
    (target: OnMap, show?: Surroundings['show']) =>
      openOnMap(target, { client, map, show, isGone: () => isGone.current }),
    [client, map],
  );
};
