import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { clearRecordedCalls, recordedCalls } from '@libs/platform/services/recorder';
import { simulation } from '@libs/platform/simulator';
import { renderHook } from '@testing-library/react';
import { NEVER } from 'rxjs';

import { ampli } from '../ampli';
import { setSignedInUser } from '../client/session';
import { experiment, getFeatureFlag } from './experiment';
import { ExperimentContext } from './ExperimentContext';
import { useAmplitudeFeatureFlag, useAmplitudeFeatureFlagVariant } from './featureFlags';
import { trackUser } from './trackUser';

const read = (inProvider: boolean, isExperimentReady = true) =>
  renderHook(
    () => [
      useAmplitudeFeatureFlag('gillmark', true),
      useAmplitudeFeatureFlag('divo', true),
      useAmplitudeFeatureFlagVariant('my_waters_v2', 'control'),
      useAmplitudeFeatureFlagVariant('divo', 'control'),
    ],
    {
      wrapper: ({ children }) =>
        inProvider ? (
          <ExperimentContext value={{ experiment, isExperimentReady, updateCounter: 0 }}>
            {children}
          </ExperimentContext>
        ) : (
          children
        ),
    },
  ).result.current;

test('a flag is on when the service says exactly so', async () => {
  simulation.setState({ variants: { gillmark: 'on', divo: 'On' } });
  await experiment.start();
  expect(read(true)).toEqual([true, false, 'control', 'On']);
  expect(read(true, false).slice(2)).toEqual([undefined, undefined]);
  expect(read(false)).toEqual([true, true, undefined, undefined]);
  expect([getFeatureFlag('gillmark', false), getFeatureFlag('unknown', true)]).toEqual([true, true]);
});

test('every service learns who the user is, also without a signal', async () => {
  const sent: unknown[] = [];
  const link = new ApolloLink(({ variables }) => {
    sent.push(JSON.parse(variables.kochavaFields));
    return NEVER;
  });
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')));
  simulation.setState({ permissions: { location: 'limited', notifications: 'blocked', camera: 'granted' } });
  ampli.load({ environment: 'production' });

  const user = { uuid: 'u1', email: 'ann@tandrel.example', intercomHash: 'proof' };
  setSignedInUser('u1');
  await trackUser(user, new ApolloClient({ cache: new InMemoryCache(), link }));

  expect(sent).toMatchObject([
    { kochava_device_id: 'browser', device_ids: {}, att: false, origination_ip: '' },
  ]);
  expect(recordedCalls().map(({ service, call, args }) => [`${service} ${call}`, ...args])).toEqual([
    ['analytics init', undefined, expect.anything()],
    ['attribution registerIdentityLink', 'User ID', 'u1'],
    ['messaging setUser', { id: 'u1', email: 'ann@tandrel.example', firstName: '' }],
    ['supportChat setHash', 'proof'],
    [
      'analytics identify',
      {
        set: {
          att: false,
          kochava_device_id: 'browser',
          allow_location: true,
          allow_notifications: false,
          allow_camera: true,
        },
      },
      { user_id: 'u1' },
    ],
    ['supportChat logIn', { userId: 'u1', email: 'ann@tandrel.example' }],
  ]);
});

test('a user who signs out meanwhile is not introduced to the messages and the chat', async () => {
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')));
  clearRecordedCalls();
  setSignedInUser('u1');
  const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
  const tracked = trackUser({ uuid: 'u1', email: 'ann@tandrel.example' }, client);
  setSignedInUser(null);
  await tracked;
  expect([...recordedCalls('messaging'), ...recordedCalls('supportChat')]).toEqual([]);
});
