import type { ApolloClient } from '@apollo/client';
import type { PastWeather } from '@libs/data-access/pastConditions';
import { Storage } from '@libs/data-access/storage/storage';
import { pause } from '@libs/platform/pause';
import { simulation } from '@libs/platform/simulator';
import { createFormControl } from 'react-hook-form';
import { expect, onTestFinished, test, vi } from 'vitest';
import { createStore } from 'zustand';

import { isValidTroutSpecies } from '@/journal/catch/gillmark/isValidTroutSpecies';

import { AutoFill } from './AutoFill';
import { normalizeFlowData, weatherFields } from './conditionFields';
import { createEntryStore } from './createEntryStore';
import { type CatchForm, setFields } from './JournalFormProvider';
import { recentValues, upsertMRU } from './recentValues';
import { startingValues } from './startingValues';
import { whenLookedUp } from './whenLookedUp';

test('a late answer about an earlier place is dropped, and no look-up counts as running once the place is gone', async () => {
  const form = createFormControl({ defaultValues: startingValues() }) as unknown as CatchForm;
  const waiting: Record<string, (name: string) => void> = {};
  const query = ({ variables }: { variables: { latitude: string; date?: string } }) =>
    new Promise((resolve) => {
      if (!variables.date)
        waiting[variables.latitude] = (name) => resolve({ data: { closestBodyOfWater: { id: 1, name } } });
    });
  const flags = {};
  const client = { query } as unknown as ApolloClient;
  new AutoFill({ form, client, system: 'imperial', onFetching: (now) => Object.assign(flags, now) }).watch();
  for (const latitude of ['45', '46']) {
    setFields(form, { latitude, longitude: '-111' });
    await vi.waitFor(() => expect(waiting[latitude]).toBeDefined());
  }
  waiting['46']!('Newer');
  waiting['45']!('Older');
  await vi.waitFor(() => expect(flags).toMatchObject({ fetchingRiver: false, fetchingFlow: true }));
  expect(form.getValues('river')).toBe('Newer');

  setFields(form, { latitude: '', longitude: '' });
  await vi.waitFor(() => expect(Object.values(flags)).toEqual([false, false, false]));
});

test('a save waits for no look-up once the user has left the app, where phones stop its timers', async () => {
  vi.useFakeTimers();
  onTestFinished(() => {
    vi.useRealTimers();
    simulation.setState({ appState: undefined });
  });
  const fetching = { fetchingRiver: false, fetchingWeather: true, fetchingFlow: false };
  const saving = whenLookedUp(createStore(() => fetching));
  simulation.setState({ appState: 'background' });
  await expect(saving).resolves.toBeUndefined();
});

test('a chosen water lets go of the gauge before it, and stays until the catch moves to another river', async () => {
  const form = createFormControl({ defaultValues: startingValues() }) as unknown as CatchForm;
  const readings = { flow: { amount: 500, unit: 'cfs' }, gageHeight: { amount: 2 } };
  const query = async ({ variables: asked }: { variables: Record<string, string> }) => ({
    data: {
      closestBodyOfWater:
        Number(asked.latitude) < 46 ? { id: 1, name: 'Madison' } : { id: 2, name: 'Gallatin' },
      bodyOfWaterFlowSitesHistorical: asked.bodyOfWaterId === '1' ? [{ id: 10, ...readings }] : [],
      flowData: readings,
    },
  });
  const flags: Record<string, boolean> = {};
  const client = { query } as unknown as ApolloClient;
  new AutoFill({ form, client, system: 'imperial', onFetching: (now) => Object.assign(flags, now) }).watch();
  const set = async (fields: Parameters<typeof setFields>[1]) => {
    setFields(form, fields);
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(Object.values(flags)).not.toContain(true);
  };
  await set({ latitude: '45', longitude: '-111' });
  expect(form.getValues()).toMatchObject({ river: 'Madison', flowSiteId: '10', flowAmount: '500' });
  await set({ gageHeight: '3' });
  await set({ bodyOfWaterId: '3', river: 'Side creek' });
  expect(form.getValues()).toMatchObject({ flowSiteId: '', flowAmount: '', gageHeight: '3' });
  await set({ latitude: '45.1' });
  expect(form.getValues('river')).toBe('Side creek');
  await set({ latitude: '46' });
  expect(form.getValues()).toMatchObject({ river: 'Gallatin', flowAmount: '', gageHeight: '3' });
});

test('the readings of a saved catch without a gauge were typed, and stay when its time is corrected', async () => {
  const saved = { latitude: '45', longitude: '-111', bodyOfWaterId: '1', flowAmount: '320' };
  const form = createFormControl({
    defaultValues: { ...startingValues(), ...saved },
  }) as unknown as CatchForm;
  const gauge = { id: 10, flow: { amount: 500, unit: 'cfs' }, gageHeight: { amount: 2 } };
  const query = vi.fn(async () => ({ data: { bodyOfWaterFlowSitesHistorical: [gauge] } }));
  const client = { query } as unknown as ApolloClient;
  const autoFill = new AutoFill({ form, client, system: 'imperial', onFetching: () => {} });
  autoFill.watch();
  autoFill.keepValues({ fields: [] });
  setFields(form, { dateObject: new Date(Date.now() - 3_600_000) });
  await vi.waitFor(() => expect(form.getValues('gageHeight')).toBe('2'));
  expect(form.getValues('flowAmount')).toBe('320');
});

