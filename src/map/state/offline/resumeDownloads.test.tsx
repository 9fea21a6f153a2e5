import type { ApolloClient } from '@apollo/client';
import { offlineManager, type OfflinePack, type PackStatus } from '@libs/map-view';
import { render } from '@testing-library/react';
import type { ReactNode } from 'react';

import { createMapStore } from '@/map/state/createMapStore';

import { resumeDownloads } from './resumeDownloads';

const pack = (name: string, percentage: number) => {
  const change = () => vi.fn(async () => {});
  return {
    name,
    status: async () => ({ percentage }),
    resume: change(),
    pause: change(),
  } as unknown as OfflinePack;
};

/** Two packs of the last run, and the phone's offline manager that goes on with them. */
const start = async (percentage = 45) => {
  const packs = [pack('Done', 100), pack('Satellite_Full_1', percentage)];
  vi.spyOn(offlineManager, 'getPacks').mockResolvedValue(packs);
  const subscribe = vi.spyOn(offlineManager, 'subscribe').mockResolvedValue();
  const deletePack = vi.spyOn(offlineManager, 'deletePack').mockResolvedValue();
  const showToast = vi.fn<(content: ReactNode) => void>();
  const store = createMapStore({ client: {} as ApolloClient, showToast });
  resumeDownloads({ store, showToast });
  await vi.waitFor(() => expect(packs[1]!.resume).toHaveBeenCalled());
  const [, onProgress, onError] = subscribe.mock.calls[0]!;
  return {
    packs,
    deletePack,
    report: (status: Partial<PackStatus>) => onProgress(packs[1]!, status as PackStatus),
    fail: (message: string) => onError?.(packs[1]!, { name: 'Satellite_Full_1', message }),
    progress: () => Object.values(store.getState().activeDownloads).map((download) => download.progress),
    toast: () => render(showToast.mock.calls[0]?.[0]).container.textContent,
  };
};

afterEach(() => vi.restoreAllMocks());

test('an unfinished map goes on where it stopped', async () => {
  const { packs, report, progress, toast } = await start();
  expect(packs.map(({ resume }) => vi.mocked(resume).mock.calls.length)).toEqual([0, 1]);
  expect(progress()).toEqual([45]);
  report({ percentage: 61.6, state: 'active' });
  expect(progress()).toEqual([62]);
  report({ percentage: 100, state: 'complete' });
  expect(progress()).toEqual([]);
  expect(toast()).toContain('Satellite downloaded!');
});

test('so does one that had only just begun', async () => {
  expect((await start(0)).progress()).toEqual([0]);
});

test('without a network it is kept, and rests; only one that can never be finished goes', async () => {
  const { packs, deletePack, fail, progress, toast } = await start();
  vi.spyOn(console, 'warn').mockReturnValue();
  fail('The Internet connection appears to be offline.');
  expect(progress()).toEqual([]);
  expect(deletePack).not.toHaveBeenCalled();
  expect(packs[1]!.pause).toHaveBeenCalledOnce();
  fail('Tile count limit exceeded');
  expect(deletePack).toHaveBeenCalledWith('Satellite_Full_1');
  expect(toast()).toContain('Satellite is too large to download');
});
