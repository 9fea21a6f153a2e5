import type { ApolloClient } from '@apollo/client';
import { BodyOfWater } from '@libs/common/records/BodyOfWater';
import { PointOfInterest } from '@libs/common/records/PointOfInterest';
import { Route } from '@libs/common/records/Route';
import { ampli } from '@libs/data-access/ampli';
import * as dialogs from '@libs/platform/dialogs/dialogs';
import { lineString, point, polygon } from '@turf/helpers';

import { createPressHandlers } from '@/map/drawers/presses/createPressHandlers';
import { registryOf } from '@/map/drawers/presses/useMapPressHandlers';
import { mapFeatures } from '@/map/mapFeatures';
import { followParams } from '@/map/screen/links/followParams';
import { createMeasuring } from '@/map/screen/measuring/createMeasuring';
import { createMapLayersStore } from '@/map/state/createMapLayersStore';
import { createMapStore } from '@/map/state/createMapStore';
import { createExploreFilterStore } from '@/map/state/exploreFilters/useExploreFilters';
import type { MapRequest } from '@/map/state/mapFeature';
import type { MapPresses } from '@/map/state/mapPresses';
import type { MapRouteParams } from '@/map/state/mapRouteParams';
import { createPressSteps } from '@/map/state/pressSteps';
import type { Waypoint } from '@/map/state/records';
import { drawerInHand, openingOf, workInHand } from '@/map/state/work';
import { startWaypointCreateAtCenter } from '@/waypoints';

const at = [-111.5, 45.5] as [number, number];
const place = { ...point(at, { id: 5, name: 'Varney Bridge', isVisible: true, route_id: 4 }), id: 5 };
const line = lineString([at, [-111.6, 45.6]], {
  id: 3,
  title: 'Morning float',
  isVisible: true,
  route_id: 4,
});
const area = polygon([[at, [-111, 45], [-111, 46], at]]);
const water = { ...BodyOfWater.fromGeoJSON(line), centerOfWater: place.geometry };
const waypoint = { uuid: 'w', title: 'Lunch rock', geometry: JSON.stringify(place.geometry) } as Waypoint;
const poi = PointOfInterest.fromGeoJSON(place);
const found = { bodyOfWater: water, point: { ...poi, location: place.geometry }, publicHazards: [] };

ampli.load({ environment: 'production', client: { configuration: {} } });
beforeEach(() => {
  vi.spyOn(dialogs, 'showAlert').mockResolvedValue(-1);
  vi.spyOn(dialogs, 'showActionSheet').mockResolvedValue(-1);
});

/** The real stores, handlers and features. Only the view of the map and the server are made up. */
const openMap = () => {
  const showToast = vi.fn();
  const client = { query: async () => ({ data: found }), readQuery: () => null } as unknown as ApolloClient;
  const map = createMapStore({ client, showToast });
  const layers = createMapLayersStore();
  const { cameraRef, mapRef, userLocationRef, snapToIndex } = map.getState();
  cameraRef.current = { setCamera: vi.fn(), fitBounds: vi.fn() } as never;
  mapRef.current = {
    getCenter: async () => at,
    getZoom: async () => 12,
    getPointInView: async () => [100, 100],
    queryRenderedFeaturesInRect: async () => ({ features: [line] }),
  } as never;
  userLocationRef.current = { state: { coordinates: at } } as never;
  const services = {
    snapToIndex,
    fitCameraToBox: vi.fn(),
    ...createMeasuring({ map, showToast, snapToIndex }),
  } as never;
  const presses = createPressHandlers({ map, layers, options: () => ({ services, hideToast: vi.fn() }) });
  map.setState(registryOf(map, presses));
  const steps = createPressSteps(map, services);
  const filters = createExploreFilterStore();
  return { map, layers, filters, client, showToast, presses, steps, services, params: {} } as MapRequest;
};

const begin: Record<string, (request: MapRequest) => unknown> = {
  'a route': ({ services }) => [place, point([-111.4, 45.4])].forEach(services.handleAddRoutePoint),
  'a waypoint': (request) => startWaypointCreateAtCenter(request, 'map_tool'),
  'a hazard report': ({ presses }) => presses.startHazardReport(place, 'fab'),
};

