import type { MapStore } from '@/map/state/createMapStore';
import type { DrawerServices } from '@/map/state/drawerServices';

/** Opens on the map what a water's drawer lists: closing it leads back to the water. */
export const openFromWater = (
  map: MapStore,
  { snapToIndex }: Pick<DrawerServices, 'snapToIndex'>,
  open: () => void,
) => {
  const { keepDrawerOpenRef } = map.getState();
  // Only for this press: the flag would keep the drawer open for a later one.
  keepDrawerOpenRef.current = true;
  open();
  keepDrawerOpenRef.current = false;
  // From the list's full height, down to where the map shows the place.
  snapToIndex();
};
