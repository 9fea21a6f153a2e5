import { useMapContext } from '@/map/state/MapContext';
import { workInHand } from '@/map/state/work';

/** What the user is busy with. Taps then belong to that, and layers let them through. */
export const useTapMode = () => {
  const work = useMapContext(workInHand);
  return { isPlacing: !!work && work !== 'route', isMeasuring: work === 'route' };
};
