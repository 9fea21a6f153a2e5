import type { ApolloClient } from '@apollo/client';
import { PointOfInterest } from '@libs/common/records/PointOfInterest';
import { ampli } from '@libs/data-access/ampli';
import { clearRecordedCalls, recordedCalls } from '@libs/platform/services/recorder';
import type { Feature, LineString, Point, Position } from 'geojson';

import { createMapLayersStore } from '@/map/state/createMapLayersStore';
import { createMapStore } from '@/map/state/createMapStore';

import { createPressHandlers } from './createPressHandlers';

const point = (coordinates: [number, number], properties = {}): Feature<Point, object> => ({
  type: 'Feature',
  geometry: { type: 'Point', coordinates },
  properties,
});
const lake: Feature = { ...point([-111, 45]), properties: { id: 7, uuid: 'lake', name: 'Ennis Lake' } };
const route: Feature = {
  type: 'Feature',
  geometry: {
    type: 'LineString',
    coordinates: [
      [-111, 45],
      [-112, 46],
    ],
  },
  properties: { id: 3, title: 'Morning float', isVisible: true },
};
const trail: Feature = { ...route, properties: { name: 'Rim trail' } };

interface MapQuery {
  map_feature_type: string;
  map_feature_name: string;
}

/** The real stores; only the view of the map is made up: it shows some layers' features around every tap. */
const openMap = (shown: Record<string, Feature> = {}) => {
  const map = createMapStore({ client: {} as ApolloClient, showToast: vi.fn() });
  const layers = createMapLayersStore();
  const camera = vi.fn();
  map.getState().cameraRef.current = { setCamera: camera, fitBounds: vi.fn() } as never;
  map.getState().mapRef.current = {
    getZoom: async () => 12,
    getPointInView: async () => [100, 100],
    queryRenderedFeaturesInRect: async (_box: number[], _filter: unknown, ids: string[]) => {
      const id = ids[0]!;
      // Phones refuse layers that the map lacks.
      if (!shown[id]) throw new Error(`no layer ${id}`);
      return { features: [shown[id]] };
    },
  } as never;
  const services = {
    snapToIndex: vi.fn(),
    fitCameraToBox: vi.fn(),
    previewDirections: vi.fn(),
    checkStreetViewAvailability: async () => false,
    openStreetView: vi.fn(),
    handleAddRoutePoint: vi.fn(),
  };
  const presses = createPressHandlers({
    map,
    layers,
    options: () => ({ services, hideToast: vi.fn() }),
  });
  return { state: map.getState, layers, presses, services, camera };
};

ampli.load({ environment: 'production', client: { configuration: {} } });
/** What analytics heard of the taps. */
const counted = () =>
  recordedCalls('analytics').map(({ args: [event] }) => {
    const { map_feature_type: type, map_feature_name: name } = (event as { event_properties: MapQuery })
      .event_properties;
    return [type, name];
  });

beforeEach(() => {
  vi.useFakeTimers();
  clearRecordedCalls();
});
afterEach(() => void vi.useRealTimers());

test.each([
  [
    'bare land',
    {},
    { type: 'location', coordinates: [-111.5, 45.5], parcels: undefined },
    [['anywhere', '']],
  ],
  [
    'a lake before a trail',
    { lakes: lake, Trails: trail },
    { type: 'waterbody-v2', variant: 'stillwater', water: { uuid: 'lake', waterType: 'LAKE' } },
    [['lake', 'Ennis Lake']],
  ],
  ['a trail', { Trails: trail }, { type: 'trail', trail }, []],
  [
    'a route before all',
    { lakes: lake, 'regrid-user-routes': route },
    { type: 'saved-route', route: { id: 3 } },
    [['user_route', 'Morning float']],
  ],
])('a tap on the map opens %s', async (_, shown, drawer, taps) => {
  const { state, presses } = openMap(shown);
  await presses.onMapPress(point([-111.5, 45.5]));
  expect(state().activeDrawer).toMatchObject(drawer);
  expect(counted()).toEqual(taps);
});

