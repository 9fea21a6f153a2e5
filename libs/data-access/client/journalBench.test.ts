import { ALL_HONEY_HOLES, CREATE_HONEY_HOLE } from '../operations/waypoints';
import { createPhone } from '../testing/createPhone';

const waypoint = (uuid: string) => ({ uuid, title: 'Camp', geometry: '' });
const rest = { color: null, createdOn: null, data: null, notes: null, photo: null, type: null };

/** What a very long trip without a signal costs: `BENCH=1 npx vitest run journalBench`. It only tells. */
test.runIf(process.env.BENCH).each([100, 999])(
  '%i writes in the journal',
  async (count) => {
    vi.spyOn(console, 'debug').mockImplementation(() => undefined);
    localStorage.clear();
    const { start } = createPhone(({ variables: { uuid } }) => {
      const record = { __typename: 'ZozedUzor', ...waypoint(String(uuid)), ...rest, images: null, ugc: null };
      return { data: { createZozedUzor: record } };
    });
    const times: Record<string, number> = {};
    const time = async (name: string, work: () => unknown) => {
      const begin = performance.now();
      await work();
      times[name] = Math.round(performance.now() - begin);
    };

    const before = await start();
    before.signIn('ann');
    before.setOnline(false);
    await time('make them, ms', () => {
      for (let index = 0; index < count; index++) before.send(CREATE_HONEY_HOLE, waypoint(`w${index}`));
    });
    before.end();

    const app = await start();
    app.setOnline(false);
    const shown = () => app.client.readQuery({ query: ALL_HONEY_HOLES }, true)?.zozedUzors.length;
    await time('show them after a restart, ms', () => {
      app.signIn('ann');
      shown();
    });
    await time('add one more and show it, ms', () => {
      app.send(CREATE_HONEY_HOLE, waypoint('last'));
      shown();
    });
    await time('send all, ms', async () => {
      app.setOnline(true);
      await vi.waitUntil(() => !app.journalled().length, { timeout: 300_000 });
    });
    console.log({ count, shown: shown(), ...times });
  },
  400_000,
);
