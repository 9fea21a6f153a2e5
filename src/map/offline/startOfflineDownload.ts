import { BodyOfWater } from '@libs/common/records/BodyOfWater';
import { ampli } from '@libs/data-access/ampli';
import { bbox } from '@turf/bbox';

import { getMapStyleAmpliFilter } from '@/map/layers/analyticsNames';
import type { MapRequest } from '@/map/state/mapFeature';
import { openDownloadDrawer } from '@/map/state/offline/openDownloadDrawer';

/** Opens the download's drawer, around the water that is chosen if there is one. `origin` is for analytics. */
export const startOfflineDownload = (
  { map, layers, params }: MapRequest,
  origin?: { from_deep_link: true } | { from_saved_tab: true },
) => {
  const state = map.getState();
  ampli.offlineMapDownloadStarted({
    map_is_3d: state.is3D,
    map_style: getMapStyleAmpliFilter(layers.getState().mapStyleObject),
    map_zoom_level: state.zoomLevel,
    ...origin,
  });
  const water =
    params.selectedWater ??
    state.userSelectedWater ??
    state.userSelectedHydrologyWater ??
    state.userSelectedStillWaterHydrology;
  openDownloadDrawer(map, params.selectedWater?.name ?? '');
  const shape = water && BodyOfWater.toGeoJSON(water);
  // Who comes from a list doesn't mean the water that was left open on the map.
  if (shape && !params.openOfflineDownload) state.fitCameraToBox(bbox(shape));
};