/** All handlers but `startHazardReport`, which isn't one of taps, and `onMapWaterPress`, for waters from elsewhere. */
const taps: {
  [Name in Exclude<keyof MapPresses, 'startHazardReport' | 'onMapWaterPress'>]: Parameters<MapPresses[Name]>;
} = {
  onMapPress: [point(at)],
  onMapLongPress: [place],
  onUserLocationPress: [],
  onParcelPress: [{ features: [area] }],
  onLayerIconPress: [],
  onSpeciesLayerIconPress: [],
  onMapHydrologyPress: [water, at],
  onMapStillWaterHydrologyPress: [water, at],
  onMapGuidebookStillwaterPress: [water, at],
  onPointPress: [poi, place],
  onMyPlacePress: [waypoint],
  onLoggedCatchPress: [{ id: 1, location: JSON.stringify(place.geometry) } as never, place],
  onFlowSitePress: [place],
  onTideStationPress: [place],
  onHazardPress: [waypoint],
  onRoutePress: [line],
  onTrailPress: [line],
  onTDPaddleTrailPress: [line],
  onTDPaddleTrailStartPress: [place],
  onTDPaddleTrailEndPress: [place],
  handleWildfirePress: [place],
  onLandTrustPress: [place],
  onConservationEasementPress: [{ features: [area] }],
  onPriorityWaterPress: [area],
  onTUEventPress: [place],
  onTUChapterPress: [place],
  onTUCostaPress: [place],
  onCalTroutPress: [place],
  onCarpSlamBeatPress: [line],
  onCarpSlamPoiPress: [place],
  onCicadaPress: [area],
};

/** By the parameter that a feature answers. */
const asked: MapRouteParams = {
  selectedWater: water,
  selectedWaterId: '7',
  selectedPoiId: '5',
  selectedHazardUuid: 'h',
  selectedFlowsite: place,
  selectedPoint: place,
  selectedPOI: { feature: place },
  coordinateSuggestion: { coordinates: at, rawInput: '', formatted: '' },
  selectedCatch: { id: 1, location: JSON.stringify(place.geometry) } as never,
  mapPack: { metadata: {} } as never,
  selectedRoute: Route.fromGeoJSON(line),
  selectedCuratedRoute: line,
  selectedWaypoint: waypoint,
  addToMyWaters: true,
  openOfflineDownload: true,
  openCreateWaypoint: true,
  startMeasuring: true,
  openTrackingOverlay: true,
  closestTarget: 'river',
  layer: 'green',
};

const answered = (of: 'params' | 'linkWords') =>
  mapFeatures.flatMap((feature) => Object.keys(feature[of] ?? {}));
const visits: [string, MapRouteParams][] = [
  ...answered('params').map((name): [string, MapRouteParams] => {
    const value = asked[name as keyof MapRouteParams];
    if (!value) throw new Error(`The test has no value for the parameter "${name}".`);
    return [name, { [name]: value, editWaypoint: name === 'selectedWaypoint' }];
  }),
  ['resetDrawers', { resetDrawers: true }],
  ...answered('linkWords').map((deepLink): [string, MapRouteParams] => [deepLink, { deepLink }]),
];

const settle = () => new Promise((resolve) => setTimeout(resolve, 40));
const start = async (name: string) => {
  const request = openMap();
  await begin[name]!(request);
  await settle();
  const { getState } = request.map;
  /** A tap may move a form's place, and add a point. */
  const work = () => [
    workInHand(getState()),
    openingOf(drawerInHand(getState().activeDrawer)),
    getState().routePoints[0],
  ];
  const where = () => [getState().selectedLocation, drawerInHand(getState().activeDrawer)];
  return { request, getState, work, where };
};

describe.each(Object.keys(begin))('%s that the user is making', (name) => {
  test('stays open at every tap', async () => {
    const losses = Object.entries(taps).map(async ([tap, given]) => {
      const { request, work } = await start(name);
      const before = work();
      await (request.presses[tap as keyof MapPresses] as (...all: unknown[]) => unknown)(...given);
      await settle();
      return work().every((each, index) => each === before[index]) ? [] : [tap];
    });
    expect((await Promise.all(losses)).flat()).toEqual([]);
  });

  test('is back, at its place, once what a link or another screen opened has closed', async () => {
    const losses = visits.map(async ([visit, params]) => {
      const { request, getState, work, where } = await start(name);
      const before = [...work(), ...where()];
      const isThere = () => [...work(), ...where()].every((each, index) => each === before[index]);
      followParams(mapFeatures, { ...request, params });
      await settle();
      if (!isThere()) getState().resetDrawers();
      return isThere() ? [] : [visit];
    });
    expect((await Promise.all(losses)).flat()).toEqual([]);
  });
});
