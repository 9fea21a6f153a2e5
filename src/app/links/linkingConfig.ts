import { isBrowser } from '@libs/platform/device/platformName';
import { settings } from '@libs/settings';
import type { Routes } from '@libs/ui/navigation/routes';
import {
  findFocusedRoute,
  getPathFromState as pathFromState,
  getStateFromPath as stateFromPath,
  type InitialState,
  type LinkingOptions,
  type PathConfigMap,
} from '@react-navigation/native';

import { readLinkParams } from './linkParams';
import { normalizeDeepLinkPath } from './linkParts';

type Linking = LinkingOptions<Routes>;

type Config = NonNullable<Linking['config']>;
type JournalScreens = TabScreens['Journal'];
type JournalPlace = PathConfigMap<Routes>['Journal'];
type JournalRoute = {
  [Name in keyof JournalScreens]: { name: Name; params?: JournalScreens[Name] };
}[keyof JournalScreens];

/** The screens of the brand's journal, and those that begin a new entry. */
const journals: Record<typeof settings.brand.journal, { place: JournalPlace; start: JournalRoute[] }> = {
  trips: {
    place: {
      path: 'journal',
      initialRouteName: 'JournalList',
      screens: { JournalList: '', JournalDetail: ':entryUuid' },
    },
    start: [{ name: 'JournalList' }, { name: 'JournalForm', params: { mode: 'create' } }],
  },
  catches: {
    place: { path: 'journal', initialRouteName: 'List', screens: { List: '', Detail: ':photoId' } },
    start: [{ name: 'List', params: { startNewEntry: true } }],
  },
};
const journal = journals[settings.brand.journal];

/** The places that have an address. */
const config: Config = {
  initialRouteName: 'Dashboard', // lies beneath the others, for the way back
  screens: {
    Castwise: 'chatbot',
    Dashboard: {
      screens: {
        MapNavigator: {
          path: 'map',
          screens: { Map: { path: 'closest/:closestTarget', alias: [':deepLink'] } },
        },
        Saved: {
          path: 'saved',
          initialRouteName: 'Profile',
          screens: {
            Profile: '',
            OfflineMapsList: 'offline-maps',
            WaypointsList: 'waypoints',
            RoutesList: 'routes',
            BookmarksList: 'bookmarked-waterbodies',
            ObservationsList: 'conservation-observations',
            HazardsList: 'hazards',
            NotificationsList: 'notifications',
            More: { path: 'settings', initialRouteName: 'MoreScreen', screens: { MoreScreen: '' } },
            MemberBenefits: 'member-benefits',
            BrandBenefit: 'member-benefits/:brandSlug',
          },
        },
        MyWaters: 'myWaters',
        Journal: journal.place,
      },
    },
    MapLab: 'dev/map',
    Gallery: 'dev/gallery',
  },
};

/** The empty form, with the list of entries beneath it. */
const journalStart: InitialState = {
  routes: [
    {
      name: 'Dashboard',
      state: {
        routes: [
          {
            name: 'Journal',
            state: {
              routes: journal.start,
              index: journal.start.length - 1,
            },
          },
        ],
      },
    },
  ],
};

/** The screen gets what the path says, and of the query only what is listed for it. */
const readPath = (path: string) => {
  const [, place = '', query = ''] = /^([^?#]*)\??([^#]*)/.exec(path) ?? [];
  const state = stateFromPath(place, config);
  const route = state && findFocusedRoute(state);
  if (!route) return undefined;
  const isMapTab = route.name === 'MapNavigator';
  const params = readLinkParams(isMapTab ? 'Map' : route.name, query);
  // Without its screen the tab would show what was last open there.
  if (isMapTab)
    Object.assign(route, { state: { routes: [{ name: 'Map', params, ...(!query && { path: place }) }] } });
  else if (Object.keys(params).length > 0)
    Object.assign(route, { params: { ...params, ...route.params }, path: undefined });
  return state;
};

/** What the app shows for a path; nothing when there is no such place. */
export const getStateFromPath = (path: string): InitialState | undefined => {
  const name = normalizeDeepLinkPath(path).toLowerCase();
  if (name === 'journal-start') return journalStart;
  if (name === 'settings') return stateFromPath('/saved/settings', config);
  // An alias wouldn't count for what lies below it.
  const known = path.replace(/^\/+/, '').replace(/^explore(?![^/?])/, 'map');
  try {
    // The browser's address becomes this very text: without the slash it would be added to the one before.
    return readPath(`/${known}`);
  } catch {
    return undefined; // it can't be decoded
  }
};

const namesIn = (state?: InitialState): string[] => {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route ? [route.name, ...namesIn(route.state)] : [];
};

/** The browser's address. A screen without one shows that of the tab that it is in, and after a reload the tab. */
const getPathFromState: NonNullable<Linking['getPathFromState']> = (state) => {
  // The tab bar asks on phones too, for each tab whenever it is drawn.
  if (!isBrowser) return '/';
  const name = findFocusedRoute(state)?.name ?? '';
  if (name === 'Map') return '/map';
  const path = pathFromState(state, config);
  if (namesIn(getStateFromPath(path)).includes(name)) return path;
  const tab = path.replace(/\/[^/]*(\?.*)?$/, '');
  return tab && getStateFromPath(tab) ? tab : '/';
};

/** Only the browser's address bar reads it. Links come through `receiveLink`, on every system. */
export const linkingConfig: Linking = {
  prefixes: [],
  config,
  getStateFromPath,
  getPathFromState,
  getInitialURL: () => null,
  subscribe: () => () => undefined,
};
