import type { MapStore } from './createMapStore';
import type { MapTargetPending } from './records';

/** The map tells that something is on its way, until it is there, has failed, or something else is awaited. */
export const showPending = async <Result>(
  map: MapStore,
  target: MapTargetPending,
  load: () => Promise<Result>,
) => {
  const { setMapTargetPending } = map.getState();
  setMapTargetPending(target);
  try {
    return await load();
  } finally {
    setMapTargetPending((current) => (current === target ? null : current));
  }
};
