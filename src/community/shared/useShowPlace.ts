import { useAction } from '@libs/common/app/useAction';

import { useOpenOnMap } from '@/map/state/openOnMap/openOnMap';

/** Of these the first that is given counts. */
interface Place {
  poiId?: number | string | null;
  waterUuid?: string | null;
  waterId?: number | string | null;
}

/** Looks a water or a place up, and opens it on the map. One that isn't found leaves the user where they are. */
export const useShowPlace = (owner: string) => {
  const openOnMap = useOpenOnMap();
  const [showPlace, isBusy] = useAction(async ({ poiId, waterUuid, waterId }: Place) => {
    const id = poiId || waterUuid || waterId;
    if (!id) return;
    const outcome = await openOnMap({ kind: poiId ? 'place' : 'water', id: String(id) });
    if (outcome.is === 'failed') console.error(`[${owner}] Error navigating to location:`, outcome.error);
  });
  return { showPlace, isBusy };
};
