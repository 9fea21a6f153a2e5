import { randomId } from '@libs/platform/randomId';
import { ask, sampleUser, send, tokenFor } from '@testing/backend';
import type { DocumentNode } from 'graphql';

import { CreatePhotoDocument } from '../operations/catches';
import { CREATE_COMMENT } from '../operations/comments';
import { CREATE_CONSERVATION_OBSERVATION } from '../operations/conservation';
import {
  CREATE_PADDLE_GROUP,
  DELETE_PADDLE_GROUP,
  GET_MY_PADDLE_GROUPS,
  GET_PADDLE_GROUP,
  UPDATE_PADDLE_GROUP,
} from '../operations/paddleGroups';
import { CREATE_RIVANET_REELS_SUBMISSION } from '../operations/reels';
import { CREATE_ROUTE, GET_ROUTES, UPDATE_ROUTE } from '../operations/routes';
import { CREATE_JOURNAL_ENTRY, JOURNAL_ENTRIES_QUERY, UPDATE_JOURNAL_ENTRY } from '../operations/trips';
import {
  ALL_HONEY_HOLES,
  CONFIRM_HAZARD,
  CREATE_HONEY_HOLE,
  FETCH_HONEY_HOLE,
  PUBLIC_HAZARDS,
  UPDATE_HONEY_HOLE,
} from '../operations/waypoints';
import { CREATE_ZUZ_IZOD_OREZEDAD } from '../operations/zuzIzodOrezedad';
import { createPhone } from '../testing/createPhone';

/** A phone whose lists know a new record of each kind, and another phone's way to delete them. */
const setup = async (answer = send as (...request: Parameters<typeof send>) => unknown) => {
  localStorage.clear();
  const phone = createPhone(({ query, variables, user }) => answer(query!, variables, user!));
  const run = await phone.start();
  run.signIn('sam', tokenFor(sampleUser()));
  const uuid = randomId();
  const geometry = JSON.stringify({ type: 'Point', coordinates: [-122, 45] });
  await ask(
    `mutation ($uuid: ID!, $geometry: String!, $geom: LineStringInput!) {
      createZozedUzor(uuid: $uuid, geometry: $geometry, title: "Camp", type: "hazard") { uuid }
      createRoute(uuid: $uuid, geom: $geom, title: "Camp") { uuid }
      createJournalEntry(uuid: $uuid, title: "Camp") { uuid }
    }`,
    { uuid, geometry, geom: { type: 'LineString', coordinates: [] } },
  );
  for (const query of [ALL_HONEY_HOLES, PUBLIC_HAZARDS, GET_ROUTES, JOURNAL_ENTRIES_QUERY] as DocumentNode[])
    await run.client.query({ query });
  const isListed = (query: DocumentNode, which = uuid) =>
    JSON.stringify(run.client.readQuery({ query }, true)).includes(`"${which}"`);
  return { ...run, told: phone.told, uuid, isListed };
};

test.each<[mutation: DocumentNode, deletion: string, ...lists: DocumentNode[]]>([
  [UPDATE_HONEY_HOLE, 'deleteZozedUzor', ALL_HONEY_HOLES, PUBLIC_HAZARDS],
  [UPDATE_ROUTE, 'deleteRoute', GET_ROUTES],
  [UPDATE_JOURNAL_ENTRY, 'deleteJournalEntry', JOURNAL_ENTRIES_QUERY],
])(
  '%# an edit of what was deleted elsewhere says so, and its lists lose it',
  async (mutation, deletion, ...lists) => {
    const { send: edit, uuid, isListed, told } = await setup();
    await ask(`mutation ($uuid: ID!) { ${deletion}(uuid: $uuid) }`, { uuid });
    expect(lists.every((list) => isListed(list))).toBe(true);
    await expect(edit(mutation as typeof UPDATE_ROUTE, { uuid, notes: 'Dry' }).answered).rejects.toThrow(
      'deleted',
    );
    expect(told).toEqual(['Not saved: Camp has been deleted.']);
    expect(lists.some((list) => isListed(list))).toBe(false);
  },
);

const notFound = { errors: [{ message: 'Colour not found' }] };
test.each<[why: string, mutation: DocumentNode, list: DocumentNode, answer?: object]>([
  ['only sounds like it', UPDATE_HONEY_HOLE, ALL_HONEY_HOLES],
  ['is followed by no list', UPDATE_ROUTE, GET_ROUTES, { data: { routes: null } }],
  ['is followed by a list with a gap', UPDATE_ROUTE, GET_ROUTES, { data: { routes: [null] } }],
  [
    'is followed by a record without its inner parts',
    UPDATE_HONEY_HOLE,
    ALL_HONEY_HOLES,
    { data: { zozedUzor: null }, errors: [{ message: 'Photo not found', path: ['zozedUzor', 'images'] }] },
  ],
])('a refusal that %s takes nothing away', async (_, mutation, list, answer) => {
  let isRefusing = false;
  const {
    send: edit,
    uuid,
    isListed,
    told,
  } = await setup((query, ...rest) => {
    if (query.includes('mutation')) return notFound;
    return (isRefusing && answer) || send(query, ...rest);
  });
  isRefusing = true;
  const refusal = edit(mutation as typeof UPDATE_ROUTE, { uuid }, { refusedText: 'Try again.' });
  await expect(refusal.answered).rejects.toThrow('Colour');
  expect(told).toEqual(['Try again.']);
  expect(isListed(list)).toBe(true);
});

