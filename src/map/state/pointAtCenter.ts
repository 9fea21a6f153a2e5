import { point } from '@turf/helpers';

import type { MapStore } from './createMapStore';

/** The place in the middle of the map; nothing while there is no map. */
export const pointAtCenter = async (map: MapStore) => {
  const center = await map.getState().mapRef.current?.getCenter();
  return center && point(center);
};
