import type { ApolloClient } from '@apollo/client';
import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { isValidPointGeometry } from '@libs/common/geo/coordinates';
import { parseGeometry } from '@libs/common/geo/readGeometry';
import {
  MY_WATERS,
  SAVE_SHARED_CONDITION,
  SAVE_SHARED_FLOW_STATION,
} from '@libs/data-access/operations/myWaters';
import { SAVE_SHARED_ROUTE } from '@libs/data-access/operations/routes';
import {
  ALL_HONEY_HOLES,
  FETCH_HONEY_HOLE,
  SAVE_SHARED_HONEY_HOLE,
} from '@libs/data-access/operations/waypoints';
import { updaters } from '@libs/data-access/updaters/updaters';
import { isOnline } from '@libs/platform/network/connectivity';
import type { LineString } from 'geojson';

import type { MapStore } from '@/map/state/createMapStore';
import { openInMyWaters } from '@/myWaters/model/myWatersRoutes';

import { LinkProblem } from './LinkProblem';
import { pressOnMap } from './pressOnMap';

interface Tools {
  client: ApolloClient;
  map: MapStore;
}

/** Opens the user's own item. */
type Open = () => void | Promise<void>;

interface SharedItem {
  title: string;
  description: string;
  /** What the user hears when the server refuses to save it. */
  missing: string;
  /** Without asking, when it is the user's own. */
  findOwn?: (id: string, tools: Tools) => Promise<Open | undefined>;
  /** Makes a copy for the user. */
  save: (id: string, tools: Tools) => Promise<{ open?: Open; isDuplicate?: boolean }>;
}

/** Without a signal the phone's own copy has to do. */
const fetchPolicy = () => (isOnline() ? 'network-only' : 'cache-only');
const forMyWaters =
  'Save it to your MyWaters. Your custom settings stay the same, even if theirs change later.';
const forTheMap = 'Save it to your map. Your version stays the same, even if theirs changes later.';

const openStation = (id: string) => () => openInMyWaters('station', { id });
const openCondition = (uuid: string) => () => openInMyWaters('condition', { uuid });

const flowStation: SharedItem = {
  title: 'Someone Shared Their Flow Station With You',
  description: forMyWaters,
  missing: 'This link is invalid or the flow station no longer exists.',
  findOwn: async (id, { client }) => {
    const { data } = await client.query({ query: MY_WATERS, fetchPolicy: fetchPolicy() });
    const own = data?.followedFlowStations.find((each) => each?.uuid === id);
    return own ? openStation(own.flowSiteId) : undefined;
  },
  save: async (id, { client }) => {
    const { isDuplicate, ...shown } = updaters.SaveSharedFlowStation();
    const { data } = await client.mutate({
      mutation: SAVE_SHARED_FLOW_STATION,
      variables: { followedFlowStationUuid: id },
      ...shown,
    });
    const saved = data?.saveSharedFlowStation;
    return { open: saved ? openStation(saved.flowSiteId) : undefined, isDuplicate: isDuplicate.current };
  },
};

const condition: SharedItem = {
  title: 'Someone Shared Their Condition With You',
  description: forMyWaters,
  missing: 'This link is invalid or the condition no longer exists.',
  findOwn: async (id, { client }) => {
    const { data } = await client.query({ query: MY_WATERS, fetchPolicy: fetchPolicy() });
    return data?.followedConditions.some((each) => each?.uuid === id) ? openCondition(id) : undefined;
  },
  save: async (uuid, { client }) => {
    const { isDuplicate, ...shown } = updaters.SaveSharedCondition();
    const { data } = await client.mutate({ mutation: SAVE_SHARED_CONDITION, variables: { uuid }, ...shown });
    const saved = data?.saveSharedCondition;
    return { open: saved ? openCondition(saved.uuid) : undefined, isDuplicate: isDuplicate.current };
  },
};

const route: SharedItem = {
  title: 'Someone Shared Their Route With You',
  description: forTheMap,
  missing: 'This link is invalid or the route no longer exists.',
  save: async (uuid, { client }) => {
    const { data } = await client.mutate({
      mutation: SAVE_SHARED_ROUTE,
      variables: { uuid },
      ...updaters.SaveSharedRoute(),
    });
    const saved = data?.saveSharedRoute;
    if (!saved) return {};
    const properties = { ...saved, id: saved.id || saved.uuid };
    return {
      open: () =>
        navigateToDashboardMap({
          selectedRoute: { type: 'Feature', geometry: saved.geom as LineString, properties },
        }),
    };
  },
};

type Waypoint = Parameters<NonNullable<ReturnType<MapStore['getState']>['onWaypointPress']>>[0];

const openWaypoint =
  (waypoint: Waypoint, { map }: Tools): Open =>
  async () => {
    if (!isValidPointGeometry(parseGeometry(waypoint.geometry)))
      throw new LinkProblem('This waypoint has invalid location data.');
    const press = await pressOnMap(map, 'onWaypointPress', 'Unable to open waypoint.');
    press(waypoint);
  };

const waypoint: SharedItem = {
  title: 'Someone Shared Their Waypoint With You',
  description: forTheMap,
  missing: 'This link is invalid or the waypoint no longer exists.',
  findOwn: async (id, tools) => {
    const { client } = tools;
    const known = client.readQuery({ query: ALL_HONEY_HOLES })?.zozedUzors.find(({ uuid }) => uuid === id);
    if (known) return openWaypoint(known, tools);
    const { data } = await client.query({
      query: FETCH_HONEY_HOLE,
      variables: { id },
      fetchPolicy: fetchPolicy(),
      context: { onlyAsks: true },
    });
    return data?.zozedUzor ? openWaypoint(data.zozedUzor, tools) : undefined;
  },
  save: async (uuid, tools) => {
    const { data } = await tools.client.mutate({
      mutation: SAVE_SHARED_HONEY_HOLE,
      variables: { uuid },
      ...updaters.SaveSharedZozedUzor(),
    });
    const saved = data?.saveSharedZozedUzor;
    return { open: saved ? openWaypoint(saved, tools) : undefined };
  },
};

/** What users share with each other, by the word for it in their links. */
export const sharedItems = {
  'mywater/flowstation': flowStation,
  'mywater/condition': condition,
  route,
  waypoint,
};
