import { pairs, text } from './env';

/** Whose tilesets and styles the map vendor serves. */
export const mapAccount = text('EXPO_PUBLIC_MAP_ACCOUNT', 'quillmerelabs');

/** The address of a tileset of that account. */
export const tilesetUrl = (id: string) => `mapbox://${mapAccount}.${id}`;

/** Tilesets whose id is their name, and the name of their only layer. */
const ownNames = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as Record<Name, Name>;

/** The ids of the tilesets, by the names that a build replaces them by. Canada has its own; INTL is all else abroad. */
const ids = {
  riversUS: 'rivers2510172338-VKT',
  riversINTL: 'rivers2605061224-INTL-VKT',
  riversCA: 'rivers2605061040-CA-VKT',
  lakesUS: 'lakes2510181456-VKT',
  lakesINTL: 'lakes2605061226-INTL-VKT',
  lakesCA: 'lakes2605061046-CA-VKT',
  detailedRivers: 'mappopRiver2504142145-VKT',
  detailedLakes: 'mappopLake2504142143-VKT',
  flowSitesUS: 'flow-sites-VKT',
  flowSitesINTL: 'flowSites2605061227-INTL-VKT',
  flowSitesCA: 'flowSites2605061127-CA-VKT',
  poisUS: 'pois-VKT',
  poisINTL: 'pois-2605061227-INTL-VKT',
  poisCA: 'pois-2605061127-CA-VKT',
  curatedRoutes: 'routes-202503061851LOCAL',
  curatedRoutePoints: 'rt-pois202503052111LOCAL',
  paddleTrails: 'dwznlm2w',
  endangeredRivers: '0l9uu2qq',
  tideStations: 'cn3rzhcpoae7',
  ...ownNames(
    // Depths of lakes
    'msBathPoly',
    'flBathPoly',
    'miBathPoly',
    'newhampshireBathymetry',
    'massBathymetry',
    'massIsolinesBath',
    'ctBathymetry',
    'washingtonBath',
    'montanaBath',
    'oklahomaBath',
    // Carriers
    'verizon-data',
    'verizon-voice',
    'att-data',
    'att-voice',
    'tmobile-data',
    'tmobile-voice',
    'uscellular-data',
    'uscellular-voice',
    // Fires
    'canadaPerimeterFires',
    'activeFiresCanada',
    'wildfirePerimeters',
    'wildfirePoints',
  ),
  // Never drawn: asked for the name of the water at a place.
  namedHydrology: 'tdHydrology-1-24-24',
  namedRivers: 'vktRivers',
  namedLakes: 'stillWatersV3',
};

/** Where the layers read their tiles. `EXPO_PUBLIC_TILESETS=riversUS=abc,poisUS=def` gives some of them other ids. */
export const tilesets = Object.fromEntries(
  Object.entries({ ...ids, ...pairs('EXPO_PUBLIC_TILESETS', Object.keys(ids)) }).map(([name, id]) => [
    name,
    tilesetUrl(id),
  ]),
) as Record<keyof typeof ids, string>;
