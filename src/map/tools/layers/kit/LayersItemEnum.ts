/** What a layers page or row is about: a family of layers, or one weather layer or carrier under its own name. */
export const LayersItemEnum = {
  CARP_SLAM: 'carpSlam',
  CELL_COVERAGE: 'cellCoverage',
  CONSERVATION: 'conservation',
  HATCHES: 'hatches',
  LAKE_DEPTH: 'lakeDepth',
  LAND: 'land',
  MY_CONTENT: 'myContent',
  POIS: 'pois',
  ROUTES: 'routes',
  SPECIES: 'species',
  WATER_BODIES: 'waterBodies',
  WEATHER: 'weather',

  temperature: 'temperature',
  precipitationIntensity: 'precipitationIntensity',
  rainAccumulation: 'rainAccumulation',
  snowDepth: 'snowDepth',
  windSpeed: 'windSpeed',
  windGust: 'windGust',
  pressureSurfaceLevel: 'pressureSurfaceLevel',
  visibility: 'visibility',
  cloudCover: 'cloudCover',
  epaIndex: 'epaIndex',
  wildfires: 'wildfires',

  att: 'att',
  verizon: 'verizon',
  tmobile: 'tmobile',
  usCellular: 'usCellular',
} as const;

export type LayersItem = (typeof LayersItemEnum)[keyof typeof LayersItemEnum];
