import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { FETCH_WATER } from '@libs/data-access/operations/waters';
import { createObservable } from '@libs/platform/observable';
import { act, screen } from '@testing-library/react';
import { ask, connectBackend } from '@testing/backend';
import { openScreen, renderScreens } from '@testing/renderScreens';
import { useLayoutEffect } from 'react';
import { Text } from 'react-native';

import type { MapContextValue, MapStore } from '@/map/state/createMapStore';
import { useMapStore } from '@/map/state/MapContext';
import { MapProvider } from '@/map/state/MapProvider';

import { type OnMap, useOpenOnMap } from './openOnMap';

let client: ApolloClient;
let map: MapStore;
let open: (target: OnMap) => Promise<{ is: string }>;

const Home = () => {
  const tools = [useApolloClient(), useMapStore(), useOpenOnMap()] as const;
  useLayoutEffect(() => {
    [client, map, open] = tools;
  });
  return null;
};

/** With the map behind a tab of its own, as in the app. */
const start = async () => {
  const backend = connectBackend();
  const screens = { Home, Journal: () => null, Dashboard: () => <Text>The map</Text> };
  await renderScreens(screens, { providers: [MapProvider] });
  return backend;
};

const hazard: Partial<MapContextValue> = { hazardPlacementVisible: true };
test.each<[string, () => unknown, string]>([
  ['waits', () => undefined, 'open'],
  ['closes a drawer', () => map.getState().resetDrawers(), 'open'],
  ['opens a drawer', () => map.getState().setActiveDrawer({ type: 'layers' }), 'left'],
  ['measures a route', () => map.getState().setMeasuring(true), 'left'],
  ['places a hazard', () => map.setState(hazard), 'left'],
  ['opens another screen', () => openScreen('Journal'), 'left'],
  ['asks for something else', () => void open({ kind: 'water', id: '987654' }), 'left'],
])('who %s meanwhile is shown the map only if they still wait for it', async (_, goOn, outcome) => {
  await start();
  const backend = fetch;
  const isAnswered = createObservable(false);
  vi.stubGlobal('fetch', async (...request: Parameters<typeof fetch>) => {
    await isAnswered.until(true);
    return backend(...request);
  });
  const answer = open({ kind: 'place', id: '1' });
  await act(async () => goOn());
  isAnswered.set(true);
  await act(async () => expect(await answer).toEqual({ is: outcome }));
  expect(!!screen.queryByText('The map')).toBe(outcome === 'open');
});

test('without a signal a water that was tapped opens by either of its ids, and nothing waits for another', async () => {
  const backend = await start();
  const { uuid } = await ask('{ bodyOfWater(id: 1) { uuid } }');
  await client.query({ query: FETCH_WATER, variables: { id: '1', uuid } });
  backend.setOnline(false);
  const answers: string[] = [];
  await act(async () => {
    for (const id of ['1', uuid, '2']) answers.push((await open({ kind: 'water', id })).is);
  });
  expect(answers).toEqual(['open', 'open', 'offline']);
});
