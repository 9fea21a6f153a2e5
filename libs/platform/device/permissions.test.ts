import { useDialogs } from '../dialogs/dialogQueue';

const asked: string[] = [];
const answer = (name: string) => async () => {
  asked.push(name);
  return { status: 'granted', granted: true, canAskAgain: true };
};

vi.doMock('react-native', () => ({ Platform: { OS: 'android', Version: 35 }, PermissionsAndroid: {} }));
vi.doMock('expo-tracking-transparency', () => ({
  getTrackingPermissionsAsync: null,
  requestTrackingPermissionsAsync: null,
}));
vi.doMock('expo-location', () => ({
  getForegroundPermissionsAsync: answer('check'),
  requestForegroundPermissionsAsync: answer('while in use'),
  getBackgroundPermissionsAsync: async () => ({ status: 'undetermined', granted: false, canAskAgain: true }),
  requestBackgroundPermissionsAsync: answer('always'),
}));

test.each([
  ['OK', 'granted', ['while in use', 'always']],
  ['Cancel', 'denied', ['while in use']],
])(
  'Android gives its reason before the first question about "always": %s',
  async (button, status, questions) => {
    const phone = './permissions.ts'; // with its ending, or else it is the browser's twin
    const { requestPermission } = (await import(phone)) as typeof import('./permissions');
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
