import { ampli } from '@libs/data-access/ampli';
import { Storage } from '@libs/data-access/storage/storage';
import type { PermissionStatus } from '@libs/platform/device/permissions';
import { useDialogs } from '@libs/platform/dialogs/dialogQueue';
import { backgroundLocation } from '@libs/platform/location/backgroundLocation';
import { pause } from '@libs/platform/pause';
import { setPosition, simulation } from '@libs/platform/simulator';
import { point } from '@turf/helpers';

import { readyBackgroundLocationService, startBackgroundLocationService } from './backgroundLocationService';
import { followWaypoints, getGeofences, hasGeofence, removeGeofence, setGeofence } from './geofences';

vi.mock('@libs/platform/device/platformName', () => ({ platformName: 'android', isBrowser: true }));
// As on a phone, which says a moment later that it has started.
vi.mock(import('@libs/platform/location/locationEngine'), async (original) => {
  const engine = await original();
  return {
    ...engine,
    startUpdates: (options) => engine.startUpdates(options).then(() => pause(5)),
    watchRegions: async (regions) => {
      if (regions.length && simulation.getState().permissions.locationAlways === 'blocked')
        throw new Error('Not allowed.');
      return engine.watchRegions(regions);
    },
  };
});

const geometry = JSON.stringify({ type: 'Point', coordinates: [-82, 35] });
const ramp = { id: 42, name: 'Old Mill', pointOfInterestType: { name: 'Boat Ramp' }, geometry };
const pin = { ...point([-82.345, 35.277]), properties: { name: 'Dropped Pin' } };

const identifiers = async () => (await getGeofences()).map(({ properties }) => properties?.id);
const alerts = () => useDialogs.getState().queue.map(({ title }) => title);
const closeAlert = () => useDialogs.getState().queue[0]?.close(0);
const answer = (locationAlways: PermissionStatus, notifications: PermissionStatus) =>
  simulation.setState({
    position: undefined,
    locationOff: false,
    permissions: {},
    answers: { locationAlways, notifications },
  });

ampli.load({ environment: 'production' });

beforeEach(async () => {
  await backgroundLocation.stop();
  await backgroundLocation.removeGeofences();
  useDialogs.setState({ queue: [] });
  Storage.setItem('GEOFENCE_BACKGROUND_ALERT_SHOWN', 'true');
  answer('granted', 'granted');
});

test.each<[string, Parameters<typeof setGeofence>, string, string, string]>([
  ['a place', [ramp], '42', 'Boat Ramp', 'Boat Ramp'],
  ['a waypoint', [null, null, { uuid: 'a1', title: 'Camp', geometry }], 'a1', 'Custom Point', 'Camp'],
  ['a dropped pin', [null, pin], '-82.345,35.277', 'Custom Point', 'Dropped Pin'],
])('%s has one pair of geofences, however often it is set', async (_, place, id, type, name) => {
  await setGeofence(...place);
  await setGeofence(...place);
  expect(await identifiers()).toEqual([`${id} - 600 feet - ${type}`, `${id} - 1200 feet - ${type}`]);
  expect((await backgroundLocation.getGeofences())[1]).toMatchObject({
    radius: 400,
    extras: { distance: 1200, name },
  });
  await removeGeofence(...place);
  expect(await identifiers()).toEqual([]);
});

test("a place without an id doesn't pass for another that has an alert", async () => {
  await setGeofence(ramp);
  const unknown = { id: Number.NaN, geometry };
  expect(hasGeofence([unknown], await getGeofences())).toBe(false);
  await removeGeofence(unknown);
  expect(await identifiers()).toHaveLength(2);
});

test('an alert goes as a whole, also after "always" was taken back', async () => {
  await setGeofence(ramp);
  await setGeofence(null, pin);
  simulation.setState({ permissions: { locationAlways: 'blocked' } });
  await removeGeofence(ramp);
  expect(await identifiers()).toEqual([expect.stringContaining('600'), expect.stringContaining('1200')]);
  expect(hasGeofence([ramp], await getGeofences())).toBe(false);
});

test('an alert follows its waypoint, and is not lost while the phone may watch none', async () => {
  const camp = { uuid: 'a1', title: 'Camp', geometry };
  const moved = { ...camp, title: 'Old camp', geometry: geometry.replace('35', '36') };
  const alert = async () =>
    (await backgroundLocation.getGeofences()).map(({ latitude, radius, extras }) => [
      latitude,
      radius,
      extras.name,
    ]);
  await setGeofence(null, null, camp);
  await setGeofence(ramp);
  simulation.setState({ permissions: { locationAlways: 'blocked' } });
  await expect(followWaypoints([moved])).rejects.toThrow('Not allowed.');
  expect(await alert()).toHaveLength(4);
  simulation.setState({ permissions: { locationAlways: 'granted' } });
  await followWaypoints([moved]);
  expect(await alert()).toEqual([
    [35, 200, 'Boat Ramp'],
    [35, 400, 'Boat Ramp'],
    [36, 200, 'Old camp'],
    [36, 400, 'Old camp'],
  ]);
});

test('tells when the user comes near', async () => {
  const events: unknown[] = [];
  const stop = backgroundLocation.onGeofence(({ extras }) => events.push(extras));
  await setGeofence(ramp);
  setPosition(-82, 35.01);
  setPosition(-82, 35.003);
  expect(events).toEqual([{ distance: 1200, name: 'Boat Ramp', poiId: 42 }]);
  stop();
});

