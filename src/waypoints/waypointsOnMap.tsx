import { DefaultToast } from '@libs/ui/toasts';

import { WaypointVisibilityId } from '@/map/state/catalogues/userContentVisibilities';
import type { MapFeature, MapRequest } from '@/map/state/mapFeature';
import { pointAtCenter } from '@/map/state/pointAtCenter';

import type { Waypoint } from './model/waypoint';

const showWaypoints = ({ layers }: Pick<MapRequest, 'layers'>) =>
  layers.getState().setUgcVisibilities((current) => ({ ...current, [WaypointVisibilityId]: true }));

/** Opens the form for a new waypoint in the middle of the map. A contribution starts as a public one. */
export const startWaypointCreateAtCenter = async (
  request: Pick<MapRequest, 'map' | 'layers' | 'steps'>,
  origin: 'map_tool' | 'contribute_map_tool' | 'deep_link' | 'saved_tab',
) => {
  const location = await pointAtCenter(request.map);
  if (!location) return;
  const { resetDrawers, setActiveDrawer } = request.map.getState();
  resetDrawers(false);
  showWaypoints(request);
  setActiveDrawer({
    type: 'waypoint-create',
    location,
    ...(origin === 'contribute_map_tool' && { initialFormData: { submitForUgc: true } }),
  });
  request.steps.placeWaypoint(location, origin);
};

export const editWaypoint = (
  waypoint: Waypoint,
  { map, showToast }: Pick<MapRequest, 'map' | 'showToast'>,
) => {
  map.getState().resetDrawers(false);
  map.getState().setActiveDrawer({ type: 'waypoint-edit', waypoint });
  showToast(<DefaultToast>Edit your waypoint</DefaultToast>, 4000);
};

/** What other screens and links may ask of the map about waypoints. */
export const waypointsOnMap: MapFeature = {
  params: {
    openCreateWaypoint: (_yes, request) => startWaypointCreateAtCenter(request, 'saved_tab'),
    selectedWaypoint: (waypoint, request) => {
      if (!request.params.editWaypoint) return;
      showWaypoints(request);
      editWaypoint(waypoint, request);
    },
  },
  linkWords: { createWaypointDrawer: (request) => startWaypointCreateAtCenter(request, 'deep_link') },
};