test.each([
  [true, 'Server'],
  [false, 'deleted'],
])(
  'a refused hazard that the public list lacks (its author still has it: %s) fails with "%s"',
  async (isThere, reason) => {
    const { client, uuid, isListed } = await setup((query, ...rest) => {
      if (query.includes('mutation')) return { errors: [{ message: 'Server is busy' }] };
      return query.includes('publicHazards') ? { data: { publicHazards: [] } } : send(query, ...rest);
    });
    if (!isThere) await ask('mutation ($uuid: ID!) { deleteZozedUzor(uuid: $uuid) }', { uuid });
    const confirm = client.mutate({ mutation: CONFIRM_HAZARD, variables: { uuid } });
    await expect(confirm).rejects.toThrow(reason);
    expect(isListed(ALL_HONEY_HOLES)).toBe(isThere);
  },
);

test('what the server has refused to make is called deleted only once a later try has made it', async () => {
  let isRefusing = true;
  const { send: save, told } = await setup((query, ...rest) =>
    isRefusing && query.includes('mutation CreateWaypoint') ? notFound : send(query, ...rest),
  );
  const uuid = randomId();
  const create = () => save(CREATE_HONEY_HOLE, { uuid, geometry: '{}' }, { refusedText: 'Not made.' });
  const edit = () => save(UPDATE_HONEY_HOLE, { uuid, notes: 'Dry' }, { refusedText: 'Not changed.' });
  void create();
  await expect(edit().answered).rejects.toThrow('not found');
  isRefusing = false;
  await create().answered;
  await ask('mutation ($uuid: ID!) { deleteZozedUzor(uuid: $uuid) }', { uuid });
  vi.setSystemTime(Date.now() + 60_000); // by then all copies of the server's data have it
  await expect(edit().answered).rejects.toThrow('deleted');
  vi.useRealTimers();
  expect(told).toEqual(['Not made.', 'Not changed.', 'Not saved: this waypoint has been deleted.']);
});

test('a page that asks for its record takes it off the lists once the server has none, unless it still waits to be created', async () => {
  const {
    client,
    send: create,
    uuid,
    isListed,
  } = await setup((query, ...rest) =>
    query.includes('mutation CreateWaypoint') ? new Promise(() => undefined) : send(query, ...rest),
  );
  await ask('mutation ($uuid: ID!) { deleteZozedUzor(uuid: $uuid) }', { uuid });
  create(CREATE_HONEY_HOLE, { uuid: 'new', geometry: '{}' });
  for (const id of [uuid, 'new']) await client.query({ query: FETCH_HONEY_HOLE, variables: { id } });
  expect([ALL_HONEY_HOLES, PUBLIC_HAZARDS, JOURNAL_ENTRIES_QUERY].map((list) => isListed(list))).toEqual([
    false,
    false,
    true,
  ]);
  expect(isListed(ALL_HONEY_HOLES, 'new')).toBe(true);
});

test('what was just made stays, also if a copy of the data lacks it: the phone shows its own, and asks again for a group', async () => {
  const isBehind = new Set(['query Waypoint(', 'query GetPaddleGroup(']);
  const {
    client,
    send: create,
    isListed,
  } = await setup((query, ...rest) => {
    const stale = [...isBehind].find((each) => query.includes(each));
    if (!stale) return send(query, ...rest);
    isBehind.delete(stale);
    return { data: { [stale.includes('Group') ? 'paddleGroup' : 'zozedUzor']: null } };
  });
  const id = randomId();
  await create(CREATE_HONEY_HOLE, { uuid: id, geometry: '{}' }).answered;
  const waypoint = client.query({ query: FETCH_HONEY_HOLE, variables: { id } });
  await expect(waypoint).resolves.toMatchObject({ data: { zozedUzor: null } });
  expect(isListed(ALL_HONEY_HOLES, id)).toBe(true);

  const { data } = await client.mutate({ mutation: CREATE_PADDLE_GROUP, variables: { name: 'Hoppers' } });
  const uuid = data!.createPaddleGroup!.uuid;
  const group = client.query({ query: GET_PADDLE_GROUP, variables: { uuid } });
  await expect(group).resolves.toMatchObject({ data: { paddleGroup: { uuid } } });
  expect(isBehind.size).toBe(0);
});