test('a route that a tile has cut in two is gone to, also by a camera that followed the user', async () => {
  const { state, presses, camera } = openMap();
  state().setLocationButtonMode('heading');
  const [start, end] = (route.geometry as LineString).coordinates;
  const pieces = [
    [start, start],
    [end, end],
  ] as Position[][];
  presses.onRoutePress({ ...route, geometry: { type: 'MultiLineString', coordinates: pieces } } as never);
  await vi.advanceTimersByTimeAsync(100);
  expect(state().locationButtonMode).toBe('default');
  expect(camera).toHaveBeenCalledOnce();
});

test('a water is about the place that was tapped', async () => {
  const { state, presses } = openMap({ lakes: lake });
  await presses.onMapPress(point([-111.5, 45.5]));
  expect(state().pressedCoordinates).toEqual([-111.5, 45.5]);
  presses.onMapHydrologyPress(state().userSelectedStillWaterHydrology!, [-111.6, 45.6]);
  expect(state().pressedCoordinates).toEqual([-111.6, 45.6]);

  // One that a link opens is about itself.
  presses.onMapWaterPress(state().userSelectedHydrologyWater!);
  expect(state()).toMatchObject({ pressedCoordinates: null, userSelectedHydrologyWater: null });
});

test('a parcel opens with its owner, and the same touch opens nothing more', async () => {
  const { state, layers, presses } = openMap();
  layers.getState().setOverlayVisibilities((now) => ({ ...now, publicLand: true }));
  const parcel = point([0, 0], { ogc_fid: 12, owner: 'STATE OF MONTANA' });
  const touch = { features: [parcel], coordinates: { longitude: -111.5, latitude: 45.5 } };
  await Promise.all([presses.onParcelPress(touch), presses.onMapPress(point([-111.5, 45.5]))]);
  expect(state().activeDrawer).toMatchObject({
    type: 'location',
    coordinates: [-111.5, 45.5],
    parcels: [{ id: '12', classification: 'public' }],
  });
  expect(counted()).toEqual([['public_parcel', 'STATE OF MONTANA']]);

  vi.advanceTimersByTime(300);
  await presses.onMapPress(point([-111.7, 45.7]));
  expect(state().activeDrawer).toMatchObject({ coordinates: [-111.7, 45.7], parcels: undefined });
});

test('a lake under a parcel opens, and once', async () => {
  const { state, presses } = openMap({ lakes: lake });
  const touch = { features: [point([0, 0])], coordinates: { longitude: -111.5, latitude: 45.5 } };
  await Promise.all([presses.onParcelPress(touch), presses.onMapPress(point([-111.5, 45.5]))]);
  expect(state().activeDrawer).toMatchObject({ type: 'waterbody-v2', water: { uuid: 'lake' } });
  expect(counted()).toEqual([['lake', 'Ennis Lake']]);
});

test('tools take the taps: nothing opens while the user measures, places or saves an area', async () => {
  const { state, presses, services, camera } = openMap({ lakes: lake });
  const tap = point([-111.5, 45.5]);
  state().setMeasuring(true);
  await presses.onMapPress(tap);
  presses.onParcelPress({ features: [], coordinates: { longitude: 1, latitude: 1 } });
  expect(services.handleAddRoutePoint).toHaveBeenCalledExactlyOnceWith(tap);

  state().resetDrawers();
  state().setActiveDrawer({ type: 'offline-map' });
  await presses.onMapPress(tap);
  expect(state()).toMatchObject({ activeDrawer: { type: 'offline-map' }, selectedLocation: null });

  state().setActiveDrawer({ type: 'waypoint-create' });
  await presses.onMapPress(tap);
  expect(state().selectedLocation).toBe(tap);
  state().userLocationRef.current = { state: { coordinates: [-111.7, 45.7] } } as never;
  presses.onUserLocationPress();
  expect(state().selectedLocation?.geometry.coordinates).toEqual([-111.7, 45.7]);

  state().resetDrawers();
  await vi.runAllTimersAsync();
  camera.mockClear();
  state().setHazardPlacementVisible(true);
  presses.onPointPress(PointOfInterest.fromGeoJSON(tap), tap);
  await vi.runAllTimersAsync();
  expect([state().selectedPoint, camera.mock.calls]).toEqual([null, []]);

  state().resetDrawers();
  state().suppressDrawerOpens();
  await presses.onMapPress(tap);
  expect(state().activeDrawer).toBeNull();
});

