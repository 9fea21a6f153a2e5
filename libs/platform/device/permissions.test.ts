import { useDialogs } from '../dialogs/dialogQueue';
import { simulation } from '../simulator';

const asked: string[] = [];
const answer = (name: string) => async () => {
  asked.push(name);
  return { status: 'granted', granted: true, canAskAgain: true };
};

const Platform = { OS: 'android', Version: 35 };
/** As on Android 14: where photos were taken is only asked together with the photos themselves. */
const requestMultiple = async (names: string[]) => {
  const answered = names.includes('android.permission.READ_MEDIA_IMAGES') ? 'granted' : 'denied';
  return Object.fromEntries(names.map((name) => [name, answered]));
};
vi.doMock('react-native', () => ({ Platform, PermissionsAndroid: { requestMultiple } }));
vi.doMock('expo-tracking-transparency', () => ({
  getTrackingPermissionsAsync: null,
  requestTrackingPermissionsAsync: answer('tracking'),
}));
vi.doMock('expo-location', () => ({
  getForegroundPermissionsAsync: answer('check'),
  requestForegroundPermissionsAsync: answer('while in use'),
  getBackgroundPermissionsAsync: async () => ({ status: 'undetermined', granted: false, canAskAgain: true }),
  requestBackgroundPermissionsAsync: answer('always'),
}));

const phone = './permissions.ts'; // with its ending, or else it is the browser's twin
const load = (): Promise<typeof import('./permissions')> => import(phone);

test.each([
  ['OK', 'granted', ['while in use', 'always']],
  ['Cancel', 'denied', ['while in use']],
])(
  'Android gives its reason before the first question about "always": %s',
  async (button, status, questions) => {
    const { requestPermission } = await load();
    asked.length = 0;
    const result = requestPermission('locationAlways', {
      title: 'Why',
      message: '',
      accept: 'OK',
      refuse: 'Cancel',
    });
    const reason = await vi.waitUntil(() => useDialogs.getState().queue[0]);
    expect(asked).toEqual(['while in use']);
    reason.close(reason.buttons.findIndex(({ text }) => text === button));
    expect(await result).toBe(status);
    expect(asked).toEqual(questions);
  },
);

test('Android 14 lets the app read where photos were taken', async () => {
  const { requestPermission } = await load();
  expect(await requestPermission('photoLocations')).toBe('granted');
});

test('iPhones ask about tracking once the app is in front', async () => {
  const { requestPermission } = await load();
  Platform.OS = 'ios';
  asked.length = 0;
  simulation.setState({ appState: 'inactive' });
  const result = requestPermission('tracking');
  expect(asked).toEqual([]);
  simulation.setState({ appState: 'active' });
  expect(await result).toBe('granted');
  expect(asked).toEqual(['tracking']);
});
