import { useMapContext } from '@/map/state/MapContext';

/** What the user is busy with. Taps then belong to that, and layers let them through. */
export const useTapMode = () =>
  useMapContext(({ creatingMyPlace, editMyPlace, selectedDownloadMap, measuring }) => ({
    /** A waypoint, or the area of an offline map. */
    isPlacing: creatingMyPlace || editMyPlace || selectedDownloadMap,
    isMeasuring: measuring,
  }));
