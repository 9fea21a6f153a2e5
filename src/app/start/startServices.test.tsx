import { Storage } from '@libs/data-access/storage/storage';
import { recordedCalls } from '@libs/platform/services/recorder';
import { render, waitFor } from '@testing-library/react';

import { App } from '@/app/App';

import { startServices } from './startServices';

vi.mock('expo-font', () => ({ useFonts: () => [true, null] }));

test('the services start in their order, then hear who the user is', async () => {
  const user = { uuid: 'ada', id: '1', email: 'ada@tandrel.example', firstName: 'Ada' };
  Storage.setItem('accessToken', `e30.${btoa(JSON.stringify({ uuid: 'ada' }))}.`);
  Storage.setItem('user', JSON.stringify(user));
  vi.stubGlobal('fetch', () => Promise.reject(new Error('no signal')));
  vi.spyOn(console, 'warn').mockImplementation(() => undefined);

  startServices();
  render(<App />);

  const calls = () => recordedCalls().map(({ service, call }) => `${service} ${call}`);
  await waitFor(() => expect(calls()).toContain('supportChat logIn'));
  expect(calls()).toEqual([
    'crashReports start',
    'analytics init',
    'attribution start',
    'analytics track',
    'messaging logCustomEvent',
    'supportChat start',
    'crashReports setUser',
    'attribution registerIdentityLink',
    'messaging setUser',
    'supportChat setHash',
    'analytics identify',
    'supportChat logIn',
  ]);
});
