import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { deletedAccounts, setSignedInUser } from '@libs/data-access/client/session';
import { offlineManager, type OfflinePack } from '@libs/map-view';
import { simulation } from '@libs/platform/simulator';
import { render } from '@testing-library/react';

import { MapProvider } from './MapProvider';

test('an offline map goes on when its owner signs in and has a signal, for nobody else, and goes with their account', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const resume = vi.fn(async () => {});
  const pack = {
    name: 'Ennis',
    metadata: { owner: 'ada' },
    status: async () => ({ percentage: 45 }),
    resume,
  };
  vi.spyOn(offlineManager, 'getPacks').mockResolvedValue([pack as unknown as OfflinePack]);
  const signIn = async (user: string) => {
    setSignedInUser(null);
    setSignedInUser(user);
    await vi.advanceTimersByTimeAsync(10_000);
  };
  render(
    <ApolloProvider client={new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() })}>
      <MapProvider />
    </ApolloProvider>,
  );

  await signIn('ben');
  expect(resume).not.toHaveBeenCalled();
  simulation.setState({ online: false });
  await signIn('ada');
  expect(resume).not.toHaveBeenCalled();
  simulation.setState({ online: true });
  await vi.advanceTimersByTimeAsync(10_000);
  expect(resume).toHaveBeenCalledOnce();

  const deletePack = vi.spyOn(offlineManager, 'deletePack').mockResolvedValue();
  for (const gone of ['ben', 'ada']) deletedAccounts.send(gone);
  await vi.waitFor(() => expect(deletePack.mock.calls).toEqual([['Ennis']]));
});
