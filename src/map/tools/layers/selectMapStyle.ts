import { Storage } from '@libs/data-access/storage/storage';

import type { MapLayersStore } from '@/map/state/createMapLayersStore';
import { type MapStyle, mapStyles } from '@/map/state/styles/mapStyles';

/** Draws another base map, now and at the next start. */
export const selectMapStyle = (layers: MapLayersStore, name: string) => {
  const style: MapStyle | undefined = mapStyles.find((each) => each.name === name);
  if (!style) return;
  layers.getState().setMapStyleObject(style);
  layers.getState().setSelectedMapStyle(name);
  Storage.setItem('MAP_STYLE', name);
};
