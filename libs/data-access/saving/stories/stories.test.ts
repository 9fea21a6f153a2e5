import { createWorld } from './createWorld';
import { Story } from './Story';

/** `STORIES=500 npx vitest run stories` tells more of them, `SEED=7` only that one. */
const { SEED, STORIES = 40 } = process.env;
const seeds = SEED ? [Number(SEED)] : Array.from({ length: Number(STORIES) }, (_, index) => index + 1);

beforeEach(() => {
  localStorage.clear();
  for (const level of ['debug', 'info', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockImplementation(() => undefined);
  // The waits between tries are random too.
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date'] });
});
afterEach(() => vi.useRealTimers());

test.each(seeds)('in story %i the server ends up with what the users were told', async (seed) => {
  const world = await createWorld();
  const story = new Story(world, seed);
  onTestFailed(() => console.log(story.lines.join('\n')));
  await story.tell(40);

  for (const { token, records } of world.users) expect(await world.heldFor(token)).toEqual(records);
  // A photo that has to wait is no loss.
  const told = world.phone.told.filter((text) => !text.includes('will be sent later'));
  expect(new Set(told)).toEqual(story.losses);
  expect(world.betrayed).toEqual([]);
});
