import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { setPosition, simulation } from '@libs/platform/simulator';

import { createMapLayersStore } from '@/map/state/createMapLayersStore';
import { createMapStore } from '@/map/state/createMapStore';

import { type ClosestTarget, parseClosestMapTarget } from './closestTargets';
import { NOTHING_NEAR, openClosest } from './openClosest';

const line = (latitude: number) =>
  JSON.stringify({ type: 'LineString', coordinates: [[-111, latitude], [-111, latitude + 1]] }); // prettier-ignore
const water = (name: string, waterType: string, latitude: number) => ({
  __typename: 'BodyOfWater',
  id: name,
  uuid: name,
  name,
  waterType,
  geometry: line(latitude),
});
type Water = ReturnType<typeof water>;
/** Some of the server's positions are texts. */
const ramp = {
  __typename: 'PointOfInterest',
  id: '7',
  name: 'Lyons Bridge',
  geometry: '{"type":"Point","coordinates":["-111","45.1"]}',
};

const search = (target: ClosestTarget, closest: Water | null, around: Water[] | Error = []) => {
  const answers = new ApolloLink(
    ({ variables }) =>
      new Observable((observer) => {
        if ('pointOfInterestTypeId' in variables) {
          observer.next({ data: { closestPointOfInterest: ramp } });
          return observer.complete();
        }
        const isList = 'limit' in variables;
        if (isList && around instanceof Error) return observer.error(around);
        observer.next({ data: isList ? { closestBodiesOfWater: around } : { closestBodyOfWater: closest } });
        observer.complete();
        return undefined;
      }),
  );
  const client = new ApolloClient({ cache: new InMemoryCache(), link: answers });
  const map = createMapStore({ client, showToast: vi.fn() });
  const open = vi.fn<(record: { name?: string }) => void>();
  map.setState({ onWaterbodyPress: open, onPointPress: open });
  const answer = openClosest(target, { client, map, layers: createMapLayersStore() });
  return { map, answer, opened: () => open.mock.lastCall?.[0].name };
};

beforeEach(() => {
  simulation.setState({ permissions: {}, answers: {} });
  setPosition(-111, 45);
});

test.each([
  [{ closestTarget: 'river' }, 'river'],
  [{ closestTarget: 'ocean', deepLink: 'closest-lake' }, 'lake'],
  [{ deepLink: 'boat-ramp' }, 'boat-ramp'],
  [{ closestTarget: 'constructor', deepLink: 'toString' }, null],
])('%o asks for %s', (params, target) => expect(parseClosestMapTarget(params)).toBe(target));

test('opens the nearest water of the kind, also behind one of another kind', async () => {
  const lake = water('lake', 'STILL_WATER', 45);
  const { answer, opened } = search('river', lake, [
    lake,
    water('creek', 'RIVER', 45.5),
    water('far', 'RIVER', 46),
  ]);
  await expect(answer).resolves.toBeUndefined();
  expect(opened()).toBe('creek');
});

test.each([
  ['all are too far', water('far', 'RIVER', 49), [], NOTHING_NEAR],
  ['the server fails', null, new Error('out of order'), 'Unable to load nearby water. Try again.'],
])('says so when %s', async (_, closest, around, message) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  await expect(search('river', closest, around).answer).resolves.toBe(message);
});

test('says at once that there is no signal', async () => {
  simulation.setState({ online: false });
  onTestFinished(() => simulation.setState({ online: true }));
  await expect(search('boat-ramp', null).answer).resolves.toMatch("You're offline.");
});

test('says what it needs when the user refuses', async () => {
  simulation.setState({ permissions: { location: 'denied' }, answers: { location: 'denied' } });
  const { answer } = search('river', water('near', 'RIVER', 45));
  await expect(answer).resolves.toBe('Location is required to find water near you.');
});

test('opens the nearest ramp', async () => {
  const { answer, opened } = search('boat-ramp', null);
  await expect(answer).resolves.toBeUndefined();
  expect(opened()).toBe('Lyons Bridge');
});
