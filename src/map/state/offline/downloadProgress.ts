import type { MapStore } from '@/map/state/createMapStore';

/** One download's share in the ring among the map's tools. */
export const downloadProgress = (map: MapStore, name: string, key: string) => {
  const { setActiveDownloads } = map.getState();
  return {
    show: (progress: number) =>
      setActiveDownloads((downloads) => ({ ...downloads, [key]: { progress: Math.round(progress), name } })),
    hide: () =>
      setActiveDownloads((downloads) =>
        Object.fromEntries(Object.entries(downloads).filter(([each]) => each !== key)),
      ),
  };
};
