// @vitest-environment node
import { gaugeById, readings } from '../data/gauges';
import { journalEntries } from '../data/journal';
import { sampleUser, users } from '../data/users';
import { waters } from '../data/waters';
import { resetStore } from '../store';
import { ask, send } from '../testing';

beforeEach(resetStore);
afterEach(() => void vi.useRealTimers());

const friend = () => users.all()[1]!;

test('a trip keeps what an update leaves out, clears what is null and replaces lists', async () => {
  const [trip] = (await ask('{ journalEntries { uuid } }')) as [{ uuid: string }];
  const fields = '{ title closestWaterbodyId startTime routes { uuid } images { uuid } }';
  const before = await ask(`query ($uuid: ID!) { journalEntry(uuid: $uuid) ${fields} }`, trip);
  const after = await ask(
    `mutation ($uuid: ID!) {
      updateJournalEntry(uuid: $uuid, closestWaterbodyId: null, startTime: "2024-06-01", routeUuids: []) ${fields}
    }`,
    trip,
  );
  expect(before).toMatchObject({ closestWaterbodyId: '3', routes: [{}] });
  expect(after).toEqual({
    ...(before as object),
    closestWaterbodyId: null,
    startTime: '2024-06-01T00:00:00.000Z',
    routes: [],
  });
});

test('others read a trip only while it is shared, and nobody can attach what belongs to another', async () => {
  const [shared, secret] = journalEntries.of(friend());
  const read = (uuid: string) =>
    ask('query ($uuid: ID!) { publicJournalEntry(uuid: $uuid) { title routes { uuid } } }', { uuid });
  const { routes } = (await read(shared!.uuid)) as { routes: { uuid: string }[] };
  expect(routes).toHaveLength(1);
  expect(await read(secret!.uuid)).toBeNull();
  const stolen = await ask(
    'mutation ($routes: [ID!]) { createJournalEntry(title: "Mine", routeUuids: $routes) { routes { uuid } } }',
    { routes: routes.map(({ uuid }) => uuid) },
  );
  expect(stolen).toEqual({ routes: [] });
});

test('the newest catch, its gauge and the weather there tell the same', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: Date.parse('2030-07-10T15:05:00Z') });
  const [fish] = (await ask(
    '{ photos { river species cloudCover temperature flowAmount flowSite { id } location } }',
  )) as { river: string; species: string; location: string; flowSite: { id: string } }[];
  const [longitude, latitude] = fish!.location
    .match(/-?[\d.]+/g)!
    .slice(1)
    .map(Number);
  const [hour] = (await ask(
    'query ($at: Coordinates!) { twentyFourHourWeatherForecast(coordinates: $at) { values { cloudCover temperature } } }',
    { at: { longitude, latitude } },
  )) as { values: object }[];
  expect(fish).toMatchObject({
    ...hour!.values,
    flowAmount: readings(gaugeById(fish!.flowSite.id)!).flow.amount,
  });
  expect(waters.all().find(({ name }) => name === fish!.river)!.species).toContain(fish!.species);
});

test('a repeated create of a catch leaves its picture, which has arrived since', async () => {
  const create = 'mutation { createPhoto(uuid: "new", uri: "PLACEHOLDER", species: "Pike") { uri } }';
  expect(await ask(create)).toEqual({ uri: 'PLACEHOLDER' });
  await ask('mutation { updatePhoto(uuid: "new", uri: "https://media.example/1") { uuid } }');
  expect(await ask(create)).toEqual({ uri: 'https://media.example/1' });
});

test("anybody can confirm or clear a hazard, but not change another's waypoint", async () => {
  const hazards = (await ask('{ publicHazards { uuid data } }', {}, friend())) as { uuid: string }[];
  const mine = (await ask('{ zozedUzors { uuid type } }')) as { uuid: string; type: string }[];
  const hazard = mine.find(({ type }) => type === 'hazard')!;
  expect(hazards.map(({ uuid }) => uuid)).toContain(hazard.uuid);

  const report = async (what: string) => {
    const query = `mutation ($uuid: ID!) { ${what}(uuid: $uuid) { data } }`;
    return JSON.parse(((await ask(query, hazard, friend())) as { data: string }).data);
  };
  expect(await report('clearHazard')).toMatchObject({ cleared: true, clearedByName: 'Maya Lindqvist' });
  const confirmed = await report('confirmHazard');
  expect(confirmed).toMatchObject({ confirmCount: 2, type: ['Strainer/Debris'] });
  expect(confirmed).not.toHaveProperty('cleared');

  const { errors } = await send(
    'mutation ($uuid: ID!) { updateZozedUzor(uuid: $uuid, title: "Gone") { uuid } }',
    hazard,
    friend(),
  );
  expect(errors![0]!.message).toBe('waypoint not found');
});

test('a second observation at a place forms a group with the first', async () => {
  type Group = { count: number; groupId: string | null; items: { uuid: string }[] };
  const groups = () =>
    ask('{ groupedConservationObservations { count groupId items { uuid } } }') as Promise<Group[]>;
  const single = (await groups()).find(({ groupId }) => !groupId)!.items[0]!;
  const create = () =>
    ask(
      'mutation ($uuid: String) { createConservationObservation(uuid: "new", conservationIdToGroup: $uuid) { uuid } }',
      single,
    );
  await create();
  await create();
  expect((await groups())[0]).toEqual({
    count: 2,
    groupId: expect.any(String),
    items: [{ uuid: 'new' }, single],
  });
});

test('a picture is taken off the record that has it, and only by its owner', async () => {
  const pictures = async () =>
    ((await ask('{ routes { images { uuid } } }')) as { images: { uuid: string }[] }[])[0]!.images;
  const [first, ...others] = await pictures();
  const remove = (user = sampleUser()) =>
    ask('mutation ($uuid: ID!) { removeImage(uuid: $uuid) { uuid } }', first, user);
  await remove(friend());
  expect(await pictures()).toHaveLength(2);
  expect(await remove()).toEqual(first);
  expect(await remove()).toEqual(first);
  expect(await pictures()).toEqual(others);
});