test('tells at the return who has set the alert at the place itself', async () => {
  const events: unknown[] = [];
  const stop = backgroundLocation.onGeofence(({ extras }) => events.push(extras.distance));
  const leaveAndReturn = () => [35.01, 35.003, 35].forEach((latitude) => setPosition(-82, latitude));
  setPosition(-82, 35);
  await setGeofence(ramp);
  await pause(1); // the phone reports where it stands
  expect(events).toEqual([]);
  leaveAndReturn();
  expect(events).toEqual([1200, 600]);

  // Within the outer ring alone.
  setPosition(-82, 35.003);
  await setGeofence(ramp);
  await pause(1);
  leaveAndReturn();
  expect(events.slice(2)).toEqual([1200, 600]);
  stop();
});

test('explains itself once, before it asks for anything', async () => {
  Storage.removeItem('GEOFENCE_BACKGROUND_ALERT_SHOWN');
  const set = setGeofence(ramp);
  await vi.waitFor(() => expect(alerts()).toEqual(['Geofence Alert']));
  expect(simulation.getState().permissions).toEqual({});
  closeAlert();
  await set;
  await setGeofence(ramp);
  expect(alerts()).toEqual([]);
});

test.each([
  [
    'denied',
    'granted',
    'Always Allow Location Required',
    'Location always permission required for geofence alerts',
  ],
  ['granted', 'blocked', 'Notifications Required', 'Notification permission required for geofence alerts'],
] as const)('location %s, notifications %s: %s', async (location, notifications, title, message) => {
  answer(location, notifications);
  await expect(setGeofence(ramp)).rejects.toThrow(message);
  expect(alerts()).toEqual([title]);
  expect(await identifiers()).toEqual([]);
});

test.each([
  [{ uuid: 'a1', geometry: 'here' }, '[map] Failed to parse geometry for geofence: a1'],
  [{ uuid: 'a1' }, '[map] Missing coordinates for geofence: a1'],
])('refuses a waypoint without a place: %#', async (waypoint, message) => {
  await expect(setGeofence(null, null, waypoint)).rejects.toThrow(message);
});

test('an alert is watched also when the last other one fires and ends the watch meanwhile', async () => {
  const { addGeofences } = backgroundLocation;
  vi.spyOn(backgroundLocation, 'addGeofences').mockImplementationOnce(async (geofences) => {
    await backgroundLocation.stopGeofences();
    await addGeofences(geofences);
  });
  await setGeofence(ramp);
  expect((await backgroundLocation.getState()).enabled).toBe(true);
});

test('a recording goes on, with its settings, while a geofence is set', async () => {
  await readyBackgroundLocationService({ desiredAccuracy: 'Medium', distanceFilterMeters: 5 });
  simulation.setState({ permissions: { locationAlways: 'granted' } });
  expect(await startBackgroundLocationService()).toBe(true);
  await setGeofence(ramp);
  expect(await backgroundLocation.getState()).toMatchObject({
    enabled: true,
    trackingMode: 1,
    config: { accuracy: 'medium', distance: 5, stopAfterMinutes: 1440 },
  });
});

test('a watch for alerts that begins while a recording starts leaves that running', async () => {
  await readyBackgroundLocationService();
  simulation.setState({ permissions: { locationAlways: 'granted' } });
  const recording = startBackgroundLocationService();
  await pause(1);
  await startBackgroundLocationService(true);
  expect(await recording).toBe(true);
  expect(await backgroundLocation.getState()).toMatchObject({ enabled: true, trackingMode: 1 });
});

test('with location switched off, neither an alert nor a recording passes for started', async () => {
  simulation.setState({ locationOff: true, permissions: { locationAlways: 'granted' } });
  await expect(setGeofence(ramp)).rejects.toThrow('permission required');
  await expect(startBackgroundLocationService()).rejects.toThrow('Location services are off');
  expect(alerts()).toEqual(['Location Services Required', 'Location Services Required']);
  expect(await identifiers()).toEqual([]);
});

test('with an approximate position, neither does', async () => {
  simulation.setState({ permissions: { locationAlways: 'granted', location: 'limited' } });
  await expect(setGeofence(ramp)).rejects.toThrow('permission required');
  await expect(startBackgroundLocationService()).rejects.toThrow('permission required');
  expect(alerts()).toEqual(['Precise Location Required', 'Precise Location Required']);
  expect(await identifiers()).toEqual([]);
});

test('a phone at rest records again once it has left the spot', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  await backgroundLocation.erasePositions();
  await readyBackgroundLocationService();
  simulation.setState({ permissions: { locationAlways: 'granted' } });
  await startBackgroundLocationService();
  setPosition(-82, 35);
  vi.advanceTimersByTime(6 * 60_000);
  for (const latitude of [35.0002, 35.0004, 35.0006]) setPosition(-82, latitude); // 22 m apart
  vi.useRealTimers();
  expect((await backgroundLocation.getPositions()).map(({ coords }) => coords.latitude)).toEqual([
    35, 35.0004, 35.0006,
  ]);
});

test('nothing starts without the permission', async () => {
  await readyBackgroundLocationService();
  simulation.setState({ permissions: { locationAlways: 'denied' } });
  expect(await startBackgroundLocationService(true)).toBe(false);
  expect((await backgroundLocation.getState()).enabled).toBe(false);
});
