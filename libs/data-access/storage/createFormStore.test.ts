import { createFormStore } from './createFormStore';
import { forgetUser } from './forget';

test('each form keeps what was typed while another is open, and nothing outlasts a sign-out', async () => {
  const [store, open] = createFormStore({ title: '' });
  const [first, second] = [{}, {}];
  const fill = () => ({ title: 'New' });
  expect(open(first, fill)).toBe(true);
  const { uuid } = store.getState();
  store.setState({ title: 'Lunch rock' });
  open(second, fill);
  expect(store.getState()).toMatchObject({ title: 'New', uuid: expect.not.stringMatching(uuid!) });
  expect(open(first, fill)).toBe(false);
  expect(store.getState()).toMatchObject({ title: 'Lunch rock', uuid });

  await forgetUser();
  expect(store.getState().title).toBe('');
  expect(open(first, fill)).toBe(true);
});
