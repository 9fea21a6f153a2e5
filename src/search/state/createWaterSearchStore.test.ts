import type { ApolloClient } from '@apollo/client';
import { expect, test, vi } from 'vitest';

import { createWaterSearchStore } from './createWaterSearchStore';

const page = (number: number, ...ids: string[]) => ({
  data: { bodiesOfWaterPaginated: { page: number, hasNextPage: true, bodies: ids.map((id) => ({ id })) } },
});

const start = () => {
  const query = vi.fn();
  const { getState } = createWaterSearchStore({
    client: { query } as unknown as ApolloClient,
    getMapCenter: () => ({ latitude: 45, longitude: -111 }),
  });
  return { query, getState, ids: () => getState().listData?.map(({ id }) => id) };
};

test('the list grows until a page brings nothing new', async () => {
  const { query, getState, ids } = start();
  query
    .mockResolvedValueOnce(page(1, 'a'))
    .mockResolvedValueOnce(page(2, 'a', 'b'))
    .mockResolvedValue(page(3, 'b'));
  for (const isFresh of [true, false, false, false]) await getState().loadRiverList(isFresh);
  expect(ids()).toEqual(['a', 'b']);
  expect(query.mock.calls.map(([{ variables }]) => variables.page)).toEqual([1, 2, 3]);
});

test('after a failure a fresh list asks again, round the chosen town', async () => {
  const { query, getState, ids } = start();
  query.mockRejectedValueOnce(new Error('No answer')).mockResolvedValue(page(1, 'a'));
  await getState().loadRiverList(true);
  await getState().loadRiverList(false);
  expect(ids()).toEqual([]);

  const coordinates = { latitude: 39, longitude: -105 };
  getState().handleLocationSelection({ name: 'Denver', coordinates });
  await vi.waitFor(() => expect(ids()).toEqual(['a']));
  expect(query.mock.calls[1]![0].variables.userLocation).toEqual(coordinates);
});