test('a place from a water’s list leads back to the water, one from the map does not', () => {
  const { state, presses } = openMap();
  const feature = point([-111.5, 45.5], { id: 5, name: 'Ramp' });
  const poi = PointOfInterest.fromGeoJSON(feature);
  const water = { type: 'layers' } as const;
  state().setActiveDrawer(water);
  state().keepDrawerOpenRef.current = true;
  presses.onPointPress(poi, feature);
  expect(state().activeDrawer).toEqual({ type: 'poi-v2', poi, feature, openedFrom: water });

  presses.onPointPress(poi, feature);
  expect(state().activeDrawer).toEqual({ type: 'poi-v2', poi, feature, openedFrom: undefined });
  expect(state().selectedPointFeature).toBe(feature);
});

test.each([
  [{ id: 9 }, 4, '9'],
  [{}, 4, '4'],
  [{}, undefined, ''],
])('a tide station with %o and the id %s is station "%s"', (properties, id, stationId) => {
  const { state, presses } = openMap();
  presses.onTideStationPress({ ...point([-70, 43], properties), id });
  expect(state().activeDrawer).toMatchObject({ type: 'tide-station', stationId });
});

test('a hazard that is being reported moves to the tap', async () => {
  const { state, presses, camera } = openMap({ lakes: lake });
  presses.startHazardReport(point([-111.5, 45.5]), 'fab');
  await presses.onMapPress(point([-111.6, 45.6]));
  await vi.runAllTimersAsync();
  expect(state().activeDrawer).toMatchObject({ type: 'hazard-report', coordinates: [-111.6, 45.6] });
  expect(camera).toHaveBeenLastCalledWith(expect.objectContaining({ centerCoordinate: [-111.6, 45.6] }));
});

test('a wildfire, a cicada area and a paddle trail let go of the river that was tapped before', async () => {
  const { state, presses } = openMap({ finalTrailPoints: lake });
  for (const [press, type] of [
    [presses.handleWildfirePress, 'wildfire'],
    [presses.onCicadaPress, 'cicada'],
    [presses.onTDPaddleTrailPress, 'td-paddle-trail'],
  ] as const) {
    presses.onMapHydrologyPress({ name: 'Madison River' } as never, [-111, 45]);
    await press(route);
    expect(state()).toMatchObject({ activeDrawer: { type }, userSelectedHydrologyWater: null });
  }
});

test('a fire’s point opens its area, a paddle trail’s start the section that begins there', async () => {
  const area: Feature = { ...lake, geometry: { type: 'Polygon', coordinates: [] } };
  const section = { ...trail, properties: { route_id: 4, b: true } };
  const { state, presses } = openMap({ wildfirePerimeters: area, 'smoothedRoutes-912tv6': section });
  await presses.handleWildfirePress(point([-111, 45]));
  expect(state().activeDrawer).toEqual({ type: 'wildfire', wildfire: area });

  const start = point([-111, 45], { route_id: 4, sub_id: 'b' });
  await presses.onTDPaddleTrailStartPress(start);
  expect(state().activeDrawer).toEqual({ type: 'td-paddle-trail', startPoint: start, trail: section });
  await presses.onTDPaddleTrailEndPress(point([-112, 46], { route_id: 4, sub_id: 'a' }));
  expect(state().selectedFlatwaterRoute).toBe(section);
  const end = point([-112, 46], { route_id: 4, sub_id: 'b' });
  await presses.onTDPaddleTrailEndPress(end);
  await presses.onTDPaddleTrailStartPress(start);
  expect(state()).toMatchObject({ selectedWaterTrailStartPoint: start, selectedWaterTrailEndPoint: end });
});

test('a partner’s site and a catch replace what was open, and are counted', () => {
  const { state, presses } = openMap();
  const site = point([-111, 45], { project_name: 'Hat Creek' });
  const entry = { id: 5, location: JSON.stringify(site.geometry) } as never;
  presses.onLoggedCatchPress(entry, site);
  expect(state()).toMatchObject({
    activeDrawer: { type: 'journal-entry' },
    selectedPointFeature: { geometry: site.geometry },
  });
  presses.onCalTroutPress(site);
  expect(state()).toMatchObject({ activeDrawer: { type: 'caltrout', site }, selectedPointFeature: null });
  expect(counted()).toEqual([
    ['logged_catch', 'logged catch'],
    ['cal_trout_site', 'Hat Creek'],
  ]);
});
