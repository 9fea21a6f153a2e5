import type { MapRequest } from '@/map/state/mapFeature';
import { greenMapStyle } from '@/map/state/styles/mapStyles';

const raceCourse = [-82.345, 35.277];

/** The race's own base map with waters and routes only, at its course. The base map isn't kept for the next start. */
export const applyGreenRaceStyle = ({ map, layers }: Pick<MapRequest, 'map' | 'layers'>) => {
  if (map.getState().disableTapActions) return;
  const { setMapStyleObject, setSelectedMapStyle, setOverlayVisibilities } = layers.getState();
  setMapStyleObject(greenMapStyle);
  setSelectedMapStyle(greenMapStyle.name);
  setOverlayVisibilities({
    publicLand: false,
    privateLand: false,
    landOwner: false,
    hydrologyLakes: true,
    hydrologyRivers: true,
    whitewaterRoutes: true,
    riverRoutes: true,
    lakeRoutes: true,
    oceanRoutes: true,
  });
  void map.getState().flyToPoint(raceCourse, 14);
};
