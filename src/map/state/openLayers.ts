import type { MapStore } from './createMapStore';
import { drawerInHand, workInHand } from './work';

/** Over what the user is making: the points of a route, or the pin of a form, stay in view. */
export const openLayers = (map: MapStore, type: 'layers' | 'species-layers') => {
  const state = map.getState();
  const work = workInHand(state);
  const isOver = !!work && work !== 'hazard-place';
  if (!isOver) state.resetDrawers(false);
  state.setActiveDrawer({ type, openedFrom: (isOver && drawerInHand(state.activeDrawer)) || undefined });
};
