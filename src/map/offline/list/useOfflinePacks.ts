import type { OfflinePack } from '@libs/map-view';
import { captureException } from '@libs/platform/services/crashReports';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useMapStore } from '@/map/state/MapContext';
import { ownPacks } from '@/map/state/offline/ownPacks';
import { type SavedPack, toSavedPack } from '@/map/state/offline/savedPack';

export type ListedPack = SavedPack & { isIncomplete: boolean };

const read = async (pack: OfflinePack): Promise<ListedPack> => {
  const status = await pack.status().catch(() => undefined);
  return {
    ...toSavedPack(pack),
    isIncomplete: !!status && status.state !== 'complete' && status.percentage < 100,
  };
};

/** The user's offline maps, read again at each visit and whenever a download begins or ends. */
export const useOfflinePacks = () => {
  const map = useMapStore();
  const [packs, setPacks] = useState<ListedPack[]>([]);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const refetch = useCallback(async () => {
    try {
      const stored = await ownPacks();
      setPacks(await Promise.all(stored.map(read)));
      setState('loaded');
    } catch (error) {
      setState('failed');
      captureException(error, {
        extra: { message: 'OfflineMapsListContainer: failed to fetch offline packs' },
      });
    }
  }, []);
  useFocusEffect(
    useCallback(() => {
      void refetch();
      return map.subscribe((now, before) => {
        if (Object.keys(now.activeDownloads).length !== Object.keys(before.activeDownloads).length)
          void refetch();
      });
    }, [map, refetch]),
  );
  return { packs, state, refetch };
};
