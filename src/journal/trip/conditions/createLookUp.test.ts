import type { ApolloClient } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';

import { createLookUp } from './createLookUp';
import { fetchConditionsAtPoint } from './fetchConditionsAtPoint';
import {
  chosenWaterOf,
  createTripFinds,
  type FoundConditions,
  linkWater,
  takeFind,
} from './JournalConditions';

const found = (airTemp: string) => ({ airTemp });
const trip = { routeGeom: { coordinates: [[-111, 45]] }, tripDate: '2024-06-01' };
const anchor = { longitude: -112, latitude: 46, knownBodyOfWaterId: '7' };

const setUp = () => {
  vi.useFakeTimers();
  const ask = vi.fn<Parameters<typeof createLookUp>[0]>().mockResolvedValue(found('70'));
  return { ask, ...createLookUp(ask) };
};
afterEach(() => vi.useRealTimers());

test('it waits for a day and a place, leaves a trip with conditions alone, and asks each question once', async () => {
  const { ask, consider } = setUp();
  const existingConditions = { airTemp: '60' };
  const onWater = { ...trip, closestWaterbodyId: '7' };
  consider({ ...onWater, tripDate: null });
  consider(onWater);
  consider({ ...onWater, waterbodyAnchor: anchor, existingConditions });
  expect(ask).not.toHaveBeenCalled();

  const overnight = {
    ...onWater,
    waterbodyAnchor: anchor,
    existingConditions,
    startTime: '2024-06-01T23:00',
    endTime: '2024-06-02T05:00',
  };
  consider(overnight);
  consider(overnight);
  await vi.runAllTimersAsync();
  consider(overnight);
  expect(ask.mock.calls).toEqual([[{ longitude: -111, latitude: 45 }, '2024-06-02', '2024-06-01']]);
});

test('a late answer is dropped, and the water stands in where the route finds nothing', async () => {
  const { ask, consider, state } = setUp();
  ask
    .mockReturnValueOnce(new Promise((resolve) => setTimeout(resolve, 900, found('1'))))
    .mockResolvedValueOnce({});
  consider(trip);
  consider({ ...trip, closestWaterbodyId: '7', waterbodyAnchor: anchor });
  await vi.runAllTimersAsync();
  expect(ask.mock.lastCall?.[0]).toBe(anchor);
  expect(state.getState()).toMatchObject({ conditions: found('70'), isLoading: false, error: null });
});

test("where a route has moved to another river, without weather or flow, the old water's don't stand in", async () => {
  const { ask, consider, state } = setUp();
  const gallatin = { closestWaterbodyId: '2', airTemp: null, flowAmount: null };
  ask.mockResolvedValueOnce(gallatin).mockResolvedValue({ closestWaterbodyId: '7', flowAmount: '900' });
  consider({ ...trip, closestWaterbodyId: '7', waterbodyAnchor: anchor });
  await vi.runAllTimersAsync();
  expect(state.getState().conditions).toEqual(gallatin);
});

test.each([
  [new Error('No network'), 2],
  [new CombinedGraphQLErrors({ errors: [{ message: 'No weather' }] }), 1],
])('"%s" is asked %i times, and then again only on request', async (error, times) => {
  const { ask, consider, refresh, state } = setUp();
  ask.mockRejectedValue(error);
  consider(trip);
  await vi.runAllTimersAsync();
  consider(trip);
  expect(ask).toHaveBeenCalledTimes(times);
  expect(state.getState()).toMatchObject({ isLoading: false, error: error.message });

  ask.mockResolvedValue(found('70'));
  refresh();
  await vi.runAllTimersAsync();
  expect(state.getState()).toMatchObject({ conditions: found('70'), error: null });
});

test('a trip that comes to another river keeps no reading of the one before but what its user measured', () => {
  const opened = {
    closestWaterbodyId: '1',
    flowAmount: '900',
    airTemp: '50',
    waterTemp: '41',
    flowSiteId: '12',
  };
  const finds = createTripFinds(opened, ['waterTemp']);
  // The flow could not be asked for.
  const moved = takeFind(finds, opened, { closestWaterbodyId: '2', airTemp: '60' }, 'there');
  expect({ ...opened, ...moved }).toMatchObject({
    closestWaterbodyId: '2',
    flowAmount: null,
    airTemp: '60',
    waterTemp: '41',
  });
});

