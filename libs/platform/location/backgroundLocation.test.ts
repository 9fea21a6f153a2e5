import { crossedGeofences, setPosition, simulation } from '../simulator';
import { backgroundLocation, type Geofence } from './backgroundLocation';

const fence = (identifier: string, latitude: number): Geofence => ({
  identifier,
  latitude,
  longitude: -82,
  radius: 200,
  notifyOnEntry: true,
  notifyOnExit: true,
  extras: { name: identifier },
});

beforeEach(async () => {
  await backgroundLocation.stop();
  await backgroundLocation.erasePositions();
  await backgroundLocation.removeGeofences();
  await backgroundLocation.configure({ notification: { title: '', text: '' }, stopAfterMinutes: 60 });
});

test('a walk is recorded and kept until it is erased', async () => {
  setPosition(-82, 35);
  await backgroundLocation.start();
  expect(await backgroundLocation.getState()).toMatchObject({ enabled: true, trackingMode: 1 });
  setPosition(-82, 35.01);
  setPosition(-82, 35.02);
  await backgroundLocation.stop();
  setPosition(-82, 35.03);

  const latitudes = (await backgroundLocation.getPositions()).map(({ coords }) => coords.latitude);
  expect(latitudes).toEqual([35.01, 35.02]);
  expect(await backgroundLocation.getOdometer()).toBeCloseTo(1112, 0);
  await backgroundLocation.erasePositions();
  expect(await backgroundLocation.countPositions()).toBe(0);
});

test('a phone whose clock is days behind the satellites records all the same', async () => {
  setPosition(-82, 35);
  const position = { ...simulation.getState().position! };
  vi.setSystemTime(Date.now() - 2 * 86_400_000);
  onTestFinished(() => void vi.useRealTimers());
  await backgroundLocation.start();
  simulation.setState({ position });
  expect(await backgroundLocation.countPositions()).toBe(1);
});

test('a damaged position costs only itself', async () => {
  await backgroundLocation.configure({
    notification: { title: '', text: '' },
    stopAfterMinutes: 60,
    stationary: { afterMinutes: 5, radius: 25 },
  });
  await backgroundLocation.start();
  setPosition(-82, 35.01);
  setPosition(-82, 35.02);
  const keys = Object.keys(localStorage).filter((key) => key.startsWith('background-positions'));
  localStorage.setItem(keys.at(-1)!, '{"coords":{"lat');
  setPosition(-82, 35.03);
  const latitudes = (await backgroundLocation.getPositions()).map(({ coords }) => coords.latitude);
  expect(latitudes).toEqual([35.01, 35.03]);
});

test('a phone that fills up records nothing once the recording has ended, or could not start', async () => {
  const fillPhone = () =>
    vi.spyOn(localStorage, 'setItem').mockImplementation((key) => {
      if (key.endsWith('mode')) throw new Error('Full.');
    });
  const seen = vi.fn();
  const stop = backgroundLocation.onPosition(seen);
  const full = fillPhone();
  await expect(backgroundLocation.start()).rejects.toThrow('Full.');
  setPosition(-82, 35.01);
  full.mockRestore();

  await backgroundLocation.start();
  const fullAgain = fillPhone();
  await expect(backgroundLocation.startGeofences()).rejects.toThrow('Full.');
  setPosition(-82, 35.02);
  fullAgain.mockRestore();
  expect(seen).not.toHaveBeenCalled();
  stop();
});

test('what found no room is stored when the user comes back, though no other position follows', async () => {
  const full = vi.spyOn(localStorage, 'setItem').mockImplementation(() => {
    throw new Error('Full.');
  });
  setPosition(-82, 35);
  await backgroundLocation.recordPosition();
  full.mockRestore();
  simulation.setState({ appState: 'background' });
  simulation.setState({ appState: 'active' });
  expect(Object.keys(localStorage).some((key) => key.startsWith('background-positions'))).toBe(true);
});

test('a geofence tells of a change only', async () => {
  const events: string[] = [];
  const stop = backgroundLocation.onGeofence(({ action, extras }) => events.push(`${action} ${extras.name}`));
  await backgroundLocation.startGeofences();
  await backgroundLocation.addGeofences([fence('dam', 35), fence('ramp', 35.1)]);

  setPosition(-82, 35.05); // outside both: nobody left anything
  expect(events).toEqual([]);
  setPosition(-82, 35.0001);
  setPosition(-82, 35.0002);
  await backgroundLocation.startGeofences(); // the phone repeats where it stands
  crossedGeofences.send({ identifier: 'dam', inside: true });
  setPosition(-82, 35.05);
  expect(events).toEqual(['ENTER dam', 'EXIT dam']);

  const full = vi.spyOn(localStorage, 'setItem').mockImplementation(() => {
    throw new Error('Full.');
  });
  setPosition(-82, 35.1);
  full.mockRestore();
  expect(events.slice(2)).toEqual(['ENTER ramp']);

  await backgroundLocation.removeGeofences(['ramp']);
  setPosition(-82, 35.1);
  expect(events).toHaveLength(3);
  stop();
});

test('more geofences than the phone watches are refused, and the others stay', async () => {
  await backgroundLocation.addGeofences([fence('first', 35)]);
  const many = Array.from({ length: 20 }, (_, index) => fence(`${index}`, 36));
  await expect(backgroundLocation.addGeofences(many)).rejects.toThrow('at most 20');
  expect(await backgroundLocation.getGeofences()).toEqual([fence('first', 35)]);
});
