import { contourLayer } from './baseMap/contours';
import { coverLayer, lakeAreas, landUse, protectedLayer, shadeLayer, waterways } from './baseMap/ground';
import { landformLabels, placeLabels, pointLabels } from './baseMap/labels';
import { borders, ocean } from './baseMap/outlines';
import { airfields, buildings, roadLayers } from './baseMap/streets';
import { depthLayers } from './bathymetry';
import { coverageLayers } from './cellCoverage';
import type { TileLayer } from './layer';
import { parcelLayer } from './parcels';
import { partnerSiteLayer, samplingSiteLayer, tideStationLayer } from './points';
import {
  detailedLayers,
  endangeredRivers,
  foreignLayers,
  namedLayers,
  routeLayers,
  waterLayers,
} from './waters';
import { fireLayers } from './wildfires';

const foreign = foreignLayers();
const canadian = foreignLayers('CA');

/** The app's own tilesets, by their ids in the map vendor's account. */
const own: Record<string, TileLayer> = {
  'rivers2510172338-VKT': waterLayers.rivers,
  'lakes2510181456-VKT': waterLayers.lakes,
  'flow-sites-VKT': waterLayers.flowData,
  'pois-VKT': waterLayers.poiData,
  'rivers2605061224-INTL-VKT': foreign.rivers,
  'lakes2605061226-INTL-VKT': foreign.lakes,
  'flowSites2605061227-INTL-VKT': foreign.flowData,
  'pois-2605061227-INTL-VKT': foreign.poiData,
  'rivers2605061040-CA-VKT': canadian.rivers,
  'lakes2605061046-CA-VKT': canadian.lakes,
  'flowSites2605061127-CA-VKT': canadian.flowData,
  'pois-2605061127-CA-VKT': canadian.poiData,
  'mappopRiver2504142145-VKT': detailedLayers.rivers,
  'mappopLake2504142143-VKT': detailedLayers.lakes,
  'tdHydrology-1-24-24': namedLayers.hydrology,
  vktRivers: namedLayers.rivers,
  stillWatersV3: namedLayers.lakes,
  '0l9uu2qq': endangeredRivers,
  'routes-202503061851LOCAL': routeLayers.lines,
  'rt-pois202503052111LOCAL': routeLayers.points,
  cn3rzhcpoae7: tideStationLayer,
  samplingSites: samplingSiteLayer,
  partnerSites: partnerSiteLayer,
  dwznlm2w: routeLayers.trails,
  ...depthLayers,
  ...coverageLayers,
  ...fireLayers,
};

const tilesets: Record<string, TileLayer[]> = {
  ...Object.fromEntries(Object.entries(own).map(([id, layer]) => [`quillmerelabs.${id}`, [layer]])),
  'mapbox.mapbox-streets-v8': [
    protectedLayer,
    landUse,
    ...waterways,
    ocean,
    ...lakeAreas,
    airfields,
    buildings,
    ...roadLayers,
    borders,
    placeLabels,
    pointLabels,
    landformLabels,
  ],
  'mapbox.mapbox-terrain-v2': [coverLayer, shadeLayer, contourLayer],
};

/** The layers of a tileset; none if there is no such tileset. */
export const layersOf = (id: string): TileLayer[] => {
  // The land registry's only tileset goes by a number of forty digits.
  if (/^[0-9a-f]{40}$/.test(id)) tilesets[id] ??= [parcelLayer(id)];
  return tilesets[id] ?? [];
};
