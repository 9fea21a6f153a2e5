// A long trip journal, and the way from its form to the new trip.
import { askBackend, createUser, signIn } from '../../e2e/support/accounts';
import { mapIdle, mapReady } from '../../e2e/support/map';
import { openApp } from '../../e2e/support/openApp';
import { openBrowser } from '../openBrowser';
import { median, ms, tell } from './support/figures';

const browser = await openBrowser();
const page = await browser.newPhone();
const button = (name: string) => page.getByRole('button', { name, exact: true });

/** Measured in the page, so that the way to the browser and back isn't counted. */
const pressUntil = async (press: () => Promise<void>, selector: string) => {
  await page.evaluate(`void (globalThis.drawn = new Promise((resolve) => {
    document.addEventListener('pointerup', ({ timeStamp }) => {
      const look = () => {
        if (document.querySelector(${JSON.stringify(selector)})) resolve(performance.now() - timeStamp);
        else requestAnimationFrame(look);
      };
      requestAnimationFrame(look);
    }, { once: true, capture: true });
  }))`);
  await press();
  return page.evaluate<number>('drawn');
};

const user = await createUser(page);
const token = await signIn(page, user);
for (let hundred = 0; hundred < 10; hundred++) {
  const trips = Array.from(
    { length: 100 },
    (_, i) => `t${i}: createJournalEntry(title: "Trip ${hundred}${i}", tripDate: "2024-06-01") { uuid }`,
  );
  await askBackend(page, `mutation { ${trips.join(' ')} }`, {}, token);
}
await openApp(page, { signedInAs: user });
await mapReady(page);
await mapIdle(page);

const card = '[aria-label^="Journal entry:"]';
const openList = () => pressUntil(() => page.getByTestId('TAB.Journal').click(), card);
tell('trips: list of 1,000 from the server', ms(await openList()));
await page.waitForTimeout(3000); // until the cache is stored
await page.goto('/map');
await mapReady(page);
await mapIdle(page);
tell('trips: list of 1,000 after a start (under 500 ms)', ms(await openList()));
await page.waitForTimeout(2000);
tell('trips: cards drawn of 1,000', String(await page.locator(card).count()));

for (const signal of ['online', 'offline']) {
  if (signal === 'offline') await page.evaluate('tandrel.goOffline()');
  const times: number[] = [];
  for (let round = 0; round < 3; round++) {
    await button('Create new journal entry').click();
    await button('Start a blank entry').click();
    await page.getByLabel('Trip title').fill('One more');
    await button('Log Paddle Entry').click();
    times.push(
      await pressUntil(
        () => button('Not now, keep this entry private').click(),
        '[aria-label="Journal title"]',
      ),
    );
    await button('Go back').click();
  }
  tell(`trips: logging to the trip, ${signal} (under 100 ms)`, ms(median(times)));
}
await browser.close();
