import { ALL_HONEY_HOLES, CREATE_HONEY_HOLE } from '@libs/data-access/operations/waypoints';
import { createPhone } from '@libs/data-access/testing/createPhone';
import { expect, test } from 'vitest';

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