test('what a catch without a place holds was entered, and stays when it gets its pin', async () => {
  const saved = { bodyOfWaterId: '3', river: 'Side creek', temperature: '54' };
  const form = createFormControl({
    defaultValues: { ...startingValues(), ...saved },
  }) as unknown as CatchForm;
  const query = async ({ variables: { bodyOfWaterId } }: { variables: Record<string, string> }) => ({
    data: {
      closestBodyOfWater: { id: 1, name: 'Madison' },
      historicalWeather: { currentTemp: 70, humidity: 40 },
      bodyOfWaterFlowSitesHistorical: bodyOfWaterId === '1' ? [{ id: 10, flow: { amount: 500 } }] : [],
    },
  });
  const client = { query } as unknown as ApolloClient;
  const autoFill = new AutoFill({ form, client, system: 'imperial', onFetching: () => {} });
  autoFill.watch();
  autoFill.keepValues({ fields: [] });
  setFields(form, { latitude: '45', longitude: '-111' });
  await vi.waitFor(() => expect(form.getValues('humidity')).toBe(40));
  expect(form.getValues()).toMatchObject(saved);
});

test('a water that is known only by its name stays when its pin moves a little; old weather goes with its time', async () => {
  const saved = { latitude: '45', longitude: '-111', river: 'Home creek', temperature: '54', humidity: 40 };
  const form = createFormControl({
    defaultValues: { ...startingValues(), ...saved },
  }) as unknown as CatchForm;
  const query = vi.fn(async () => ({
    data: { closestBodyOfWater: { id: 1, name: 'Madison' }, historicalWeather: null },
  }));
  const flags: Record<string, boolean> = {};
  const onFetching = (now: object) => Object.assign(flags, now);
  const autoFill = new AutoFill({
    form,
    client: { query } as unknown as ApolloClient,
    system: 'imperial',
    onFetching,
  });
  autoFill.watch();
  autoFill.keepValues({ fields: ['temperature'], isComplete: true });
  setFields(form, { latitude: '45.001' });
  await vi.waitFor(() => expect(query).toHaveBeenCalled());
  await vi.waitFor(() => expect(Object.values(flags)).not.toContain(true));
  expect(form.getValues()).toMatchObject({ river: 'Home creek', temperature: '54', humidity: null });
});

test.each([
  [10, 'deg C', 'imperial', '50', '°F'],
  [10, 'deg C', 'metric', '10', '°C'],
  [50, 'deg F', 'metric', '10', '°C'],
] as const)(
  'a gauge at %d %s reads in %s as %s %s',
  (amount, unit, system, waterTemperature, waterTemperatureUnit) =>
    expect(normalizeFlowData({ temperature: { amount, unit }, gageHeight: { amount: 0 } }, system)).toEqual({
      waterTemperature,
      waterTemperatureUnit,
    }),
);

test.each([
  ['Thunderstorms', 'wi wi-day-thunderstorm'],
  [null, ''],
])('the weather %s has the icon "%s"', (phrase, icon) =>
  expect(weatherFields({ phrase } as PastWeather, 'imperial').weatherIcon).toBe(icon),
);

test('an older catch gives its weather text and its date', () =>
  expect(startingValues({ weather: '54 wi wi-day-rain', date: '1700000000000' })).toMatchObject({
    temperature: '54',
    weatherIcon: 'wi wi-day-rain',
    dateObject: new Date(1_700_000_000_000),
  }));

test('a fly that is used again becomes the newest, and a damaged list starts anew', () => {
  Storage.setItem('flies', '{');
  for (const fly of ['woolly bugger', 'Clouser', ' ', ' Woolly Bugger ']) upsertMRU('flies', fly);
  expect(recentValues('flies')).toEqual(['Woolly Bugger', 'Clouser']);
});

test('which species count as trout', () => {
  const names = [
    'Brown Trout',
    'trouts',
    'Trout-perch',
    'Sea Trout',
    'sea-trout',
    'seatrout',
    'Troutperch',
    null,
  ];
  expect(names.filter(isValidTroutSpecies)).toEqual(names.slice(0, 3));
});

test('on a weak signal several photos are measured, though each has only its share of the line', async () => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', async (url: string) => {
    if (url.endsWith('/predict')) await pause(500_000);
    return Response.json({ species: 'Brown Trout' });
  });
  onTestFinished(() => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
  });
  const form = createFormControl({ defaultValues: startingValues() }) as unknown as CatchForm;
  const { getState } = createEntryStore({ form, client: {} as ApolloClient, system: 'imperial' });
  const photo = {
    uri: 'blob:trout',
    name: 'trout.jpg',
    type: 'image/jpeg',
    width: 9,
    height: 9,
    place: null,
    takenAt: null,
  };
  getState().addBulkPhotos([photo, photo]);
  await vi.advanceTimersByTimeAsync(520_000);
  const measured = { isMeasuring: false, fishMeasuringResponse: { species: 'Brown Trout' } };
  expect(getState().bulkEntries).toMatchObject([measured, measured]);
});
