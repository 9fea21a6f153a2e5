import { address, text } from './env';

/**
 * Public data and small web services that single features read. Whatever has no address of its own comes from
 * the backend, which in development makes it up.
 */
export const dataSourcesFor = (backend: string) => ({
  /** Values at `/v4/timelines`, pictures at `/v4/map/tile/…`. */
  weather: {
    host: address('EXPO_PUBLIC_WEATHER_HOST', backend),
    key: text('EXPO_PUBLIC_WEATHER_KEY', 'local'),
  },
  /** Holds `/metadata/latest_wind.json`. */
  windHost: address('EXPO_PUBLIC_WIND_HOST', backend),
  /** The site of those who publish Canada's wildfires. */
  wildfireInfo: address('EXPO_PUBLIC_WILDFIRE_INFO', 'https://cwfis.cfs.nrcan.gc.ca'),
  /** Who owns the land: `/api/v1/sources/parcel/layers/…`. The layer's id is also its name in the tiles. */
  parcels: {
    host: address('EXPO_PUBLIC_PARCELS_HOST', backend),
    token: text('EXPO_PUBLIC_PARCELS_TOKEN', 'local'),
    layer: text('EXPO_PUBLIC_PARCELS_LAYER', '0'.repeat(40)),
  },
  /** Whether there are pictures from the street at a place: `/maps/api/streetview/metadata`. */
  streetPictures: {
    host: address('EXPO_PUBLIC_STREET_PICTURES_HOST', backend),
    key: text('EXPO_PUBLIC_STREET_PICTURES_KEY', 'local'),
  },
  /** Tells a phone its public network address; asked with `?format=json`. */
  publicIp: address('EXPO_PUBLIC_PUBLIC_IP', `${backend}/ip`),
  /** Holds `/tidal_data/tide_predictions.json` and the GeoJSON files of the paddle trails. */
  filesHost: address('EXPO_PUBLIC_FILES_HOST', backend),
  /** Holds pictures of species below `/library/species/`. */
  contentHost: address('EXPO_PUBLIC_CONTENT_HOST', backend),
  /** Measures the fish in a photo at `/predict`. */
  fishMeasuringHost: address('EXPO_PUBLIC_FISH_MEASURING_HOST', backend),
  /** The brand's pages, such as `/contact`. */
  website: address('EXPO_PUBLIC_WEBSITE', backend),
  /** About the yearly list of endangered rivers. */
  endangeredRivers: address('EXPO_PUBLIC_ENDANGERED_RIVERS', `${backend}/endangered-rivers`),
  /** Of agencies and partners that the map's layers and drawers link to. */
  outsideSites: {
    depthCharts: address('EXPO_PUBLIC_DEPTH_CHARTS_SITE', `${backend}/sites/depth-charts`),
    wyomingGameAndFish: address('EXPO_PUBLIC_WYOMING_SITE', `${backend}/sites/wyoming`),
    tu: address('EXPO_PUBLIC_TU_SITE', `${backend}/sites/tu`),
    zuzAdeza: address('EXPO_PUBLIC_ZUZADEZA_SITE', `${backend}/sites/zuz-adeza`),
    reelShop: address('EXPO_PUBLIC_REEL_SHOP', backend),
    calTrout: address('EXPO_PUBLIC_CALTROUT_SITE', `${backend}/sites/caltrout`),
  },
  /** Sites of the two observation programmes: a search index, and a tileset with a layer of the same name. */
  samplingSites: {
    index: text('EXPO_PUBLIC_SAMPLING_SITES_INDEX', 'divo_sites'),
    tileset: text('EXPO_PUBLIC_SAMPLING_SITES_TILESET', 'samplingSites'),
  },
  partnerSites: {
    index: text('EXPO_PUBLIC_PARTNER_SITES_INDEX', 'zuzadeza_sites'),
    tileset: text('EXPO_PUBLIC_PARTNER_SITES_TILESET', 'partnerSites'),
  },
});
