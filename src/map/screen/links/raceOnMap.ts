import type { MapFeature, MapRequest } from '@/map/state/mapFeature';
import { greenMapStyle } from '@/map/state/styles/mapStyles';

const COURSE = [-82.345, 35.277];

/** The race's own base map with waters and routes only, over its course. */
const applyGreenRaceStyle = ({ map, layers }: MapRequest) => {
  if (map.getState().disableTapActions) return undefined;
  layers.setState({
    mapStyleObject: greenMapStyle,
    selectedMapStyle: greenMapStyle.name,
    visibilities: {
      publicLand: false,
      privateLand: false,
      landOwner: false,
      hydrologyLakes: true,
      hydrologyRivers: true,
      whitewaterRoutes: true,
      riverRoutes: true,
      lakeRoutes: true,
      oceanRoutes: true,
    },
  });
  map.getState().movedByUserRef.current = true;
  return map.getState().flyToPoint(COURSE, 14);
};

export const raceOnMap: MapFeature = {
  linkWords: { green: applyGreenRaceStyle },
  params: { layer: (name, request) => name === 'green' && applyGreenRaceStyle(request) },
};
