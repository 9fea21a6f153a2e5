import type { ApolloClient } from '@apollo/client';
import { trackUser } from '@libs/data-access/experiments/trackUser';

import { createUserTracker } from './createUserTracker';
import type { AppUser } from './UserContext';

vi.mock('@libs/data-access/experiments/trackUser');

test('the services hear of each user in turn, once, and again after a failure', async () => {
  const told = vi.mocked(trackUser);
  const onTracked = vi.fn();
  const track = createUserTracker({} as ApolloClient, onTracked);
  const signIn = (uuid: string) => track({ uuid } as AppUser);
  const warn = vi.spyOn(console, 'warn').mockReturnValue();

  told.mockRejectedValueOnce(new Error('no signal'));
  for (const uuid of ['ada', 'ada', 'ada']) signIn(uuid);
  track(undefined);
  signIn('bo');
  track(undefined);
  signIn('bo');
  await vi.waitFor(() => expect(onTracked).toHaveBeenCalledTimes(3));
  expect(told.mock.calls.map(([{ uuid }]) => uuid)).toEqual(['ada', 'ada', 'bo', 'bo']);
  expect(warn).toHaveBeenCalledTimes(1);
});
