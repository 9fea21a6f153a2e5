import { brandOf } from './brands';
import { companyOf } from './company';
import { dataSourcesFor } from './dataSources';
import { address, oneOf, text } from './env';
import { servicesFor } from './services';
import { mapAccount } from './tilesets';

const brand = brandOf(oneOf('EXPO_PUBLIC_BRAND', ['tandrel', 'quillmere']));
const scheme = 'tandrel';
const backend = address('EXPO_PUBLIC_BACKEND', 'http://127.0.0.1:4000');

/**
 * Everything that a build can set, with defaults for the local backend.
 * The environment's names stand in env.ts; the README tells what they mean.
 */
export const settings = {
  brand,
  company: companyOf(brand),
  /** The app's links to itself begin with `tandrel://`. */
  scheme,
  /** All that it answers to; app.config.ts registers them. */
  schemes: [scheme, ...brand.otherSchemes] as string[],
  /** GraphQL is at `/api` of this address. */
  backend,
  /** The map vendor's web services: tiles, styles, fonts, geocoding, directions. */
  mapApi: address('EXPO_PUBLIC_MAP_API', backend),
  mapToken: text('EXPO_PUBLIC_MAP_TOKEN', 'local'),
  /** Styles that the maker has published, each as account and id. */
  mapStyles: {
    topographicOffline: text('EXPO_PUBLIC_TOPOGRAPHIC_OFFLINE_STYLE', `${mapAccount}/topographic-offline`),
    race: text('EXPO_PUBLIC_RACE_STYLE', `${mapAccount}/race`),
    raceOffline: text('EXPO_PUBLIC_RACE_OFFLINE_STYLE', `${mapAccount}/race-offline`),
  },
  /** Keys and ids of the vendors' services. */
  services: servicesFor(backend),
  dataSources: dataSourcesFor(backend),
  /** The phone system that the browser build presents itself as. */
  browserPlatform: oneOf('EXPO_PUBLIC_BROWSER_PLATFORM', ['ios', 'android']),
  /** Lets tests and testers steer the phone and read what was sent to services; never in a release. */
  testHandles: __DEV__ || oneOf('EXPO_PUBLIC_TEST_HANDLES', ['off', 'on']) === 'on',
};
