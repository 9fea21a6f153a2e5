import type { startPhone } from './startPhone';
import type { NativeView } from './views';

/** Somebody who looks at the phone, touches it and waits. */
export const createUser = ({ app, views, problems, rest }: ReturnType<typeof startPhone>) => {
  const until = async <Found>(what: string, find: () => Found) => {
    for (const end = Date.now() + 30_000; Date.now() < end && problems.length === 0; await rest()) {
      const found = find();
      if (found) return found;
    }
    throw new Error(`${what} never came.`);
  };
  const byId = (testID: string) =>
    until(testID, () => views.all().find(({ props }) => props.testID === testID));
  const says =
    (name: string) =>
    ({ props }: NativeView) =>
      props.text === name || props.accessibilityLabel === name;
  const shows = (name: string) => views.all().some(says(name));
  const press = async (name: string) => {
    const find = () =>
      views.all().findLast((view) => view.props.onClick && views.all([view]).some(says(name)));
    views.send(await until(name, find), 'topClick');
  };

  /** As the sample user, and past the first steps. */
  const signIn = async () => {
    app.navigationRef.navigate('Landing', { screen: 'Login' });
    const type = async (id: string, text: string) =>
      views.send(await byId(id), 'topChange', { text, eventCount: 1 });
    await type('LOGIN.EMAIL_INPUT', 'paddler@tandrel.example');
    await type('LOGIN.PASSWORD_INPUT', 'river-time');
    views.send(await byId('LOGIN.PASSWORD_INPUT'), 'topSubmitEditing');
    for (const answer of ['I want to find places to paddle', 'Continue', 'Canoe', 'Finish'])
      await press(answer);
    await until('The hint', () => shows('Start by tapping the map or searching for a water to save.'));
    views.send(await byId('MAP.VIEW'), 'topTouchEnd', { touches: [], changedTouches: [] });
  };

  return { until, shows, press, signIn };
};