test("a linked water is asked for where the route begins, and another's gauge goes with its readings", async () => {
  const { ask, consider } = setUp();
  const opened = {
    closestWaterbodyId: '1',
    flowAmount: '900',
    airTemp: '50',
    waterTemp: '41',
    flowSiteId: '12',
  };
  const finds = createTripFinds(opened, ['waterTemp']);
  const linked = { ...opened, ...linkWater(finds, opened, '7', 'Madison River') };
  expect(linked).toMatchObject({ flowAmount: null, airTemp: '50', waterTemp: '41', flowSiteId: null });

  consider({
    ...trip,
    closestWaterbodyId: '7',
    waterbodyAnchor: anchor,
    chosenWater: chosenWaterOf(finds, linked),
  });
  const start = { longitude: -111, latitude: 45 };
  expect(ask.mock.lastCall?.[0]).toEqual({
    ...start,
    knownBodyOfWaterId: '7',
    knownBodyOfWaterName: 'Madison River',
  });
});

test('a linked water stays on a route nearby, and goes once the route lies on another river', async () => {
  const rivers = [
    { id: '1', name: 'Yellowstone' },
    { id: '2', name: 'Gallatin' },
  ];
  const query = async ({ variables: { latitude, date } }: { variables: Record<string, string> }) => ({
    data: date
      ? { historicalWeather: { currentTemp: 60 }, bodyOfWaterFlowSitesHistorical: [] }
      : { closestBodyOfWater: rivers[Number(latitude) < 46 ? 0 : 1] },
  });
  const client = { query } as unknown as ApolloClient;
  const { consider, state } = createLookUp((...question) => fetchConditionsAtPoint(client, ...question));
  let held: FoundConditions = { closestWaterbodyId: '7', closestWaterbodyName: 'Madison', airTemp: '50' };
  const finds = createTripFinds(held, ['closestWaterbodyId', 'airTemp']);
  const routeTo = async (latitude: number) => {
    const routeGeom = { coordinates: [[-111, latitude]] };
    consider({ ...trip, routeGeom, chosenWater: chosenWaterOf(finds, held), existingConditions: held });
    await vi.waitFor(() => expect(state.getState().isLoading).toBe(false));
    const { conditions, about } = state.getState();
    held = { ...held, ...takeFind(finds, held, conditions ?? {}, about) };
    return held;
  };
  await routeTo(45);
  expect(await routeTo(45.1)).toMatchObject({ closestWaterbodyName: 'Madison', airTemp: '50' });
  expect(await routeTo(46)).toMatchObject({ closestWaterbodyName: 'Gallatin', airTemp: '50' });
});

test('a trip that is opened again loses its weather to another day without any, but not to another hour', async () => {
  const { ask, consider, state } = setUp();
  const opened = { airTemp: '50', windSpeed: '12' };
  ask.mockResolvedValue({ airTemp: null, windSpeed: null });
  const changeOf = async (byHand: string[], areAll: boolean, startTime: string) => {
    consider({ ...trip, tripDate: startTime.slice(0, 10), startTime, existingConditions: opened });
    await vi.runAllTimersAsync();
    const { conditions, about } = state.getState();
    return takeFind(createTripFinds(opened, byHand, areAll), opened, conditions ?? {}, about);
  };
  await changeOf([], true, '2024-06-01T09:00');
  expect(ask).not.toHaveBeenCalled();
  expect(await changeOf([], true, '2024-06-01T10:00')).toEqual({});
  expect(await changeOf(['airTemp'], true, '2024-06-02T10:00')).toEqual({ windSpeed: null });
  expect(await changeOf([], false, '2024-06-03T10:00')).toEqual({});
});

test('a day that is changed before the water is known is looked up once it is', async () => {
  const { ask, consider } = setUp();
  const held = { closestWaterbodyId: '7', existingConditions: { airTemp: '60' } };
  consider({ ...trip, ...held });
  consider({ ...trip, ...held, tripDate: '2024-06-02' });
  expect(ask).not.toHaveBeenCalled();
  consider({ ...trip, ...held, tripDate: '2024-06-02', waterbodyAnchor: anchor });
  expect(ask).toHaveBeenCalledOnce();
});