const geom = { type: 'LineString', coordinates: [] };
test.each<[DocumentNode, object]>([
  [CREATE_HONEY_HOLE, { geometry: '{}' }],
  [CREATE_ROUTE, { geom }],
  [CREATE_JOURNAL_ENTRY, { title: 'Camp' }],
  [CreatePhotoDocument, {}],
  [CREATE_COMMENT, { comment: 'High', waterId: 1 }],
  [CREATE_CONSERVATION_OBSERVATION, {}],
  [CREATE_ZUZ_IZOD_OREZEDAD, { input: {} }],
  [CREATE_RIVANET_REELS_SUBMISSION, { input: { lat: 45, long: -111 } }],
])('%# what a try without an answer has made is no refusal', async (mutation, variables) => {
  let tries = 0;
  // As from a copy of the server's data.
  let isBehind = mutation === CREATE_HONEY_HOLE;
  const { send: create, told } = await setup(async (query, ...rest) => {
    if (query.includes('mutation') && ++tries > 1) return { errors: [{ message: 'duplicate key value' }] };
    const isLate = tries > 1 && isBehind;
    if (isLate) isBehind = false;
    const answer = await send(query, ...rest);
    if (tries === 1) throw new TypeError('Network request failed');
    return isLate ? { errors: [{ message: 'Not found' }] } : answer;
  });
  const uuid = randomId();
  const own =
    'input' in variables ? { input: { ...(variables.input as object), uuid } } : { ...variables, uuid };
  const { answered } = create(mutation as typeof CREATE_ROUTE, own as never);
  expect(Object.values(await answered)).toEqual([expect.objectContaining({ uuid })]);
  expect([tries, told]).toEqual([2, []]);
});

test('what a try has made before the app ended is no refusal, also if a copy of the data lacks it at first', async () => {
  localStorage.clear();
  let isMade = false;
  let isBehind = true;
  const { start, told } = createPhone(async ({ query, variables, user }) => {
    if (query!.includes('mutation')) {
      if (isMade) return { errors: [{ message: 'duplicate key value' }] };
      await send(query!, variables, user!);
      isMade = true;
      return new Promise(() => undefined);
    }
    const answer = isBehind ? { data: { zozedUzor: null } } : await send(query!, variables, user!);
    isBehind = false;
    return answer;
  });
  const first = await start();
  first.signIn('sam', tokenFor(sampleUser()));
  first.send(CREATE_HONEY_HOLE, { uuid: randomId(), geometry: '{}' });
  await vi.waitFor(() => expect(isMade).toBe(true));
  first.end();
  const next = await start();
  next.signIn('sam', tokenFor(sampleUser()));
  await vi.waitFor(() => expect(next.journalled()).toEqual([]), 3000);
  expect([isBehind, told]).toEqual([false, []]);
});

test.each([{ data: null }, { data: { zozedUzor: null } }])(
  'a page reads "not found" as a record that is gone: %j',
  async (rest) => {
    const error = { message: 'Waypoint not found', path: ['zozedUzor'] };
    const { client, uuid, isListed } = await setup((query, ...request) =>
      query.includes('query Waypoint(') ? { errors: [error], ...rest } : send(query, ...request),
    );
    const page = client.query({ query: FETCH_HONEY_HOLE, variables: { id: uuid } });
    await expect(page).resolves.toMatchObject({ data: { zozedUzor: null } });
    expect(isListed(ALL_HONEY_HOLES)).toBe(false);
  },
);

/** A list that is counted, with a new group on it. */
const listGroup = async () => {
  const { client } = await setup();
  const { uuid } = await ask<{ uuid: string }>('mutation { createPaddleGroup(name: "Hoppers") { uuid } }');
  const list = { query: GET_MY_PADDLE_GROUPS, variables: { limit: 5, offset: 0 } };
  await client.query(list);
  const count = () => client.readQuery(list)?.myPaddleGroups.totalCount ?? 0;
  return { client, uuid, count, before: count() };
};

test('a list that is counted counts without what is gone', async () => {
  const { client, uuid, count, before } = await listGroup();
  await ask('mutation ($uuid: ID!) { deletePaddleGroup(uuid: $uuid) }', { uuid });
  const edit = client.mutate({ mutation: UPDATE_PADDLE_GROUP, variables: { uuid, name: 'Hunters' } });
  await expect(edit).rejects.toThrow('Not saved: Hoppers has been deleted.');
  expect(count()).toBe(before - 1);
});

test('what this phone deletes is off the lists before they come again', async () => {
  const { client, uuid, count, before } = await listGroup();
  await client.mutate({ mutation: DELETE_PADDLE_GROUP, variables: { uuid } });
  expect(count()).toBe(before - 1);
});
