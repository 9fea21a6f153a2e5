import { gql, type TypedDocumentNode } from '@apollo/client';

import { createPhone } from './appRuns';

interface Variables extends Record<string, unknown> {
  uuid: string;
  title?: string | null;
}
const write = (name: string): TypedDocumentNode<unknown, Variables> =>
  gql(`mutation ${name}($uuid: ID!, $title: String) { write(uuid: $uuid, title: $title) }`);

const CREATE = write('CreateWaypoint');
const UPDATE = write('UpdateWaypoint');
const CREATE_ROUTE = write('CreateRoute');

const refusal = { errors: [{ message: 'User is not logged in or token is invalid' }], data: null };

/** Keeps the records of all users; a create that comes twice makes one record. */
const createServer = () => {
  const records: Record<string, string> = {};
  const sent: string[] = [];
  const { start } = createPhone(({ user, name, variables }) => {
    const { uuid, title } = variables as Variables;
    if (!user || user === 'expired') return refusal;
    const key = `${user} ${uuid}`;
    sent.push(`${key} ${title}`);
    if (!name.startsWith('Create') || !(key in records)) records[key] = String(title);
    return { data: { write: uuid } };
  });
  return { records, sent, start };
};

type App = Awaited<ReturnType<ReturnType<typeof createServer>['start']>>;

const until = (check: () => void) => vi.waitFor(check, { interval: 1 });
const allAnswered = (app: App) => until(() => expect(app.journalled()).toEqual([]));
const aMoment = () =>
  new Promise((resolve) => {
    setTimeout(resolve, 5);
  });

beforeEach(() => {
  localStorage.clear();
  vi.spyOn(console, 'debug').mockImplementation(() => undefined);
});

test('whenever the app ends, the server gets every change once, in order, under its own user', async () => {
  for (let lastStep = 1, isThrough = false; !isThrough; lastStep++) {
    localStorage.clear();
    const server = createServer();
    const made: Record<string, string> = {};

    const app = await server.start(lastStep);
    const save = (document: typeof CREATE, uuid: string, title: string) => {
      app.send(document, { uuid, title });
      made[`ann ${uuid}`] = title;
    };
    const answeredOrEnded = () => until(() => expect(app.hasEnded() || !app.journalled().length).toBe(true));
    try {
      app.signIn('ann');
      save(CREATE, 'w1', 'Put-in');
      save(CREATE_ROUTE, 'r1', 'Down the gorge');
      await answeredOrEnded();
      save(UPDATE, 'w1', 'Old put-in');
      save(CREATE, 'w2', 'Camp');
      save(UPDATE, 'w1', 'New put-in');
      await answeredOrEnded();
    } catch {
      // It has ended in the middle of a write.
    }
    isThrough = !app.hasEnded();
    app.end();

    const next = await server.start();
    const waiting = next.journalled().length;
    next.signIn('ben');
    await aMoment();
    expect(next.journalled()).toHaveLength(waiting);
    next.signIn('ann');
    await allAnswered(next);
    expect(server.records, `ended after step ${lastStep}`).toEqual(made);
    next.end();
  }
}, 20_000);

test('what was made offline goes out in order, with the token of that moment, once the phone is online', async () => {
  const { start, sent } = createServer();
  const app = await start();
  app.signIn('ann');
  app.setOnline(false);
  const { answered } = app.send(CREATE, { uuid: 'w1', title: 'A' });
  app.send(UPDATE, { uuid: 'w1', title: 'B' });
  app.send(UPDATE, { uuid: 'w1', title: 'C' });
  await aMoment();
  expect([app.journalled().length, app.isCreateJournalled('w1'), sent]).toEqual([3, true, []]);
  app.storage.setItem('accessToken', 'ann renewed');
  app.setOnline(true);
  expect(await answered).toEqual({ write: 'w1' });
  expect(app.isCreateJournalled('w1')).toBe(false);
  await allAnswered(app);
  expect(sent).toEqual(['ann renewed w1 A', 'ann renewed w1 B', 'ann renewed w1 C']);
});

test('a write from before a restart comes before newer ones of its key, and clears what it cleared', async () => {
  const { start, sent } = createServer();
  const first = await start();
  first.signIn('ann');
  first.setOnline(false);
  first.send(UPDATE, { uuid: 'w1', title: null }, { allowNulls: true });
  first.send(UPDATE, { uuid: 'w1', title: 'old' });
  first.end();

  const second = await start();
  second.signIn('ann');
  second.send(UPDATE, { uuid: 'w1', title: 'new' });
  await allAnswered(second);
  expect(sent).toEqual(['ann w1 null', 'ann w1 old', 'ann w1 new']);
});

test.each([
  ['signs out while offline', 'ann', false, /has signed out/],
  ['has an expired session', 'expired', true, /not logged in/],
])('the writes of a user who %s wait for them', async (_, token, isOnline, reason) => {
  const { start, records } = createServer();
  const app = await start();
  app.signIn('ann', token);
  app.setOnline(isOnline);
  const { answered } = app.send(CREATE, { uuid: 'w1', title: 'Camp' });
  const failure = answered.catch(String);
  if (isOnline) await failure;
  app.signIn(null);
  expect(await failure).toMatch(reason);
  app.signIn('ben');
  app.setOnline(true);
  await aMoment();
  expect(records).toEqual({});
  app.signIn('ann');
  await allAnswered(app);
  expect(records).toEqual({ 'ann w1': 'Camp' });
});

test('a record that fails at six starts is given up', async () => {
  const { start } = createPhone(() => new Response('No such thing', { status: 404 }));
  vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  const counts: (number | undefined)[] = [];
  for (let run = 0; run < 6; run++) {
    const app = await start();
    app.signIn('ann');
    if (!run) app.send(CREATE, { uuid: 'w1' });
    await until(() => expect(app.journalled()[0]?.retryCount).not.toBe(run));
    counts.push(app.journalled()[0]?.retryCount);
    app.end();
  }
  expect(counts).toEqual([1, 2, 3, 4, 5, undefined]);
});

test('a full journal refuses a write and still empties itself', async () => {
  const { start, sent } = createServer();
  const app = await start();
  app.setOnline(false);
  app.send(CREATE, { uuid: 'w0' });
  const [one] = app.journalled();
  const old = { ...one!, calledAt: Date.now() - 15 * 24 * 60 * 60 * 1000 };
  const many = Array.from({ length: 1000 }, (_, index) => [`${index}`, { ...old, id: `${index}` }]);
  app.storage.setItem('offline-mutation-queue', JSON.stringify(Object.fromEntries(many)));
  expect(() => app.send(CREATE, { uuid: 'w1' })).toThrow('Operation queue is full');
  expect(sent).toEqual([]);
});
