import { hazardsOnMap } from '@/hazards';
import { catchesOnMap } from '@/journal';
import { filtersOnMap } from '@/map/filters/filtersOnMap';
import { offlineOnMap } from '@/map/offline/offlineOnMap';
import { closestOnMap } from '@/map/screen/links/closestOnMap';
import { placesOnMap } from '@/map/screen/links/placesOnMap';
import { raceOnMap } from '@/map/screen/links/raceOnMap';
import { searchOnMap } from '@/map/screen/links/searchOnMap';
import type { MapFeature } from '@/map/state/mapFeature';
import { layersOnMap } from '@/map/tools/layers/layersOnMap';
import { standardTools } from '@/map/tools/standardTools';
import { weatherOnMap } from '@/map/weather/weatherOnMap';
import { addingToMyWaters } from '@/myWaters';
import { reelOnMap } from '@/reels';
import { routesOnMap } from '@/routes';
import { waypointsOnMap } from '@/waypoints';

/** All that adds overlays, tools, parameters or link words to the map. Tools stand, and overlays lie, in this order. */
export const mapFeatures: MapFeature[] = [
  standardTools,
  filtersOnMap,
  weatherOnMap,
  offlineOnMap,
  raceOnMap,
  placesOnMap,
  closestOnMap,
  searchOnMap,
  layersOnMap,
  addingToMyWaters,
  routesOnMap,
  waypointsOnMap,
  hazardsOnMap,
  catchesOnMap,
  // One line for each feature. The reel's steps cover all others.
  reelOnMap,
];
