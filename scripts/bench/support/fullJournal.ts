import { MY_WATERS } from '@libs/data-access/operations/myWaters';
import { GET_ROUTES } from '@libs/data-access/operations/routes';
import { ALL_HONEY_HOLES, CREATE_HONEY_HOLE } from '@libs/data-access/operations/waypoints';
import { createPhone } from '@libs/data-access/testing/createPhone';
import { expect, test, vi } from 'vitest';

import { median, ms, tell, timed } from './figures';

const KEY = 'offline-mutation-queue';
const ADDED = 9;
const WAITING = 1000 - ADDED;

const waypoint = (uuid: string) => ({ uuid, title: 'Camp', geometry: '' });

test('a full journal', { timeout: 400_000 }, async () => {
  const { start } = createPhone(() => undefined);
  const before = await start();
  before.signIn('ann');
  before.setOnline(false);
  for (let index = 0; index < WAITING; index++) before.send(CREATE_HONEY_HOLE, waypoint(`w${index}`));
  const stored = before.storage.getItem(KEY)!;
  before.storage.removeItem(KEY);
  before.end();

  // The journal comes back only now, so that reading it is timed and loading the modules isn't.
  const app = await start();
  app.storage.setItem(KEY, stored);
  app.setOnline(false);
  const show = () => app.client.readQuery({ query: ALL_HONEY_HOLES }, true)?.zozedUzors.length;
  const restart = await timed(async () => {
    app.signIn('ann');
    show();
  });
  const adding: number[] = [];
  for (let index = 0; index < ADDED; index++)
    adding.push(await timed(async () => app.send(CREATE_HONEY_HOLE, waypoint(`new ${index}`))));
  expect(show()).toBe(WAITING + ADDED);
  tell('1,000 waiting writes: show all after a restart', ms(restart));
  tell('1,000 waiting writes: add one', ms(median(adding)));
});

const lists = [ALL_HONEY_HOLES, GET_ROUTES, MY_WATERS];
const noLists = { zozedUzors: [], routes: [], followedFlowStations: [], followedConditions: [] };

/** How long a thousand writes take to go out while some lists are opened, and how often each of these was asked. */
const sendAll = async (opened: typeof lists) => {
  localStorage.clear();
  const asked = new Map<string, number>();
  const { start } = createPhone(async ({ name }) => {
    const isWrite = name === 'CreateWaypoint';
    await new Promise((arrive) => setTimeout(arrive, isWrite ? 5 : 100));
    asked.set(name, (asked.get(name) ?? 0) + 1);
    return { data: { ...noLists, createZozedUzor: null } };
  });
  const app = await start();
  app.signIn('ann');
  app.setOnline(false);
  for (let index = 0; index < 1000; index++) app.send(CREATE_HONEY_HOLE, waypoint(`w${index}`));
  for (const query of opened) app.client.watchQuery<object>({ query }).subscribe(() => undefined);
  const time = await timed(() => {
    app.setOnline(true);
    return vi.waitUntil(() => !app.journalled().length, { timeout: 200_000 });
  });
  app.end();
  asked.delete('CreateWaypoint');
  return { time, most: Math.max(...asked.values()) };
};

test('lists while a full journal goes out', { timeout: 600_000 }, async () => {
  vi.spyOn(console, 'debug').mockImplementation(() => undefined);
  const alone = await sendAll([]);
  const { time, most } = await sendAll(lists);
  expect(most).toBeGreaterThan(0);
  tell('1,000 waiting writes: send all', ms(alone.time));
  tell('... with three open lists, each asked for at most', `${ms(time)}, ${most} times`);
});
