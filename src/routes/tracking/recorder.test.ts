import { initializeApolloClient } from '@libs/data-access/client/initializeApolloClient';
import { currentJournal } from '@libs/data-access/client/journal';
import { onLoss } from '@libs/data-access/client/losses';
import { deletedAccounts, setSignedInUser, userSignsOut } from '@libs/data-access/client/session';
import { AUTH_KEY, PENDING_JOURNAL_FOR_ROUTE } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { useDialogs } from '@libs/platform/dialogs/dialogQueue';
import { backgroundLocation } from '@libs/platform/location/backgroundLocation';
import { pause } from '@libs/platform/pause';
import { setPosition, simulation } from '@libs/platform/simulator';
import { ask, connectBackend, sampleUser, tokenFor } from '@testing/backend';

import { TRACKING_STORAGE_KEY } from '@/routes/model/trackingStorageKey';

import { createRecorder, type Recorder } from './createRecorder';
import { saveTrack } from './saveTrack';
import { elapsedTime } from './session';
import { PADDLING_PRESET } from './trackingConfig';

let backend: ReturnType<typeof connectBackend>;
let samples: string[];
let recorder: Recorder;
let close = () => {};
let told: string[];
let stopTelling = () => {};

/** The app ends wherever it is, and starts again over what the phone has kept. */
const restart = async () => {
  close();
  recorder = createRecorder(PADDLING_PRESET);
  close = recorder.open();
  await pause(10);
};

const now = () => recorder.session.getState();
const latitudes = () => now().routeLine?.geometry.coordinates.map(([, latitude]) => latitude);
const moveTo = async (latitude: number) => {
  await pause(5);
  setPosition(-111, latitude);
  await pause(5);
};
const save = async () => (await saveTrack(await initializeApolloClient(), recorder))?.route;
const allRoutes = (): Promise<{ uuid: string }[]> => ask('{ routes { uuid geom { coordinates } } }');
const routesOnServer = async () => (await allRoutes()).filter(({ uuid }) => !samples.includes(uuid));
const answerDialog = async (title: string, button: number) => {
  await vi.waitFor(() => expect(useDialogs.getState().queue[0]?.title).toBe(title));
  useDialogs.getState().queue[0]!.close(button);
};
const record = async () => {
  await recorder.startRecording();
  await moveTo(45.01);
  await recorder.pauseRecording();
};

