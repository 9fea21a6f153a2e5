import type { MapStore } from '@/map/state/createMapStore';

/** The user frames an area to download, in place of whatever they were doing. */
export const openDownloadDrawer = (map: MapStore, proposedName = '') => {
  map.getState().resetDrawers(false);
  map.getState().setActiveDrawer({ type: 'offline-map' });
  // Without the drawer nothing would bring the tools back.
  if (!map.getState().activeDrawer) return;
  map.setState({ selectedDownloadMap: true, loadingOfflineMapConfigs: true, changeTitle: proposedName });
};