beforeEach(async () => {
  close();
  stopTelling();
  await backgroundLocation.stop();
  await backgroundLocation.removeGeofences();
  localStorage.clear();
  useDialogs.setState({ queue: [] });
  simulation.setState({ permissions: {}, answers: {}, locationOff: false, appState: undefined });
  backend = connectBackend();
  samples = (await allRoutes()).map(({ uuid }) => uuid);
  Storage.setItem(AUTH_KEY, tokenFor(sampleUser()));
  setSignedInUser('ada');
  setPosition(-111, 45);
  told = [];
  stopTelling = onLoss((text) => told.push(text));
  await restart();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/** What is as long as a track finds no room any more. */
const fillPhoneButForNotes = () => {
  const { setItemOrThrow } = Storage;
  return vi.spyOn(Storage, 'setItemOrThrow').mockImplementation((key, value) => {
    if (value.includes('coordinates')) throw new Error('Full.');
    setItemOrThrow(key, value);
  });
};

const day: [string, () => unknown][] = [
  ['start', () => recorder.startRecording()],
  ['paddle', () => moveTo(45.01)],
  ['pause', () => recorder.pauseRecording()],
  ['resume', () => recorder.resumeRecording()],
  ['paddle on', () => moveTo(45.02)],
  ['pause again', () => recorder.pauseRecording()],
];

test.each(day.map(([name]) => name))(
  'the app ends after "%s", and the same track is saved once',
  async (last) => {
    for (const [name, step] of day) {
      await step();
      if (name !== last) continue;
      await pause(5);
      const { state, startedAt, pausedAt, totalPauseDurationMs, routeUuid } = now();
      await restart();
      expect(now()).toMatchObject({ state, startedAt, pausedAt, totalPauseDurationMs, routeUuid });
    }
    expect(latitudes()).toEqual([45, 45.01, 45.02]);
    await save();
    await restart();
    expect(now().state).toBe('IDLE');
    expect(await routesOnServer()).toMatchObject([
      {
        geom: {
          coordinates: [
            [-111, 45],
            [-111, 45.01],
            [-111, 45.02],
          ],
        },
      },
    ]);
    expect(await backgroundLocation.countPositions()).toBe(0);
  },
);

test('the app ends while it saves: the track is back, and saving again makes no second route', async () => {
  await record();
  // The route arrives, but the phone never hears of it.
  vi.spyOn(recorder, 'completeSave').mockReturnValue(false);
  await save();
  await restart();
  expect(now().state).toBe('PAUSED');
  expect(latitudes()).toEqual([45, 45.01]);
  await save();
  expect(backend.sent('CreateRoute')).toHaveLength(2);
  expect(await routesOnServer()).toHaveLength(1);
});

test('the app ends right after "Save": the route is saved, and what is recorded next is another', async () => {
  await record();
  backend.setOnline(false);
  vi.spyOn(recorder, 'completeSave').mockReturnValue(false);
  await save();
  await restart();
  await recorder.resumeRecording();
  expect(now().state).toBe('IDLE');
  await moveTo(45.02);
  await record();
  expect(latitudes()).toEqual([45.02, 45.01]);
  backend.setOnline(true);
  await save();
  await vi.waitFor(async () => expect(await routesOnServer()).toHaveLength(2));
});

test('a save that is refused at once, or finds no room, keeps the track', async () => {
  await record();
  const recover = backend.refuse('CreateRoute');
  expect(await save()).toBeUndefined();
  expect(now().state).toBe('PAUSED');

  recover();
  const full = fillPhoneButForNotes();
  await save();
  await answerDialog('Error', 0);
  expect(latitudes()).toEqual([45, 45.01]);

  full.mockRestore();
  expect(await save()).toMatchObject({ data: '{"type":"tracked"}' });
  await restart();
  expect(now().state).toBe('IDLE');
  expect(await routesOnServer()).toHaveLength(1);
});

test('a track saved without a signal and refused later comes back, after the recording that runs by then', async () => {
  await record();
  const { routeUuid, stats } = now();
  backend.setOnline(false);
  expect(await save()).toMatchObject({ uuid: routeUuid });
  await restart();
  await recorder.startRecording();
  await moveTo(46);

  const recover = backend.refuse('CreateRoute', { createRoute: null });
  backend.setOnline(true);
  await vi.waitFor(() => expect(currentJournal()).toEqual({}));
  await restart();
  expect(now().state).toBe('RECORDING');
  recorder.discardRouteSilently();
  await vi.waitFor(() => expect(now()).toMatchObject({ state: 'PAUSED', routeUuid }));
  expect(now().stats.distanceMiles).toBe(stats.distanceMiles);

  await recorder.resumeRecording();
  await moveTo(46.01);
  await recorder.pauseRecording();
  await restart();
  expect(latitudes()).toEqual([45, 45.01, 46, 46.01]);
  recover();
  await save();
  await restart();
  expect(now().state).toBe('IDLE');
  expect(await routesOnServer()).toMatchObject([{ uuid: routeUuid }]);
});

test('on a full phone a refused track stays in the journal until there is room to bring it back', async () => {
  await record();
  const { routeUuid } = now();
  backend.setOnline(false);
  await save();
  const full = fillPhoneButForNotes();
  backend.refuse('CreateRoute');
  backend.setOnline(true);
  await vi.waitFor(() => expect(backend.sent('CreateRoute')).toHaveLength(1));
  await restart();
  expect(now().state).toBe('IDLE');
  expect(Object.keys(currentJournal())).toHaveLength(1);
  expect(told).toEqual([]);

  full.mockRestore();
  backend.setOnline(false);
  backend.setOnline(true);
  await vi.waitFor(() => expect(now()).toMatchObject({ state: 'PAUSED', routeUuid }));
  expect(latitudes()).toEqual([45, 45.01]);
  expect(currentJournal()).toEqual({});
  expect(told).toEqual([expect.stringMatching(/^Failed.*\nYour recording is kept/s)]);
});

test('a track of one position is too short, and nothing is sent', async () => {
  await recorder.startRecording();
  await recorder.pauseRecording();
  await save();
  await answerDialog('Not enough data', 0);
  expect(now().state).toBe('PAUSED');
  expect(backend.sent('CreateRoute')).toEqual([]);
});

test('discarding asks first, ends for good, and goes back to watching the alerts', async () => {
  const fence = { identifier: 'camp', longitude: 0, latitude: 0, radius: 100 };
  await backgroundLocation.addGeofences([{ ...fence, notifyOnEntry: true, notifyOnExit: false, extras: {} }]);
  await record();
  await Promise.all([recorder.discardRoute(), answerDialog('Discard Route', 0)]);
  expect(now().state).toBe('PAUSED');
  await Promise.all([recorder.discardRoute(), answerDialog('Discard Route', 1)]);
  await restart();
  expect(now().state).toBe('IDLE');
  expect(await backgroundLocation.getState()).toMatchObject({ enabled: true, trackingMode: 0 });
});

test('the cleanup after one recording leaves the next one running', async () => {
  await record();
  vi.spyOn(backgroundLocation, 'getGeofences').mockImplementation(() => pause(30).then(() => []));
  recorder.discardRouteSilently();
  await pause(5);
  await recorder.startRecording();
  await pause(50);
  expect(await backgroundLocation.getState()).toMatchObject({ enabled: true, trackingMode: 1 });
});

test('positions that cannot be read are neither given up nor erased, however often a start tries', async () => {
  await record();
  const broken = vi.spyOn(backgroundLocation, 'getPositions').mockRejectedValue(new Error('Busy.'));
  await restart();
  expect(now().state).toBe('IDLE');
  await Promise.all([recorder.startRecording(), answerDialog("Recording couldn't start", 0)]);
  expect(now().state).toBe('IDLE');
  broken.mockRestore();
  await recorder.startRecording();
  expect(now().state).toBe('PAUSED');
  expect(latitudes()).toEqual([45, 45.01]);
});

test('a record of an older app is taken over, without what the phone found long before it', async () => {
  await backgroundLocation.erasePositions();
  const start = Date.now();
  for (const [second, latitude] of [
    [-31, 44],
    [-29, 45],
    [1, 45.01],
  ] as const) {
    vi.setSystemTime(start + second * 1000);
    setPosition(-111, latitude);
    await backgroundLocation.recordPosition();
  }
  Storage.setItem(
    'td-route-tracking',
    JSON.stringify({ state: 'PAUSED', startedAt: new Date(start).toISOString() }),
  );
  Storage.setItem(PENDING_JOURNAL_FOR_ROUTE, JSON.stringify({ uuid: 'trip', ts: start + 9 }));
  await restart();
  expect(latitudes()).toEqual([45, 45.01]);
  expect(now()).toMatchObject({ routeUuid: expect.any(String), tripUuid: 'trip' });

  Storage.setItem(TRACKING_STORAGE_KEY, '{broken');
  await restart();
  expect(Storage.getItem(TRACKING_STORAGE_KEY)).toBeNull();
});

test('on a phone whose clock is fast the whole route is there, also after a restart', async () => {
  const satellites = Date.now();
  vi.setSystemTime(satellites + 600_000);
  await recorder.startRecording();
  const { coords } = simulation.getState().position!;
  for (const minute of [1, 2, 3]) {
    const timestamp = new Date(satellites + minute * 60_000).toISOString();
    simulation.setState({ position: { coords: { ...coords, latitude: 45 + minute / 100 }, timestamp } });
    await pause(5);
  }
  await recorder.pauseRecording();
  expect(latitudes()).toEqual([45, 45.01, 45.02, 45.03]);
  await restart();
  // The first position could be an old one.
  expect(latitudes()).toEqual([45.01, 45.02, 45.03]);
  const { startTime, endTime } = (await save())!;
  expect(Date.parse(endTime) - Date.parse(startTime!)).toBe(120_000);
});

test('without the permission a resume shows the way to the settings, and stays paused', async () => {
  await record();
  const { pausedAt } = now();
  simulation.setState({ permissions: { locationAlways: 'blocked' } });
  await Promise.all([recorder.resumeRecording(), answerDialog('Background Location Required', 0)]);
  expect(now()).toMatchObject({ state: 'PAUSED', pausedAt });
});

test('a session that ends by itself stops nothing, and the track waits for its owner while a friend records', async () => {
  await recorder.startRecording('trip');
  setSignedInUser(null);
  await moveTo(45.01);
  await restart();
  await moveTo(45.02);
  expect(now().state).toBe('RECORDING');

  setSignedInUser('grace');
  await pause(10);
  expect(now().state).toBe('IDLE');
  await record();
  expect(latitudes()).toEqual([45.02, 45.01]);
  await save();

  setSignedInUser('ada');
  await vi.waitFor(() => expect(now()).toMatchObject({ state: 'PAUSED', owner: 'ada', tripUuid: 'trip' }));
  await restart();
  expect(latitudes()).toEqual([45, 45.01, 45.02]);
  await save();
  await restart();
  expect(now().state).toBe('IDLE');
  expect(await routesOnServer()).toHaveLength(2);
});

test('who signs out while they record finds the track paused where they left', async () => {
  await recorder.startRecording();
  await moveTo(45.01);
  userSignsOut.send();
  setSignedInUser(null);
  await moveTo(45.02);
  setSignedInUser('ada');
  expect(now().state).toBe('PAUSED');
  expect(latitudes()).toEqual([45, 45.01]);
});

test('a deleted account takes its tracks along', async () => {
  await record();
  setSignedInUser('ben');
  await vi.waitFor(() => expect(now().state).toBe('IDLE'));
  await record();
  for (const user of ['ada', 'ben']) deletedAccounts.send(user);
  await restart();
  setSignedInUser('ada');
  await pause(10);
  expect([now().state, Storage.getItem('refused-tracks')]).toEqual(['IDLE', null]);
});

const fillPhone = () =>
  vi.spyOn(localStorage, 'setItem').mockImplementation(() => {
    throw new Error('Full.');
  });

test('a full phone costs no position, also when the app restarts on it, and its user is told once', async () => {
  await recorder.startRecording();
  const full = fillPhone();
  for (let step = 1; step <= 10; step++) await moveTo(45 + step / 100);
  full.mockRestore();
  await moveTo(45.2);
  expect(told).toEqual([expect.stringContaining('Your phone is full.')]);

  const fullAgain = fillPhone();
  await restart();
  expect(now().state).toBe('RECORDING');
  fullAgain.mockRestore();
  await moveTo(45.3);
  await restart();
  expect(latitudes()).toHaveLength(13);
});

test.each([
  ['for long texts', fillPhoneButForNotes],
  ['for anything', fillPhone],
])('without room %s, a track stays where it is while somebody else uses the phone', async (_, fill) => {
  await recorder.startRecording();
  await moveTo(45.01);
  const full = fill();
  setSignedInUser('grace');
  expect(now().state).toBe('IDLE');
  await Promise.all([recorder.startRecording(), answerDialog("Recording couldn't start", 0)]);
  await moveTo(46);
  setSignedInUser('ada');
  await vi.waitFor(() => expect(now()).toMatchObject({ state: 'PAUSED', owner: 'ada' }));
  expect(latitudes()).toEqual([45, 45.01]);

  setSignedInUser('grace');
  full.mockRestore();
  await record();
  expect(now().owner).toBe('grace');
  recorder.discardRouteSilently();
  await restart();
  setSignedInUser('ada');
  await vi.waitFor(() => expect(now()).toMatchObject({ state: 'PAUSED', owner: 'ada' }));
  expect(latitudes()).toEqual([45, 45.01]);
});

test('of a full phone each user is told for each route', async () => {
  const paddleOnFullPhone = async () => {
    const full = fillPhone();
    await moveTo(45.5);
    full.mockRestore();
    await moveTo(45.6);
  };
  await record();
  setSignedInUser('grace');
  await vi.waitFor(() => expect(now().state).toBe('IDLE'));
  await recorder.startRecording();
  await paddleOnFullPhone();
  recorder.discardRouteSilently();
  setSignedInUser('ada');
  await vi.waitFor(() => expect(now().state).toBe('PAUSED'));
  await recorder.resumeRecording();
  await paddleOnFullPhone();
  expect(told).toHaveLength(2);
});

test.each(['open', 'closed'])(
  'after a day the recording is paused, and the way home is no part of it (app: %s)',
  async (app) => {
    await recorder.startRecording();
    await moveTo(45.01);
    const elapsed = Date.now() - Date.parse(now().startedAt!);
    if (app === 'closed') close();
    vi.setSystemTime(Date.now() + 25 * 60 * 60 * 1000);
    if (app === 'open') await recorder.pauseRecording();
    await restart();
    await moveTo(46);
    expect(now().state).toBe('PAUSED');
    expect(latitudes()).toEqual([45, 45.01]);
    expect(elapsedTime(now(), Date.now())).toBeLessThanOrEqual(elapsed);
    expect(told).toEqual([expect.stringContaining('paused after 24 hours')]);
  },
);

test.each([
  [
    "Recording couldn't start",
    () => vi.spyOn(backgroundLocation, 'start').mockRejectedValue(new Error('Full.')),
  ],
  ['Location Services Required', () => simulation.setState({ locationOff: true })],
  ['Background Location Required', () => simulation.setState({ permissions: { locationAlways: 'blocked' } })],
])('a start that fails says "%s", and nothing else', async (title, breakIt) => {
  breakIt();
  await Promise.all([recorder.startRecording(), answerDialog(title, 0)]);
  expect(useDialogs.getState().queue).toEqual([]);
  expect(now().state).toBe('IDLE');
});

test('nothing is drawn while the app is hidden, and all of it at the return', async () => {
  await recorder.startRecording();
  simulation.setState({ appState: 'background' });
  const seen = vi.fn();
  recorder.session.subscribe(seen);
  vi.useFakeTimers({ toFake: ['setInterval', 'Date'] });
  for (let step = 1; step <= 3; step++) {
    setPosition(-111, 45 + step / 100);
    vi.advanceTimersByTime(2000);
  }
  expect(seen).not.toHaveBeenCalled();
  simulation.setState({ appState: 'active' });
  expect(latitudes()).toEqual([45, 45.01, 45.02, 45.03]);
});
